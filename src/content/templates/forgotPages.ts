/**
 * Builds, per page slug, the text and buttons that offer to save a date after one was missed. The
 * birthday helper makes single choices, birthdayPage and anniversaryPage wrap them into a
 * ForgotPage, and FORGOT_PAGES collects the results. All of this runs while the module loads, so
 * theirBirthday has to be initialized above the table that uses it. A choice without who leaves
 * open whose date it is.
 */
export type ForgotPageChoice = { add: 'birthday' | 'anniversary'; who?: string; button: string };

/** The offer to save the date, on a page for people who have just missed one. */
export type ForgotPage = {
  heading: string;
  body: string;
  /**
   * Either the sole entry of choices or a neutral birthday choice that need not appear in choices
   * at all.
   */
  hero: ForgotPageChoice;
  choices: ForgotPageChoice[];
};

/**
 * Without "as const", add would widen to string and no longer fit the union in ForgotPageChoice.
 */
const birthday = (button: string, who?: string) => ({ add: 'birthday', who, button }) as const;
const theirBirthday = birthday('Save their birthday');

/**
 * The tuple type demands at least one choice, so choices[0] exists. With one choice, such as the
 * boss, that choice is also the hero. With two, such as Mom and Dad, the hero falls back to
 * theirBirthday so that it favors neither. The trim removes the space left at the end when more is
 * empty.
 */
const birthdayPage = (choices: [ForgotPageChoice, ...ForgotPageChoice[]], more = '') => ({
  heading: 'Next year, hear about it the day before',
  body: `Save their birthday now, while it's on your mind. Tivalune emails you the day before next year's, with a message ready to send or copy. ${more}`.trim(),
  hero: choices.length === 1 ? choices[0] : theirBirthday,
  choices,
});

/**
 * Takes a required who and uses the same object as hero and sole choice, so the two cannot drift
 * apart.
 */
function anniversaryPage(who: string): ForgotPage {
  const choice = { add: 'anniversary', who, button: 'Save your anniversary' } as const;
  return {
    heading: 'Next year, hear about it in time',
    body: "Save your anniversary now, while it's on your mind. Tivalune emails you the day before next year's, with a message ready. Want time to plan? You can switch it to 7 or 14 days before.",
    hero: choice,
    choices: [choice],
  };
}

/**
 * Keys equal the last part of a /templates/ path, as in the links of the template records. The
 * string key type accepts any slug, but one that isn't listed gives undefined at run time.
 * 'missed-important-date' is written out because it offers both kinds of date, which neither
 * helper can build.
 */
export const FORGOT_PAGES: Record<string, ForgotPage> = {
  'forgot-birthday': birthdayPage([theirBirthday]),
  'forgot-parents-birthday': birthdayPage([
    birthday("Save Mom's birthday", 'mom'),
    birthday("Save Dad's birthday", 'dad'),
  ]),
  'forgot-partners-birthday': birthdayPage(
    [birthday('Save their birthday', 'partner')],
    'You can add your anniversary next.',
  ),
  'forgot-best-friends-birthday': birthdayPage([
    birthday("Save your friend's birthday", 'best-friend'),
  ]),
  'forgot-siblings-birthday': birthdayPage([
    birthday("Save your sister's birthday", 'sister'),
    birthday("Save your brother's birthday", 'brother'),
  ]),
  'forgot-grandparents-birthday': birthdayPage(
    [
      birthday("Save Grandma's birthday", 'grandma'),
      birthday("Save Grandpa's birthday", 'grandpa'),
    ],
    'Want time for a card by post? You can switch it to 7 days before.',
  ),
  'forgot-anniversary': anniversaryPage('partner'),
  'forgot-wife-anniversary': anniversaryPage('wife'),
  'missed-important-date': {
    heading: 'Next time, hear about it the day before',
    body: 'Birthdays and anniversaries repeat every year. Save one now, and Tivalune emails you the day before the next one, with a message ready.',
    hero: theirBirthday,
    choices: [birthday('Save a birthday'), { add: 'anniversary', button: 'Save an anniversary' }],
  },
  'belated-birthday-wishes': birthdayPage([theirBirthday]),
  'belated-birthday-wishes-for-boss': birthdayPage(
    [birthday("Save your boss's birthday", 'boss')],
    "Add a few teammates while you're there.",
  ),
};
