/*
 * Provides good wishes for people who have moved, as a summary and a record that combines it with
 * a title, advice and examples.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * This is a plain constant with no dependency on the record below, and it has to be defined first
 * because the spread reads it as the module loads.
 */
export const summary: TemplateSummary = {
  heading: 'Housewarming Messages for a New Home',
  metaDescription:
    'Housewarming messages for a first apartment, a first house or a move to somewhere far away.',
  keywords: 'housewarming messages, new home wishes, new apartment congratulations',
};

/**
 * The intro says the messages suit a rented room as well as a house, so the examples say "home" or
 * "place" and avoid size, price and ownership.
 */
export default {
  ...summary,
  title: 'Housewarming Messages for a New Home or Apartment | Tivalune',
  intro:
    'Wish them a good life in the place, and leave its size and price out of it. These suit a rented room as well as a house.',
  description:
    'A year in a new home is worth a note too. Save the moving day in Tivalune and it comes back around.',
  examples: [
    {
      type: 'Traditional',
      text: 'May your new home shelter many happy years and always have room for the people you love.',
    },
    {
      type: 'Lighthearted',
      text: 'Congratulations on the new place! May the scissors not be inside the box you need them to open.',
    },
    {
      type: 'Far Away',
      text: 'Your new neighbors are getting someone wonderful. Be happy there, and send me the address.',
    },
  ],
} satisfies TemplateRecord;
