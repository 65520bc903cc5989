import { expect, test } from 'vitest';
import { reminderHeadline } from '../reminderSubject.ts';
import { composeReadyMessage } from './readyMessage.ts';

/** What people save, the subject of the reminder, and how the ready message begins. */
const dates = `
Title                        | Name             | Occasion             | Tag              | Subject                                    | Message
Anniversary of Tom's death   | Ann              | Anniversary          |                  | Anniversary of Tom's death is tomorrow     | I'm so sorry for your loss, Ann.
Grandpa's memorial           |                  | Birthday             |                  | Grandpa's memorial is tomorrow             | I'm so sorry for your loss.
Grandpa's memorial           | Grandpa Joe      | Birthday             |                  | Grandpa's memorial is tomorrow             | I'm so sorry for your loss.
Dad                          | Dad              | Death anniversary    |                  | Dad's Death anniversary is tomorrow        | I'm so sorry for your loss.
Kim                          | Kim              | Loss of a baby       |                  | Tomorrow: Kim                              | I'm so sorry for your loss.
Ann                          | Ann              | Sympathy             |                  | Tomorrow: a sympathy message for Ann       | I'm so sorry for your loss, Ann.
Miscarriage                  |                  | Sympathy             |                  | Tomorrow: Miscarriage                      | I'm so sorry for your loss.
Dad's birthday               |                  | Sympathy             |                  | Dad's birthday is tomorrow                 | I'm so sorry for your loss.
Dad passed away              |                  | Birthday             |                  | Tomorrow: Dad passed away                  | I'm so sorry for your loss.
Dad passed                   |                  | Anniversary          |                  | Tomorrow: Dad passed                       | I'm so sorry for your loss.
Rex put down                 |                  | Birthday             |                  | Rex put down is tomorrow                   |
Rip bella                    |                  | Birthday             |                  | Tomorrow: Rip bella                        | I'm so sorry for your loss.
Mom (deceased)               | Mom (deceased)   | Birthday             | Family           | Mom (deceased)'s birthday is tomorrow      | I'm so sorry for your loss.
Memorial Day                 |                  | Holiday              |                  | Memorial Day is tomorrow                   | Happy holidays!
Memorial Day BBQ             |                  | Birthday             |                  | Memorial Day BBQ is tomorrow               |
Death Valley trip            |                  | Birthday             |                  | Death Valley trip is tomorrow              |
Lost baby tooth              |                  | Birthday             |                  | Lost baby tooth is tomorrow                |
Wake                         | Wake             | Birthday             |                  | Wake's birthday is tomorrow                | Happy birthday, Wake!

Mom's surgery                |                  | Get well             |                  | Mom's surgery is tomorrow                  | Thinking of you.
Mom's heart attack           | Mom              | Birthday             |                  | Mom's heart attack is tomorrow             | Thinking of you, Mom.
Kim                          | Kim              | Surgery              |                  | Kim's Surgery is tomorrow                  | Thinking of you, Kim.
My wife's birthday           |                  | Birthday             |                  | My wife's birthday is tomorrow             | Happy birthday! I hope
My wife                      | My wife          | Birthday             |                  | My wife's birthday is tomorrow             | Happy birthday! Life
Mom's 60th                   |                  | Birthday             |                  | Mom's 60th is tomorrow                     | Happy birthday! I hope
Ann's 40th birthday          |                  | Birthday             |                  | Ann's 40th birthday is tomorrow            | Happy birthday, Ann!
Court date                   |                  | Birthday             |                  | Court date is tomorrow                     |
Surprise party               | Ann              | Birthday             |                  | Surprise party is tomorrow                 | Happy birthday, Ann!
Mr. Graves                   |                  | Birthday             |                  | Mr. Graves' birthday is tomorrow           | Happy birthday, Mr. Graves!
Joy Christmas                | Joy Christmas    | Birthday             |                  | Joy Christmas' birthday is tomorrow        | Happy birthday, Joy!
Billie Holiday               |                  | Birthday             |                  | Billie Holiday's birthday is tomorrow      | Happy birthday, Billie!
Ramadan Ali                  |                  | Birthday             |                  | Ramadan Ali's birthday is tomorrow         | Happy birthday, Ramadan!
Tina Turner                  |                  | Birthday             |                  | Tina Turner's birthday is tomorrow         | Happy birthday, Tina!
Ann's granddaughter          |                  | Birthday             |                  | Ann's granddaughter's birthday is tomorrow | Happy birthday! I hope
Our anniversary              |                  | Anniversary          |                  | Our anniversary is tomorrow                | Happy anniversary! Wishing
Christmas                    |                  | Christmas            |                  | Christmas is tomorrow                      | Merry Christmas! Wishing

Ann                          | Ann              | Birthday             | Wife             | Ann's birthday is tomorrow                 | Happy birthday, Ann! Life
Ann                          | Ann              | Birthday             | Business partner | Ann's birthday is tomorrow                 | Happy birthday, Ann! I hope you
Ann                          | Ann              | Birthday             | Ex-wife          | Ann's birthday is tomorrow                 | Happy birthday, Ann! I hope you
Ann                          | Ann              | Birthday             | Wife's family    | Ann's birthday is tomorrow                 | Happy birthday, Ann! I hope your
Ann (Tom's wife)             | Ann (Tom's wife) | Birthday             |                  | Ann (Tom's wife)'s birthday is tomorrow    | Happy birthday, Ann! I hope you

Ann's wedding                | Ann              | Birthday             |                  | Ann's wedding is tomorrow                  | Congratulations on your wedding, Ann!
Mom's retirement             |                  | Birthday             |                  | Mom's retirement is tomorrow               | Congratulations on your retirement, Mom!
Kim                          | Kim              | Retirement party     |                  | Kim's Retirement party is tomorrow         | Congratulations on your retirement, Kim!
Kim                          | Kim              | Sobriety anniversary |                  | Kim's Sobriety anniversary is tomorrow     | Thinking of you, Kim.
Divorce anniversary          | Kim              | Anniversary          |                  | Divorce anniversary is tomorrow            | Thinking of you, Kim.
Tom's accident               | Ann              | Anniversary          |                  | Tom's accident is tomorrow                 | Thinking of you, Ann.
Mom and Dad's 40th           | Mom and Dad      | Wedding anniversary  |                  | Mom and Dad's 40th is tomorrow             | Happy anniversary, Mom and Dad!
Kim                          | Kim              | Work anniversary     |                  | Kim's work anniversary is tomorrow         | Happy work anniversary, Kim!
Kim                          | Kim              | Baby shower          |                  | Kim's Baby shower is tomorrow              | Thinking of you, Kim.
Kim                          | Kim              | Rehab day            |                  | Kim's Rehab day is tomorrow                | Thinking of you, Kim.
`;

const rows = dates
  .split('\n')
  .filter((line) => line.includes('|'))
  .slice(1)
  .map((line) => line.split('|').map((cell) => cell.trim()));

test.each(rows)('%s (%s), %s, %s', (name, contactName, eventType, tag, subject, message) => {
  const event = { name, contactName, eventType, tags: [tag] };
  expect(reminderHeadline(event, 1)).toBe(subject);
  const ready = composeReadyMessage({ event })?.text ?? '';
  expect(ready.slice(0, message?.length)).toBe(message);
  expect(ready === '').toBe(message === '');
});
