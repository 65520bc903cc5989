const emails = {
  text: 'Get birthday reminders by email',
  more: 'Each one comes with your message ready.',
};

/** The sticky bar's texts, by kind of page. */
export const barWords = {
  seasonal: {
    text: 'Want a reminder next year?',
    more: 'Save the date and Tivalune emails you the day before, with your message ready.',
  },
  messages: {
    text: 'Found the right message?',
    more: 'Save the date. The day before, Tivalune emails you with your message ready to send.',
  },
  other: emails,
};

const seasonalPages = `
  /mothers-day /fathers-day /easter /st-patricks-day /graduation /ramadan /womens-day /passover
  /holi /halloween /diwali /nowruz /valentines-day`;

const messagePages = `
  /condolence-messages /get-well-messages /apology-messages /retirement-messages /farewell-messages
  /good-luck-messages /thinking-of-you-messages /congratulations-messages /anniversary-messages
  /new-baby-messages /wedding-wishes /thank-you-messages`;

/** Pages without the bar, because they offer a reminder in another way. */
const pagesWithout = `
  /compare /anniversary-gifts /anniversary-messages /milestone-birthday-messages /new-baby-messages
  /sorry-messages /teachers-day-messages /relationship-calculator /sms-terms /thank-you-notes`;

const isIn = (list: string, path: string) => list.split(/\s+/).includes(path);

export function barKind(path: string): keyof typeof barWords | undefined {
  if (isIn(pagesWithout, path) || /^\/(blog|templates)/.test(path)) return;
  if (isIn(seasonalPages, path)) return 'seasonal';
  return isIn(messagePages, path) ? 'messages' : 'other';
}
