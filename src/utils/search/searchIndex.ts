/**
 * Turns hand-written text tables into the list of pages that the search ranks. Each call of rows
 * stamps one category on its lines, and the spreads join the tables in the order written, so a
 * row's place decides ties between equal scores. Title words weigh three times as much as keywords
 * or the category, so keywords suit misspellings and related words that the title lacks. The
 * popular pages are looked up in the finished list by exact url, trailing slash included, and keep
 * the order of their paths; a path without a row adds nothing.
 */
export type SearchIndexEntry = { url: string; title: string; category: string; keywords: string };

/** Reads a table with one page per line: path, title and the words a visitor might search for. */
const rows = (category: string, table: string): SearchIndexEntry[] =>
  table
    .trim()
    .split('\n')
    .map((line) => {
      // Trimming removes the indentation that the template literals carry into each line. The
      // separator is a bar with a space on both sides, so a bar without them stays part of the
      // text, and anything after a third separator is dropped. "/easter | Easter | sunday spring"
      // gives the url "/easter", the title "Easter" and the keywords "sunday spring". The defaults
      // fill in for absent columns: a line without keywords can still be found by its title and
      // category. A blank line inside a table would become an entry with an empty url and title,
      // since only the ends of the table are trimmed.
      const [url = '', title = '', keywords = ''] = line.trim().split(' | ');
      // The category is searchable too: prepareSearchIndex puts its words beside the keywords, so
      // "guide" gives a page from a Guide table a score of 1 even if its own line lacks the word.
      // Renaming a category therefore changes which queries find its pages. Keywords stay one
      // plain string here and are split, stemmed and stripped of accents only when the index is
      // prepared, so a plural and its singular in the same line usually add nothing to each other.
      return { url, title, category, keywords };
    });

/** The pages that the site search finds. Among equally good matches, the earlier one comes first. */
export const SEARCH_INDEX = [
  ...rows(
    'Template',
    '/templates | Greeting Templates | library gallery browse all messages wishes examples free occasions samples wording copy card text category',
  ),
  ...rows(
    'Messages',
    `/birthday-wishes | Birthday Wishes & Happy Birthday Messages | friend family romantic funny inspirational coworker belated short sweet card text grandma grandpa mom dad niece nephew aunt uncle cousin grandson granddaughter stepson stepdaughter godson goddaughter teacher neighbor wife son sister spanish french german italian portuguese translate translation brithday birtday
    /anniversary-messages | Anniversary Messages by Relation and Year | happy wedding wishes wife husband partner couple parents friends sister card text milestone years together love spouse aniversary anniversery
    /wedding-wishes | Wedding Wishes | marriage married getting marry congratulations bride groom couple newlyweds card messages formal funny friend sister brother son daughter coworker speech toast
    /new-baby-messages | New Baby Congratulations | first newborn birth born boy girl twins parents grandparents friend coworker sister card messages wishes
    /get-well-messages | Get Well Soon Messages by Situation | recovery sick ill illness surgery operation hospital injury accident broken leg arm cancer chemo terminal diagnosis stroke covid flu feel better soon card wishes friend coworker boss mom dad wife child someone who has what say write mental health
    /condolence-messages | Sympathy & Condolence Messages | loss lost lose grief grieving funeral memorial service obituary loving memory rip rest peace death died dies dead dying deceased killed passed away without who mom dad law husband wife family friend coworker boss grandma grandpa sister brother son daughter miscarriage stillborn suicide widow comfort card text write condolance
    /apology-messages | Apology Messages | im sorry apologize apologise forgive forgiveness mistake fight hurt lied cheated partner girlfriend boyfriend friend mom family coworker customer work text letter
    /farewell-messages | Farewell and Goodbye Messages | leaving quitting coworker colleague boss friend neighbor teacher moving away last day card wishes good luck bye
    /congratulations-messages | Congratulations Messages | congrats achievement success new job home house baby award exam passed proud well done card wishes friend coworker congradulations
    /holiday-messages | Holiday Card Messages | happy seasons greetings coworkers clients customers employees business corporate kwanzaa winter december wishes`,
  ),
  ...rows(
    'Template',
    `/templates/belated-birthday-wishes | Belated Birthday Messages That Still Land | wishes late happy card say forgot message sorry i missed friend family partner coworker write one three lines time next year templates
    /templates/belated-birthday-wishes-for-boss | Belated Birthday Wishes for Your Boss | late manager supervisor professional work email happy messages missed
    /templates/sorry-for-your-loss | Sorry for Your Loss: What to Say | sympathy condolence grief death died passed away alternatives other ways instead reply card text messages
    /templates/25th-anniversary-wishes | 25th Anniversary Wishes | 25 years twenty five silver wedding jubilee happy couple parents friends messages
    /templates/50th-anniversary-wishes | 50th Anniversary Wishes | 50 years fifty golden wedding jubilee happy couple parents grandparents grandma grandpa friends messages
    /templates/21st-birthday-wishes | 21st Birthday Wishes | 21 twenty one turning milestone happy messages son daughter friend
    /templates/50th-birthday-wishes | 50th Birthday Wishes | 50 fifty turning milestone happy messages funny friend husband wife mom dad sister brother
    /templates/birthday-wishes-for-wife | Birthday Wishes for Wife | romantic love spouse my happy card text messages letter
    /templates/birthday-wishes-for-husband | Birthday Wishes for Husband | romantic love spouse hubby my happy card text messages letter
    /templates/birthday-wishes-for-mom | Birthday Wishes for Mom | loving messages happy message mother quotes texts card notes funny lines words stepmom law belated ones say instead cliches templates
    /templates/birthday-wishes-for-dad | Birthday Wishes for Dad | father stepdad law funny heartfelt happy card text messages daughter son
    /templates/birthday-wishes-for-best-friend | Birthday Wishes for Best Friend | bestie bff funny heartfelt long paragraph happy card text messages
    /templates/birthday-wishes-for-boss | Birthday Wishes for Boss | manager supervisor professional formal work office team happy card messages
    /templates/birthday-wishes-for-coworker | Birthday Wishes for Coworker | colleague office work employee team staff professional happy card messages
    /templates/birthday-wishes-for-daughter | Birthday Wishes for Daughter | child girl little grown proud mom dad law stepdaughter happy card text messages
    /templates/birthday-wishes-for-son | Birthday Wishes for Son | child boy little grown proud mom dad law stepson happy card text messages
    /templates/birthday-wishes-for-sister | Birthday Wishes for Sister | sibling big little older younger law funny happy card text messages
    /templates/birthday-wishes-for-brother | Birthday Wishes for Brother | sibling big little older younger law funny happy card text messages
    /templates/anniversary-wishes-for-wife | Anniversary Wishes for Wife | wedding romantic love spouse happy card text messages
    /templates/anniversary-wishes-for-husband | Anniversary Wishes for Husband | wedding romantic love spouse happy card text messages
    /templates/anniversary-wishes-for-parents | Anniversary Wishes for Parents | mom dad law wedding happy card text messages
    /templates/18th-birthday-wishes | 18th Birthday Wishes | 18 eighteen turning adult milestone happy messages son daughter
    /templates/30th-birthday-wishes | 30th Birthday Wishes | 30 thirty turning milestone happy messages funny friend sister brother
    /templates/40th-birthday-wishes | 40th Birthday Wishes | 40 forty turning milestone happy messages funny friend husband wife sister brother
    /templates/60th-birthday-wishes | 60th Birthday Wishes | 60 sixty turning milestone happy messages funny mom dad friend
    /templates/70th-birthday-wishes | 70th Birthday Wishes | 70 seventy turning milestone mom dad grandma grandpa happy messages
    /templates/80th-birthday-wishes | 80th Birthday Wishes | 80 eighty turning milestone mom dad grandma grandpa happy messages
    /templates/1st-anniversary-wishes | 1st Anniversary Wishes | first one year 1 paper wedding happy messages wife husband couple
    /templates/5th-anniversary-wishes | 5th Anniversary Wishes | fifth five years 5 wood wedding happy messages wife husband couple
    /templates/10th-anniversary-wishes | 10th Anniversary Wishes | 10 tenth ten years tin aluminum wedding happy messages wife husband couple
    /templates/birthday-wishes-for-girlfriend | Birthday Wishes for Girlfriend | romantic love cute happy card text messages paragraph
    /templates/birthday-wishes-for-boyfriend | Birthday Wishes for Boyfriend | romantic love cute happy card text messages paragraph`,
  ),
  ...rows(
    'Messages',
    `/christmas-messages | Christmas Messages | write card copy family partner friends coworkers someone far away grieving short texts sign offs merry xmas wishes free templates greetings holiday beautiful message ideas
    /new-year-messages | Happy New Year Messages and Wishes | eve january midnight family friends coworkers clients boss card text greetings resolution chinese lunar
    /thinking-of-you-messages | Thinking of You Messages | checking care support hard time friend sick hospice dementia grieving lonely card text
    /good-luck-messages | Good Luck Messages | exam test interview new job surgery game best wishes card text
    /encouragement-messages | Encouragement Messages | support motivation uplifting hard tough time strength hope words text divorce breakup break up stress depression lost job fired laid off
    /baby-shower-messages | Baby Shower Messages | first expecting pregnant pregnancy parents mom gift book card wishes congratulations boy girl
    /promotion-messages | Promotion Congratulations | new job role career work coworker friend boss congrats wishes
    /love-messages | Love Messages | romantic sweet flirty deep i you wife husband girlfriend boyfriend text paragraph letter spanish french german italian portuguese translate translation
    /miss-you-messages | Miss You Messages | missing long distance relationship far away partner friend family text
    /teachers-day-messages | Teacher Appreciation Messages | teachers day week thank you school student parent end year card professor coach
    /welcome-messages | Welcome Messages | new employee hire coworker team neighbor guest back home onboarding
    /friendship-messages | Friendship Messages | best friend appreciation thank you funny long distance card text
    /good-morning-messages | Good Morning Messages | wake up romantic love girlfriend boyfriend friend family text wishes
    /boss-day-messages | Boss's Day Messages | manager appreciation thank you october work card
    /messages | Free Messages for Every Occasion | copy send browse heartfelt life moment sympathy congratulations get well farewell retirement wedding baby thank occasions
    /reunion-messages | Reunion Messages | family class school old friends together invitation
    /work-anniversary-messages | Work Anniversary Messages | employee coworker boss years service job milestone wishes 1 5 10 20 workiversary
    /milestone-birthday-messages | Milestone Birthday Messages | big age decade turning sweet 16 13 30th 40th 50th 60th 65 75th 90th 100th wishes grandma grandpa
    /funny-birthday-wishes | Funny Birthday Wishes | jokes humor hilarious rude old friend family brother sister coworker happy grandma grandpa
    /short-birthday-messages | Short Birthday Messages | simple quick sweet one line text caption happy wishes
    /friendship-day-messages | Friendship Day Messages | best friend group august happy wishes
    /thanksgiving-messages | Thanksgiving Messages | grateful thankful host family friends coworkers clients november turkey happy wishes
    /birthday-quotes | Birthday Quotes | sayings famous inspirational funny captions instagram card`,
  ),
  ...rows(
    'Guide',
    `/anniversary-reminder | Anniversary Reminder | wedding remember never forget email app date wife husband mom dad parents
    /family-birthday-reminders | Family Birthday Reminders | remember track relatives parents siblings grandma grandpa nieces nephews calendar list
    /templates/forgot-birthday | Forgot Someone's Birthday? What to Say Now | belated wishes missed apology late message i my friends forget heres today parent partner friend messages sound like make sure next year different templates
    /templates/forgot-parents-birthday | Forgot Mom's or Dad's Birthday? What to Say Now | my wish mom happy belated message dad heres call today messages make remember next year templates parents
    /templates/forgot-partners-birthday | Forgot Your Partner's Birthday? What to Say Now | wife husband girlfriend boyfriend belated apology messages
    /templates/forgot-best-friends-birthday | Forgot Your Best Friend's Birthday? What to Say Now | bestie belated apology text messages
    /templates/forgot-siblings-birthday | Forgot a Sister's or Brother's Birthday? What to Say | sibling belated apology text messages
    /templates/forgot-grandparents-birthday | Forgot Grandma's or Grandpa's Birthday? What to Say | grandparents belated apology call messages
    /templates/forgot-anniversary | Forgot Your Anniversary? What to Say Now | wedding partner husband wife girlfriend boyfriend belated apology messages`,
  ),
  ...rows(
    'Holiday',
    `/graduation | Graduation Messages and Wishes | graduate high school college university degree kindergarten congratulations congrats card son daughter niece nephew friend graduating
    /valentines-day | Valentine's Day | february romantic love wife husband girlfriend boyfriend friend kids card messages wishes`,
  ),
  ...rows(
    'Guide',
    `/templates/missed-important-date | Missed an Important Date? What to Say Now | forgot event occasion appointment wedding graduation apology sorry messages
    /templates/what-to-say-when-someone-dies | What to Say When Someone Dies | death died dead dying deceased passed away lost lose loses who whose do you sympathy condolence grief grieving funeral write text mom dad husband wife son daughter brother sister friend coworker grandma grandpa suicide anniversary birthday without after heaven heavenly remembering happy help messages
    /templates/forgot-wife-anniversary | Forgot Your Wife's Anniversary? What to Say Now | wedding belated apology messages`,
  ),
  ...rows(
    'Holiday',
    `/mothers-day | Mother's Day | mom grandma stepmom mother law wife aunt may date when gift happy messages wishes card
    /fathers-day | Father's Day | dad grandpa stepdad father law husband uncle june date when gift happy messages wishes card`,
  ),
  ...rows(
    'Guide',
    `/import-facebook-birthdays | Import Facebook Birthdays | export friends list copy move calendar contacts without social
    /what-to-write | What to Write in a Card | wording help ideas occasion relationship tone message say greeting`,
  ),
  ...rows(
    'Holiday',
    `/easter | Easter | sunday spring religious date when happy card messages wishes
    /st-patricks-day | St. Patrick's Day | saint paddy irish blessings march happy messages wishes
    /ramadan | Ramadan and Eid | mubarak kareem muslim islam islamic fasting date when greetings messages wishes
    /womens-day | International Women's Day | march woman coworkers happy messages wishes
    /passover | Passover | pesach seder jewish chag sameach date when greetings messages wishes
    /holi | Holi | festival colors hindu spring date when happy messages wishes
    /halloween | Halloween | october spooky scary trick treat costume kids happy messages wishes
    /diwali | Diwali | deepavali divali festival lights hindu date when happy messages wishes
    /hanukkah | Hanukkah | chanukah hanukah jewish menorah date when happy messages wishes
    /veterans-day | Veterans Day | military soldier service thank you november messages
    /nowruz | Nowruz | norooz persian iranian new year spring equinox mobarak date when messages wishes`,
  ),
  ...rows(
    'Tivalune',
    `/ | Never Forget a Birthday Again | home reminders works anniversary email
    /download/ | Tivalune for Mac | download app desktop macos macbook install update
    /faq | Help and FAQ | questions answers support how do can i why does not account password reset change forgot delete close cancel import export data excel text reminders emails email notifications working didnt get stop turn off unsubscribe spam verify verification link confirm login log sign up address time zone phone
    /about | About Tivalune | who why story company made
    /mac-birthday-reminder | Birthday Reminders on Your Mac | macos macbook desktop app notifications dock menu bar
    /slack | Reminders in Slack | channel team integration connect workspace birthday bot
    /integrations | Integrations | import export google outlook apple iphone calendar contacts ics vcf csv excel spreadsheet slack whatsapp share sync connect email
    /contact | Contact Us | support help email feedback question problem bug report broken not working talk customer service
    /birthday-reminder-app | Birthday Reminder App | tracker remember important dates web mac iphone android phone free
    /use-cases | Ways to Use Tivalune | cases examples setups family friends team clients how
    /birthday-reminder | Birthday Reminder Emails | free price cost service alert notification day before example get
    /employee-birthday-tracker | Employee Birthday Tracker | team staff office work hr company list spreadsheet csv excel
    /work-anniversary-reminder-tool | Work Anniversary Reminders | employee team staff hr start date tracker
    /changelog | What's New | changelog updates release notes changes version`,
  ),
  ...rows(
    'Blog post',
    `/blog/retirement-wishes-messages | Retirement Wishes and Messages | retiring retire coworker colleague boss teacher friend parent mom dad funny happy congratulations card what write retirment
    /blog/thank-you-messages-for-every-occasion | Thank You Messages for Every Occasion | thanks thankful notes gratitude appreciation gift money flowers help teacher coworker boss nurse doctor friend wedding baby shower interview funeral sympathy after card note text spanish french german italian portuguese translate translation
    /blog/what-to-write-in-a-housewarming-card | What to Write in a Housewarming Card | new home house apartment moving moved neighbor congratulations messages wishes
    /blog/what-to-write-in-an-engagement-card | What to Write in an Engagement Card | engaged getting married couple fiance proposal congratulations messages wishes`,
  ),
  ...rows(
    'Free tool',
    `/age-calculator | Age Calculator | how old am years months days born birthday
    /days-until-calculator | Days Until Calculator | how many countdown date left weeks christmas
    /greeting-generator | Greeting Generator | write message maker creator personal card birthday ai
    /holiday-calendar | Holiday Calendar | dates upcoming year observances list when what day today next juneteenth memorial labor
    /birthday-gift-ideas | Birthday Gift Ideas | presents finder budget buy what get mom dad wife husband friend kids grandma grandpa
    /birthday-party-ideas | Birthday Party Ideas | themes celebration planning decorations games kids adults
    /anniversary-gifts | Anniversary Gifts by Year | traditional modern presents ideas wedding wife husband parents mom dad friends couple 1 5 10 25 50
    /free-tools | Free Tools | calculators generators finders zodiac horoscope sign baby names name meaning relationship all
    /quote-of-the-day | Quote of the Day | daily inspiration inspirational sayings motivation motivational
    /email-signature | Email Signature Generator | footer maker professional html gmail outlook`,
  ),
  ...rows(
    'Blog post',
    `/blog/how-to-never-forget-a-birthday-again | How to Never Forget a Birthday Again | remember system habit calendar reminders tips
    /blog/is-it-rude-to-forget-a-birthday | Is It Rude to Forget a Birthday? | etiquette forgot missed belated apology
    /blog/what-to-write-in-a-sympathy-card | What to Write in a Sympathy Card | condolence loss lost lose who grief grieving funeral flowers celebration life death died dead passed away without first mom dad husband friend coworker boss grandma grandpa sister son uncle aunt cousin niece nephew neighbor teacher student employee client baby miscarriage stillborn pet dog cat sign simpathy
    /blog/what-to-write-in-a-wedding-card | What to Write in a Wedding Card | marriage married couple bride groom friend coworker congratulations messages wishes
    /blog/what-to-write-in-a-baby-shower-card | What to Write in a Baby Shower Card | expecting pregnant parents mom coworker friend congratulations messages wishes
    /blog/how-to-write-the-perfect-birthday-card | What to Write in a Birthday Card | how perfect wording tips friend coworker messages wishes
    /blog/what-to-write-in-a-mothers-day-card | What to Write in a Mother's Day Card | mom grandma wife wording messages wishes
    /blog/what-to-write-in-an-easter-card | What to Write in an Easter Card | spring religious wording messages wishes
    /blog/fathers-day-messages-what-to-write | What to Write in a Father's Day Card | dad grandpa husband wording messages wishes
    /blog/birthday-traditions-around-the-world | Birthday Traditions Around the World | customs countries cultures celebrations
    /blog/best-birthday-reminder-apps-2026 | Best Birthday Reminder Apps in 2026 | review comparison iphone android calendar free
    /blog/best-engagement-gifts-2026 | Best Engagement Gifts in 2026 | engaged couple presents ideas
    /blog/tivalune-never-miss-a-birthday-again | Introducing Tivalune | launch story never miss birthday
    /blog/best-birthday-messages-2026 | Best Birthday Messages for 2026 | happy wishes friend family coworker card text`,
  ),
  ...rows(
    'Free tool',
    '/birthday-countdown | Birthday Countdown | how many days until next timer my',
  ),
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
    /compare/general-reminder-service | Tivalune vs General Reminder Service | alternative compare email phone call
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
    /sms-terms | SMS Terms | text message messages phone opt out stop`,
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
