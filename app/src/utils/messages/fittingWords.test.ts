/*
 * Runs a table of saved dates through the reminder's subject and the ready message, so that both
 * can be compared for the same title, name, occasion and tag. The table is plain text, which the
 * code below it turns into one test per row. Subjects are given in full, but messages only by
 * their beginning, and an empty last cell demands that no message is written at all. The rows
 * share no state, so their order and their groups matter only to the reader.
 */
import { expect, test } from 'vitest';
import { reminderHeadline } from '../reminderSubject.ts';
import { occurrenceMessage } from './readyMessage.ts';

/** What people save, the subject of the reminder, and how the ready message begins. */
const dates = `
Title                      | Name             | Occasion             | Tag              | Subject                                 | Message
# What was chosen decides, whatever the title says
Driving test passed        | Mia              | Congratulations      |                  | Tomorrow: Driving test passed           | Congratulations, Mia!
Prom                       |                  | Graduation           |                  | Tomorrow: Prom                          | Congratulations on your graduation!
Buy flowers                |                  | Valentine's Day      |                  | Buy flowers is tomorrow                 | Happy Valentine's Day! Just
Mom's surgery              | Mom              | Get well             |                  | Tomorrow: Mom's surgery                 | Thinking of you, Mom.
Christmas                  |                  | Christmas            |                  | Christmas is tomorrow                   | Merry Christmas! Wishing
Ann                        | Ann              | Sympathy             |                  | Tomorrow: a sympathy message for Ann    | I'm so sorry for your loss, Ann.
Tom's death                | Ann              | Sympathy             |                  | Tomorrow: Tom's death                   | I'm so sorry for your loss, Ann.
Dad's funeral              | Dad              | Sympathy             |                  | Dad's funeral is tomorrow               | I'm so sorry for your loss.
Dad's birthday             |                  | Sympathy             |                  | Dad's birthday is tomorrow              | I'm so sorry for your loss.

# But the title refines the two that are chosen by default, or too broad
Ann's wedding              | Ann              | Birthday             |                  | Ann's wedding is tomorrow               | Congratulations on your wedding, Ann!
Mom's retirement           |                  | Birthday             |                  | Mom's retirement is tomorrow            | Congratulations on your retirement, Mom!
Work anniversary           | Kim              | Anniversary          |                  | Work anniversary is tomorrow            | Happy work anniversary, Kim!
Lisa anniversary           | Lisa             | Anniversary          |                  | Lisa anniversary is tomorrow            | Happy anniversary, Lisa!
Thanksgiving at ours       | Ann              | Birthday             |                  | Thanksgiving at ours is tomorrow        | Happy holidays, Ann!
Mother's Day               | Mom              | Birthday             |                  | Mother's Day is tomorrow                | Thinking of you, Mom.
Mother's Day               | Mom              | Holiday              |                  | Mother's Day is tomorrow                | Thinking of you, Mom.
MLK Day                    | MLK Day          | Birthday             |                  | MLK Day is tomorrow                     |
Ola's name day             | Ola              | Birthday             |                  | Ola's name day is tomorrow              | Thinking of you, Ola.
Noor's christening         | Noor             | Birthday             |                  | Tomorrow: Noor's christening            | Thinking of you, Noor.
Court date                 |                  | Birthday             |                  | Tomorrow: Court date                    | Happy birthday! I hope

# A saved name is a name
Angel Day                  | Angel Day        | Birthday             |                  | Angel Day's birthday is tomorrow        | Happy birthday, Angel!
Joy Wedding's 40th         | Joy Wedding      | Birthday             |                  | Joy Wedding's 40th is tomorrow          | Happy birthday, Joy!
My wife                    | My wife          | Birthday             |                  | My wife's birthday is tomorrow          | Happy birthday! Life
Ann (Tom's wife)           | Ann (Tom's wife) | Birthday             |                  | Ann (Tom's wife)'s birthday is tomorrow | Happy birthday, Ann! I hope you
Surprise party             | Ann              | Birthday             |                  | Surprise party is tomorrow              | Happy birthday, Ann!
Mom and Dad's 40th         | Mom and Dad      | Wedding anniversary  |                  | Mom and Dad's 40th is tomorrow          | Happy anniversary, Mom and Dad!
Birthday                   | Liam             | Birthday             |                  | Liam's birthday is tomorrow             | Happy birthday, Liam!
Julia Child                | Julia Child      | Birthday             |                  | Julia Child's birthday is tomorrow      | Happy birthday, Julia! I hope you
Sam's mum                  | Sam's mum        | Birthday             |                  | Sam's mum's birthday is tomorrow        | Happy birthday! I hope you

# It is shortened only where the first name surely comes first
J. Smith                   | J. Smith         | Birthday             |                  | J. Smith's birthday is tomorrow         | Happy birthday, J. Smith!
van den Berg               | van den Berg     | Birthday             |                  | van den Berg's birthday is tomorrow     | Happy birthday, van den Berg!
田中 太郎                  | 田中 太郎        | Birthday             |                  | 田中 太郎's birthday is tomorrow        | Happy birthday, 田中 太郎!
Nguyễn Văn An              | Nguyễn Văn An    | Birthday             |                  | Nguyễn Văn An's birthday is tomorrow    | Happy birthday, Nguyễn Văn An!
عبد الله                   | عبد الله         | Birthday             |                  | عبد الله's birthday is tomorrow         | Happy birthday, عبد الله!
Smith family               | Smith family     | Christmas            |                  | Tomorrow: a Christmas message for Smith family | Merry Christmas, Smith family!
Lena und Max               | Lena und Max     | Anniversary          |                  | Lena und Max's anniversary is tomorrow  | Happy anniversary, Lena und Max!

# A name can say who somebody is, and hold a note
Step mom                   | Step mom         | Birthday             |                  | Step mom's birthday is tomorrow         | Happy birthday, Step mom!
Great Aunt Sue             | Great Aunt Sue   | Birthday             |                  | Great Aunt Sue's birthday is tomorrow   | Happy birthday, Great Aunt Sue!
Gym buddy                  | Gym buddy        | Birthday             |                  | Gym buddy's birthday is tomorrow        | Happy birthday! I hope
Next door neighbour        | Next door neighbour | Birthday             |                  | Next door neighbour's birthday is tomorrow | Happy birthday! I hope
Amy Pal                    | Amy Pal          | Birthday             |                  | Amy Pal's birthday is tomorrow          | Happy birthday, Amy!
Tom work                   | Tom work         | Birthday             |                  | Tom work's birthday is tomorrow         | Happy birthday, Tom!
Anna sister                | Anna sister      | Birthday             |                  | Anna sister's birthday is tomorrow      | Happy birthday, Anna!
Second cousin Meg          | Second cousin Meg | Birthday             |                  | Second cousin Meg's birthday is tomorrow | Happy birthday, Second cousin Meg!
Ann from work              | Ann from work    | Birthday             |                  | Ann from work's birthday is tomorrow    | Happy birthday, Ann!
Ex-wife                    | Ex-wife          | Birthday             |                  | Ex-wife's birthday is tomorrow          | Happy birthday! I hope you
Smith, John                | Smith, John      | Birthday             |                  | Smith, John's birthday is tomorrow      | Happy birthday, John!
Lee, Min-ho T.             | Lee, Min-ho T.   | Birthday             |                  | Lee, Min-ho T.'s birthday is tomorrow   | Happy birthday, Min-ho!
García López, Ana          | García López, Ana | Birthday            |                  | García López, Ana's birthday is tomorrow | Happy birthday! I hope you
Ann, loves cats and dogs   | Ann, loves cats and dogs | Birthday     |                  | Ann, loves cats and dogs' birthday is tomorrow | Happy birthday, Ann!
Baby Ruiz                  | Baby Ruiz        | New Baby             |                  | Tomorrow: Baby Ruiz                     | Congratulations on the baby!
Sam Ray, PhD               | Sam Ray, PhD     | Birthday             |                  | Sam Ray, PhD's birthday is tomorrow     | Happy birthday, Sam!
Mom's birthday             | Mom's birthday   | Birthday             |                  | Mom's birthday is tomorrow              | Happy birthday, Mom!
Mom and Dad anniversary    | Mom and Dad anniversary | Birthday      |                  | Mom and Dad anniversary is tomorrow     | Happy anniversary, Mom and Dad!
Our anniversary            | Our anniversary  | Anniversary          |                  | Our anniversary is tomorrow             | Happy anniversary! Here's
Dad's funeral              | Dad's funeral    | Birthday             |                  | Dad's funeral is tomorrow               |
Jess birthday! 🎂          | Jess birthday! 🎂 | Birthday            |                  | Jess birthday! is tomorrow              | Happy birthday, Jess!
Mom Cell                   | Mom Cell         | Birthday             |                  | Mom Cell's birthday is tomorrow         | Happy birthday, Mom!
Sister-in-law Amy          | Sister-in-law Amy | Birthday            |                  | Sister-in-law Amy's birthday is tomorrow | Happy birthday! I hope you
Sgt. Ruiz                  | Sgt. Ruiz        | Birthday             |                  | Sgt. Ruiz's birthday is tomorrow        | Happy birthday, Sgt. Ruiz!
Raj uncle                  | Raj uncle        | Birthday             |                  | Raj uncle's birthday is tomorrow        | Happy birthday, Raj uncle!
Mike (divorced)            | Mike (divorced)  | Birthday             |                  | Mike (divorced)'s birthday is tomorrow  | Happy birthday, Mike!
Ann from the hospital      | Ann from the hospital | Birthday        |                  | Ann from the hospital's birthday is tomorrow | Happy birthday, Ann!
Rip Hall                   | Rip Hall         | Birthday             |                  | Rip Hall's birthday is tomorrow         | Happy birthday, Rip!
Falecia Jones              | Falecia Jones    | Birthday             |                  | Falecia Jones' birthday is tomorrow     | Happy birthday, Falecia!
My Love ❤️                  | My Love ❤️        | Birthday             |                  | My Love's birthday is tomorrow          | Happy birthday, My Love!
Our Emma                   | Our Emma         | Birthday             |                  | Our Emma's birthday is tomorrow         | Happy birthday, Emma!
Granddaughter Zoe Hall     | Granddaughter Zoe Hall | Birthday       |                  | Granddaughter Zoe Hall's birthday is tomorrow | Happy birthday, Zoe!
Son Tran                   | Son Tran         | Birthday             |                  | Son Tran's birthday is tomorrow         | Happy birthday, Son Tran!
Eid (work)                 | Eid (work)       | Birthday             |                  | Eid (work)'s birthday is tomorrow       | Happy birthday, Eid!
Ana (Tom's wedding)        | Ana (Tom's wedding) | Birthday             |                  | Ana (Tom's wedding)'s birthday is tomorrow | Happy birthday, Ana! I hope you

# A title is one if it looks like one
sarah                      |                  | Birthday             |                  | sarah's birthday is tomorrow            | Happy birthday, sarah!
Mr. Graves                 |                  | Birthday             |                  | Mr. Graves' birthday is tomorrow        | Happy birthday, Mr. Graves!
Ann Weddington             |                  | Birthday             |                  | Ann Weddington's birthday is tomorrow   | Happy birthday, Ann!
Juan de la Cruz            |                  | Birthday             |                  | Juan de la Cruz's birthday is tomorrow  | Happy birthday, Juan!
李雷                       |                  | Birthday             |                  | 李雷's birthday is tomorrow             | Happy birthday, 李雷!
🎂 Ann Lee                  |                  | Birthday             |                  | Ann Lee's birthday is tomorrow          | Happy birthday, Ann!
თამარ მაისურაძე            |                  | Birthday             |                  | თამარ მაისურაძე's birthday is tomorrow  | Happy birthday, თამარ!
mary smith                 |                  | Birthday             |                  | Tomorrow: mary smith                    | Happy birthday! I hope
Mom and Dad                |                  | Anniversary          |                  | Mom and Dad's anniversary is tomorrow   | Happy anniversary, Mom and Dad!
Ann's 40th birthday        |                  | Birthday             |                  | Ann's 40th birthday is tomorrow         | Happy birthday, Ann!
James's bday               |                  | Birthday             |                  | James's bday is tomorrow                | Happy birthday, James!
Mum's 60th!                |                  | Birthday             |                  | Mum's 60th! is tomorrow                 | Happy birthday, Mum!
Sweet 16                   |                  | Birthday             |                  | Tomorrow: Sweet 16                      | Happy birthday! I hope
Buy present for Lily       |                  | Birthday             |                  | Tomorrow: Buy present for Lily          | Happy birthday! I hope
Get cake for Tom's birthday |                 | Birthday             |                  | Get cake for Tom's birthday is tomorrow | Happy birthday! I hope
Geburtstag Oma             |                  | Birthday             |                  | Tomorrow: Geburtstag Oma                | Happy birthday, Oma!
Birthday Dinner            |                  | Birthday             |                  | Birthday Dinner is tomorrow             | Happy birthday! I hope
First birthday             |                  | Birthday             |                  | First birthday is tomorrow              | Happy birthday! I hope
Geburtstag मीना            |                  | Birthday             |                  | Tomorrow: Geburtstag मीना               | Happy birthday, मीना!
Mum's sixtieth             |                  | Birthday             |                  | Mum's sixtieth is tomorrow              | Happy birthday! I hope
Surprise Party             |                  | Birthday             |                  | Surprise Party is tomorrow              | Happy birthday! I hope
My wife                    |                  | Birthday             |                  | Tomorrow: My wife                       | Happy birthday! I hope
My wife's birthday         |                  | Birthday             |                  | My wife's birthday is tomorrow          | Happy birthday! I hope
10 years                   |                  | Anniversary          |                  | Tomorrow: 10 years                      | Happy anniversary! Here's
Sam's dog                  |                  | Birthday             |                  | Tomorrow: Sam's dog                     | Happy birthday! I hope
Ann's granddaughter        |                  | Birthday             |                  | Tomorrow: Ann's granddaughter           | Happy birthday! I hope
Our anniversary            |                  | Anniversary          |                  | Our anniversary is tomorrow             | Happy anniversary! Here's
Date Night                 |                  | Anniversary          |                  | Tomorrow: Date Night                    | Happy anniversary! Here's
Dad                        |                  | Anniversary          |                  | Dad's anniversary is tomorrow           | Happy anniversary, Dad!
Moms                       |                  | Anniversary          |                  | Moms' anniversary is tomorrow           | Happy anniversary, Moms!
Moms 🥂                    |                  | Anniversary          |                  | Moms' anniversary is tomorrow           | Happy anniversary, Moms!
Papas Garten               |                  | Anniversary          |                  | Tomorrow: Papas Garten                  | Happy anniversary! Here's

# Only an s right before the occasion can be read both ways
Sarahs birthday            |                  | Birthday             |                  | Sarahs birthday is tomorrow             | Happy birthday! I hope
Chris 40th birthday        | Chris 40th birthday | Birthday             |                  | Chris 40th birthday is tomorrow         | Happy birthday! I hope
Chris (birthday)           |                  | Birthday             |                  | Chris (birthday) is tomorrow            | Happy birthday, Chris!
Geburtstag von Lucas       |                  | Birthday             |                  | Tomorrow: Geburtstag von Lucas          | Happy birthday, Lucas!
Ann Lees Geburtstag        |                  | Birthday             |                  | Tomorrow: Ann Lees Geburtstag           | Happy birthday, Ann!
Moms birthday              |                  | Birthday             |                  | Moms birthday is tomorrow               | Happy birthday, Mom!
Omas 80. Geburtstag        | Omas 80. Geburtstag | Birthday             |                  | Tomorrow: Omas 80. Geburtstag           | Happy birthday, Oma!
Parents anniversary        |                  | Anniversary          |                  | Parents anniversary is tomorrow         | Happy anniversary, Parents!
Sis birthday               |                  | Birthday             |                  | Sis birthday is tomorrow                | Happy birthday, Sis!

# Words of loss and harm take the message away
Anniversary of Tom's death |                  | Anniversary          |                  | Anniversary of Tom's death is tomorrow  |
Anniversary of Tom's death | Ann              | Anniversary          |                  | Anniversary of Tom's death is tomorrow  |
Grandpa's memorial         | Grandpa Joe      | Birthday             |                  | Grandpa's memorial is tomorrow          |
Dad passed away            |                  | Birthday             |                  | Tomorrow: Dad passed away               |
Mom (deceased)             | Mom (deceased)   | Birthday             | Family           | Tomorrow: Mom (deceased)                |
Mom would have been 80     | Mom              | Birthday             |                  | Tomorrow: Mom would have been 80        |
Rex put down               |                  | Birthday             |                  | Tomorrow: Rex put down                  |
Ann & Mike (divorced)      | Ann & Mike (divorced) | Anniversary     |                  | Tomorrow: Ann & Mike (divorced)         |
Divorce anniversary        | Kim              | Anniversary          |                  | Divorce anniversary is tomorrow         |
Dad                        | Dad              | Death anniversary    |                  | Dad's Death anniversary is tomorrow     |
Kim                        | Kim              | Loss of a baby       |                  | Tomorrow: Kim's Loss of a baby          |
Late Dad                   | Late Dad         | Birthday             |                  | Tomorrow: Late Dad                      |
Dad, RIP                   | Dad, RIP         | Birthday             |                  | Tomorrow: Dad, RIP                      |
Mom surgery                | Mom surgery      | Birthday             |                  | Tomorrow: Mom surgery                   |
RIP Grandpa                | RIP Grandpa      | Birthday             |                  | Tomorrow: RIP Grandpa                   |
My late wife Anna          | My late wife Anna | Birthday            |                  | Tomorrow: My late wife Anna             |
My late dads birthday      |                  | Birthday             |                  | My late dads birthday is tomorrow       |
Rest in peace Dad          | Rest in peace Dad | Birthday             |                  | Tomorrow: Rest in peace Dad             |
Rip Grandpa                | Rip Grandpa      | Birthday             |                  | Tomorrow: Rip Grandpa                   |
Mom Death Anniversary      | Mom Death Anniversary | Anniversary     |                  | Mom Death Anniversary is tomorrow       |
Dads surgery               | Dads surgery     | Birthday             |                  | Tomorrow: Dads surgery                  |
Mom Surgery                | Mom Surgery      | Birthday             |                  | Tomorrow: Mom Surgery                   |
Ray Hall Deceased          | Ray Hall Deceased | Birthday            |                  | Tomorrow: Ray Hall Deceased             |
Joan Ray (1940-2021)       | Joan Ray (1940-2021) | Birthday         |                  | Tomorrow: Joan Ray (1940-2021)          |
Sue's late husband's birthday | Sue           | Birthday             |                  | Sue's late husband's birthday is tomorrow |
Sue (widow)                | Sue (widow)      | Anniversary          |                  | Tomorrow: Sue (widow)                   |
In loving memory of Sue    | In loving memory of Sue | Birthday      |                  | Tomorrow: In loving memory of Sue       |
My late husband's birthday |                  | Birthday             |                  | My late husband's birthday is tomorrow  |
1 year without Mom         | Mom              | Anniversary          |                  | Tomorrow: 1 year without Mom            |
Rainbow bridge day         |                  | Birthday             |                  | Rainbow bridge day is tomorrow          |
Mum's birthday (she'd be 75) | Mum            | Birthday             |                  | Mum's birthday (she'd be 75) is tomorrow |
Shiva for Ruth's father    | Ruth             | Birthday             |                  | Tomorrow: Shiva for Ruth's father       |
Mia's MRI                  | Mia              | Birthday             |                  | Tomorrow: Mia's MRI                     |
Todestag Opa               |                  | Birthday             |                  | Tomorrow: Todestag Opa                  |
Dad 🕊️                     | Dad 🕊️           | Birthday             |                  | Dad's birthday is tomorrow              |
Tom                        | Tom              | Birthday             | Deceased         | Tom's birthday is tomorrow              |
Jörg                       | Jörg             | Work anniversary     | verstorben       | Jörg's work anniversary is tomorrow     |

# Beside a death, nothing cheerful stands, whatever was chosen
Baby Noah, stillborn       | Kim              | New baby             |                  | Tomorrow: Baby Noah, stillborn          |
Christmas without Dad      | Mom              | Christmas            |                  | Christmas without Dad is tomorrow       |
Memorial Day               |                  | Holiday              |                  | Memorial Day is tomorrow                |
Thanks for coming to the funeral | Ann        | Thank you            |                  | Thanks for coming to the funeral is tomorrow | Thank you, Ann.

# A custom occasion is what its words say
Kim                        | Kim              | Retirement party     |                  | Kim's Retirement party is tomorrow      | Congratulations on your retirement, Kim!
Ann                        | Ann              | 50th anniversary     |                  | Ann's anniversary is tomorrow           | Happy anniversary, Ann!
Ann                        | Ann              | Adoption anniversary |                  | Ann's Adoption anniversary is tomorrow  | Thinking of you, Ann.
Kim                        | Kim              | Baby shower          |                  | Kim's Baby shower is tomorrow           | Thinking of you, Kim.
Kim                        | Kim              | Marriage counseling  |                  | Kim's Marriage counseling is tomorrow   | Thinking of you, Kim.
Joe                        | Joe              | Memorial service     |                  | Joe's Memorial service is tomorrow      | I'm so sorry for your loss.

# The relationship chooses among the messages
Ann                        | Ann              | Birthday             | Wife             | Ann's birthday is tomorrow              | Happy birthday, Ann! Life
Ann                        | Ann              | Birthday             | Business partner | Ann's birthday is tomorrow              | Happy birthday, Ann! I hope you
Ann                        | Ann              | Birthday             | Loss support     | Ann's birthday is tomorrow              | Happy birthday, Ann! I hope you
Ann                        | Ann              | Birthday             | Ex-wife          | Ann's birthday is tomorrow              | Happy birthday, Ann! I hope you
Ann                        | Ann              | Birthday             | Wife's family    | Ann's birthday is tomorrow              | Happy birthday, Ann! I hope your
`;

/**
 * Only lines with a bar are rows, which drops the blank lines and the headings with "#". This must
 * happen before `slice(1)`, so that the first line left is the one with the column names. A
 * heading with a bar in it would be read as a row, and a cell can't contain one. The widths of the
 * columns don't matter, because the cells are trimmed. A row without a message still needs its
 * last bar: "MLK Day" ends with one, so its sixth cell is an empty string. Without that bar the
 * cell would be undefined and the test would fail.
 */
const rows = dates
  .split('\n')
  .filter((line) => line.includes('|'))
  .slice(1)
  .map((line) => line.split('|').map((cell) => cell.trim()));

// Each row is an array, so its cells become the arguments in the order of the columns. The name of
// the test shows the first four, since fewer wouldn't tell the rows apart: five of them are a
// birthday of Ann and differ only in the tag, and "Anniversary of Tom's death" stands there twice,
// once with the contact Ann and once without a contact.
test.each(rows)('%s (%s), %s, %s', (name, contactName, eventType, tag, subject, message) => {
  // Empty cells stay empty strings, so a row without a name has the `contactName` "", and one
  // without a tag has the tags [""]. Both functions must treat these as if nothing were there.
  // Whether a name was saved changes the result: "My wife" with the same `contactName` gives "My
  // wife's birthday is tomorrow", but as a mere title it gives "Tomorrow: My wife". The event
  // holds no day and no year, so no result in the table can depend on an age or on the current
  // date.
  const event = { name, contactName, eventType, tags: [tag] };
  // The 1 is the number of days left, which is why the subjects speak of tomorrow. The whole
  // subject is compared, so the choice between "Ann's wedding is tomorrow" and "Tomorrow: Prom" is
  // checked as well. A subject is expected even where the message must be empty: Tom with the tag
  // "Deceased" still has "Tom's birthday is tomorrow". The reminder itself doesn't depend on there
  // being something cheerful to say.
  expect(reminderHeadline(event, 1)).toBe(subject);
  const ready = occurrenceMessage(event).ready.text;
  expect(ready.slice(0, message?.length)).toBe(message);
  // The comparison above can't fail for an empty cell, because a slice of length 0 equals it
  // whatever was written. If "Dad passed away" got "Happy birthday!", that line would compare two
  // empty strings and pass. Here the text isn't empty but the cell is, so false meets true and the
  // test fails. Without this check, the rows on loss and harm would show nothing about the
  // message.
  expect(ready === '').toBe(message === '');
});
