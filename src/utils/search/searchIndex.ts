export type SearchIndexEntry = { url: string; title: string; category: string; keywords: string };

/** Reads a table with one page per line: path, title and the words a visitor might search for. */
const rows = (category: string, table: string): SearchIndexEntry[] =>
  table
    .trim()
    .split('\n')
    .map((line) => {
      const [url = '', title = '', keywords = ''] = line.trim().split(' | ');
      return { url, title, category, keywords };
    });

/** The pages that the site search finds. Among equally good matches, the earlier one comes first. */
export const SEARCH_INDEX = [
  ...rows(
    'Template',
    '/templates | Greeting Templates | library gallery browse all messages wishes examples free occasions',
  ),
  ...rows(
    'Messages',
    `/birthday-wishes | Birthday Wishes & Happy Birthday Messages | friend family romantic funny inspirational coworker belated short sweet card text grandma grandpa mom dad
    /anniversary-messages | Anniversary Messages by Relation and Year | happy wedding wishes wife husband partner couple parents friends card milestone
    /wedding-wishes | Wedding Wishes | marriage married congratulations bride groom couple newlyweds card messages formal funny
    /new-baby-messages | New Baby Congratulations | newborn birth boy girl twins parents card messages wishes
    /get-well-messages | Get Well Soon Messages by Situation | recovery sick illness surgery hospital injury feel better card wishes
    /condolence-messages | Sympathy & Condolence Messages | loss grief funeral death died bereavement sorry comfort card pet
    /apology-messages | Apology Messages | sorry apologize forgive mistake partner girlfriend friend family work text
    /farewell-messages | Farewell and Goodbye Messages | leaving coworker boss friend moving last day card wishes
    /congratulations-messages | Congratulations Messages | congrats achievement success new job home proud well done card wishes
    /holiday-messages | Holiday Card Messages | happy seasons greetings coworkers clients business kwanzaa winter wishes`,
  ),
  ...rows(
    'Template',
    `/templates/belated-birthday-wishes | Belated Birthday Messages That Still Land | wishes late happy card say forgot message sorry i missed friend family partner coworker write one three lines time next year templates
    /templates/belated-birthday-wishes-for-boss | Belated Birthday Wishes for Your Boss | late manager professional work email happy messages
    /templates/sorry-for-your-loss | Sorry for Your Loss: What to Say | sympathy condolence grief death alternatives card text messages
    /templates/25th-anniversary-wishes | 25th Anniversary Wishes | 25 years silver wedding happy couple messages
    /templates/50th-anniversary-wishes | 50th Anniversary Wishes | 50 years golden wedding happy couple grandparents messages
    /templates/21st-birthday-wishes | 21st Birthday Wishes | 21 twenty one turning milestone happy messages
    /templates/50th-birthday-wishes | 50th Birthday Wishes | 50 fifty turning milestone happy messages
    /templates/birthday-wishes-for-wife | Birthday Wishes for Wife | romantic love spouse happy card text messages
    /templates/birthday-wishes-for-husband | Birthday Wishes for Husband | romantic love spouse happy card text messages
    /templates/birthday-wishes-for-mom | Birthday Wishes for Mom | loving messages happy message mother quotes texts card notes funny lines words stepmom law belated ones say instead cliches templates
    /templates/birthday-wishes-for-dad | Birthday Wishes for Dad | father stepdad funny heartfelt happy card text messages
    /templates/birthday-wishes-for-best-friend | Birthday Wishes for Best Friend | bestie bff funny heartfelt happy card text messages
    /templates/birthday-wishes-for-boss | Birthday Wishes for Boss | manager professional work team happy card messages
    /templates/birthday-wishes-for-coworker | Birthday Wishes for Coworker | colleague office work team happy card messages
    /templates/birthday-wishes-for-daughter | Birthday Wishes for Daughter | child girl proud happy card text messages
    /templates/birthday-wishes-for-son | Birthday Wishes for Son | child boy proud happy card text messages
    /templates/birthday-wishes-for-sister | Birthday Wishes for Sister | sibling big little funny happy card text messages
    /templates/birthday-wishes-for-brother | Birthday Wishes for Brother | sibling big little funny happy card text messages
    /templates/anniversary-wishes-for-wife | Anniversary Wishes for Wife | wedding romantic love happy card messages
    /templates/anniversary-wishes-for-husband | Anniversary Wishes for Husband | wedding romantic love happy card messages
    /templates/anniversary-wishes-for-parents | Anniversary Wishes for Parents | mom dad wedding happy card messages
    /templates/18th-birthday-wishes | 18th Birthday Wishes | 18 eighteen turning adult milestone happy messages
    /templates/30th-birthday-wishes | 30th Birthday Wishes | 30 thirty turning milestone happy messages
    /templates/40th-birthday-wishes | 40th Birthday Wishes | 40 forty turning milestone happy messages
    /templates/60th-birthday-wishes | 60th Birthday Wishes | 60 sixty turning milestone happy messages
    /templates/70th-birthday-wishes | 70th Birthday Wishes | 70 seventy turning milestone grandma grandpa happy messages
    /templates/80th-birthday-wishes | 80th Birthday Wishes | 80 eighty turning milestone grandma grandpa happy messages
    /templates/1st-anniversary-wishes | 1st Anniversary Wishes | first one year paper wedding happy messages
    /templates/5th-anniversary-wishes | 5th Anniversary Wishes | fifth five years wood wedding happy messages
    /templates/10th-anniversary-wishes | 10th Anniversary Wishes | 10 tenth ten years tin wedding happy messages
    /templates/birthday-wishes-for-girlfriend | Birthday Wishes for Girlfriend | romantic love cute happy card text messages
    /templates/birthday-wishes-for-boyfriend | Birthday Wishes for Boyfriend | romantic love cute happy card text messages`,
  ),
  ...rows(
    'Messages',
    `/christmas-messages | Christmas Messages | write card copy family partner friends coworkers someone far away grieving short texts sign offs merry xmas wishes free templates greetings holiday beautiful message ideas
    /new-year-messages | Happy New Year Messages and Wishes | eve january midnight family friends coworkers card text greetings
    /thinking-of-you-messages | Thinking of You Messages | checking care support hard time friend card text
    /good-luck-messages | Good Luck Messages | exam interview new job best wishes card text
    /encouragement-messages | Encouragement Messages | support motivation uplifting hard time strength words text
    /baby-shower-messages | Baby Shower Messages | expecting pregnant parents gift book card wishes
    /promotion-messages | Promotion Congratulations | new job role career work coworker boss congrats wishes
    /love-messages | Love Messages | romantic sweet flirty deep wife husband girlfriend boyfriend text
    /miss-you-messages | Miss You Messages | missing long distance far away partner friend family text
    /teachers-day-messages | Teacher Appreciation Messages | teachers day week thank you school student parent card
    /welcome-messages | Welcome Messages | new employee hire team neighbor guest back onboarding
    /friendship-messages | Friendship Messages | best friend appreciation thank you funny card text
    /good-morning-messages | Good Morning Messages | wake up romantic friend family text wishes
    /boss-day-messages | Boss's Day Messages | manager appreciation thank you october work card
    /messages | Free Messages for Every Occasion | copy send browse heartfelt life moment sympathy congratulations get well farewell retirement wedding baby thank occasions
    /reunion-messages | Reunion Messages | family class school old friends together invitation
    /work-anniversary-messages | Work Anniversary Messages | employee coworker boss years service job milestone wishes
    /milestone-birthday-messages | Milestone Birthday Messages | big age decade turning 30th 40th 50th 60th wishes
    /funny-birthday-wishes | Funny Birthday Wishes | jokes humor hilarious friend family coworker happy
    /short-birthday-messages | Short Birthday Messages | simple quick sweet one line text happy wishes
    /friendship-day-messages | Friendship Day Messages | best friend group august happy wishes
    /thanksgiving-messages | Thanksgiving Messages | grateful thankful host family friends coworkers november happy wishes
    /birthday-quotes | Birthday Quotes | sayings famous inspirational funny captions card`,
  ),
  ...rows(
    'Guide',
    `/anniversary-reminder | Anniversary Reminder | wedding remember email app date wife husband
    /family-birthday-reminders | Family Birthday Reminders | remember relatives parents siblings grandma grandpa calendar list
    /templates/forgot-birthday | Forgot Someone's Birthday? What to Say Now | belated wishes missed apology late message i my friends forget heres today parent partner friend messages sound like make sure next year different templates
    /templates/forgot-parents-birthday | Forgot Mom's or Dad's Birthday? What to Say Now | my wish mom happy belated message dad heres call today messages make remember next year templates parents
    /templates/forgot-partners-birthday | Forgot Your Partner's Birthday? What to Say Now | wife husband girlfriend boyfriend belated apology sorry messages
    /templates/forgot-best-friends-birthday | Forgot Your Best Friend's Birthday? What to Say Now | bestie belated apology sorry text messages
    /templates/forgot-siblings-birthday | Forgot a Sister's or Brother's Birthday? What to Say | sibling belated apology sorry text messages
    /templates/forgot-grandparents-birthday | Forgot Grandma's or Grandpa's Birthday? What to Say | grandparents belated apology sorry call messages
    /templates/forgot-anniversary | Forgot Your Anniversary? What to Say Now | wedding partner husband belated apology sorry messages`,
  ),
  ...rows(
    'Holiday',
    `/graduation | Graduation Messages and Wishes | graduate high school college degree congratulations card son daughter
    /valentines-day | Valentine's Day | february romantic love wife husband girlfriend boyfriend card messages wishes`,
  ),
  ...rows(
    'Guide',
    `/templates/missed-important-date | Missed an Important Date? What to Say Now | forgot event occasion apology sorry messages
    /templates/what-to-say-when-someone-dies | What to Say When Someone Dies | death died passed away sympathy condolence grief funeral messages
    /templates/forgot-wife-anniversary | Forgot Your Wife's Anniversary? What to Say Now | wedding belated apology sorry messages`,
  ),
  ...rows(
    'Holiday',
    `/mothers-day | Mother's Day | mom grandma stepmom wife may date when gift happy messages wishes
    /fathers-day | Father's Day | dad grandpa stepdad husband june date when gift happy messages wishes`,
  ),
  ...rows(
    'Guide',
    `/import-facebook-birthdays | Import Facebook Birthdays | export friends list copy move calendar contacts
    /what-to-write | What to Write in a Card | wording help ideas occasion relationship tone message`,
  ),
  ...rows(
    'Holiday',
    `/easter | Easter | sunday spring religious date when happy card messages wishes
    /st-patricks-day | St. Patrick's Day | saint paddy irish blessings march happy messages wishes
    /ramadan | Ramadan and Eid | mubarak kareem muslim fasting date when greetings messages wishes
    /womens-day | International Women's Day | march woman coworkers happy messages wishes
    /passover | Passover | pesach seder jewish chag sameach date when greetings messages wishes
    /holi | Holi | festival colors hindu spring date when happy messages wishes
    /halloween | Halloween | october spooky trick treat kids happy messages wishes
    /diwali | Diwali | deepavali festival lights hindu date when happy messages wishes
    /hanukkah | Hanukkah | chanukah jewish menorah date when happy messages wishes
    /veterans-day | Veterans Day | military service thank you november messages
    /nowruz | Nowruz | persian new year spring equinox mobarak date when messages wishes`,
  ),
  ...rows(
    'Tivalune',
    `/ | Never Forget a Birthday Again | home reminders works anniversary email
    /download/ | Tivalune for Mac | download app desktop macos install
    /faq | Help and FAQ | questions answers support how account password delete import reminders
    /about | About Tivalune | who why story company
    /mac-birthday-reminder | Birthday Reminders on Your Mac | macos desktop app notifications dock menu bar
    /slack | Reminders in Slack | channel team integration connect workspace birthday
    /integrations | Integrations | import export calendar contacts ics vcf csv slack
    /contact | Contact Us | support help email feedback question problem bug
    /birthday-reminder-app | Birthday Reminder App | tracker remember important dates web mac free
    /use-cases | Ways to Use Tivalune | cases examples setups family friends team clients
    /birthday-reminder | Birthday Reminder Emails | free service alert notification day before example
    /employee-birthday-tracker | Employee Birthday Tracker | team staff office work hr spreadsheet csv
    /work-anniversary-reminder-tool | Work Anniversary Reminders | employee team staff hr start date tracker
    /changelog | What's New | changelog updates release notes changes`,
  ),
  ...rows(
    'Blog post',
    `/blog/retirement-wishes-messages | Retirement Wishes and Messages | retiring coworker boss teacher parent congratulations card
    /blog/thank-you-messages-for-every-occasion | Thank You Messages for Every Occasion | thanks notes gratitude appreciation gift help teacher coworker card
    /blog/what-to-write-in-a-housewarming-card | What to Write in a Housewarming Card | new home house apartment moving congratulations messages wishes
    /blog/what-to-write-in-an-engagement-card | What to Write in an Engagement Card | engaged couple fiance congratulations messages wishes`,
  ),
  ...rows(
    'Free tool',
    `/age-calculator | Age Calculator | how old years months days born birthday
    /days-until-calculator | Days Until Calculator | how many countdown date left weeks
    /greeting-generator | Greeting Generator | write message maker personal card birthday ai
    /holiday-calendar | Holiday Calendar | dates upcoming year observances when list
    /birthday-gift-ideas | Birthday Gift Ideas | presents finder budget buy
    /birthday-party-ideas | Birthday Party Ideas | themes celebration planning kids adults
    /anniversary-gifts | Anniversary Gifts by Year | traditional modern presents ideas wedding
    /free-tools | Free Tools | calculators generators finders zodiac names all
    /quote-of-the-day | Quote of the Day | daily inspiration sayings motivation
    /email-signature | Email Signature Generator | footer maker professional html`,
  ),
  ...rows(
    'Blog post',
    `/blog/how-to-never-forget-a-birthday-again | How to Never Forget a Birthday Again | remember system habit calendar reminders tips
    /blog/is-it-rude-to-forget-a-birthday | Is It Rude to Forget a Birthday? | etiquette forgot missed belated apology
    /blog/what-to-write-in-a-sympathy-card | What to Write in a Sympathy Card | condolence loss grief funeral death messages
    /blog/what-to-write-in-a-wedding-card | What to Write in a Wedding Card | marriage couple congratulations messages wishes
    /blog/what-to-write-in-a-baby-shower-card | What to Write in a Baby Shower Card | expecting parents congratulations messages wishes
    /blog/how-to-write-the-perfect-birthday-card | What to Write in a Birthday Card | how perfect wording tips messages wishes
    /blog/what-to-write-in-a-mothers-day-card | What to Write in a Mother's Day Card | mom grandma wording messages wishes
    /blog/what-to-write-in-an-easter-card | What to Write in an Easter Card | spring religious wording messages wishes
    /blog/fathers-day-messages-what-to-write | What to Write in a Father's Day Card | dad grandpa wording messages wishes
    /blog/birthday-traditions-around-the-world | Birthday Traditions Around the World | customs countries cultures celebrations
    /blog/best-birthday-reminder-apps-2026 | Best Birthday Reminder Apps in 2026 | review comparison iphone android calendar
    /blog/best-engagement-gifts-2026 | Best Engagement Gifts in 2026 | engaged couple presents ideas
    /blog/tivalune-never-miss-a-birthday-again | Introducing Tivalune | launch story never miss birthday
    /blog/best-birthday-messages-2026 | Best Birthday Messages for 2026 | happy wishes friend family coworker card text`,
  ),
  ...rows('Free tool', '/birthday-countdown | Birthday Countdown | how many days until next timer'),
  ...rows(
    'Comparison',
    `/compare | Compare Birthday Reminder Apps | alternatives versus features services
    /compare/american-greetings | Tivalune vs American Greetings | alternative compare ecards reminders
    /compare/birday | Tivalune vs Birday | alternative compare android app reminders
    /compare/google-calendar | Tivalune vs Google Calendar | alternative compare contacts reminders
    /compare/apple-reminders | Tivalune vs Apple Reminders | alternative compare iphone mac
    /compare/facebook | Tivalune vs Facebook | alternative compare notifications reminders
    /compare/giftster | Tivalune vs Giftster | alternative compare wish list reminders
    /compare/birthday-email-app | Tivalune vs Birthday Email App | alternative compare service reminders
    /compare/general-reminder-service | Tivalune vs General Reminder Service | alternative compare email text call
    /compare/date-reminder-site | Tivalune vs Date Reminder Site | alternative compare email service
    /compare/one-time-reminder-form | Tivalune vs One-Time Reminder Form | alternative compare email service
    /compare/punchbowl-reminders | Tivalune vs Punchbowl Reminders | alternative compare email digital cards
    /compare/postable | Tivalune vs Postable | alternative compare printed cards reminders`,
  ),
  ...rows('Blog', '/blog | Tivalune Blog | articles posts guides tips advice'),
  ...rows(
    'Legal',
    `/terms | Terms of Service | conditions agreement rules tos
    /privacy | Privacy Policy | personal data security cookies delete
    /subprocessors | Subprocessors | service providers vendors third party data
    /sms-terms | SMS Terms | text phone opt out`,
  ),
];

/** Offered before anything is typed. */
export const POPULAR_PAGES = [
  '/birthday-wishes',
  '/templates/forgot-birthday',
  '/anniversary-messages',
  '/condolence-messages',
  '/blog/thank-you-messages-for-every-occasion',
  '/templates',
].flatMap((path) => SEARCH_INDEX.filter(({ url }) => url === path));
