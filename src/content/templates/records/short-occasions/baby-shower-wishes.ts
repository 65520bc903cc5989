/*
 * Collects wishes for expectant parents, with a summary, a set of examples and short answers on
 * how to address the card. The default record absorbs the summary, so shared strings are written
 * once.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * The metaDescription rules out unasked advice, and the intro below says the same about sleep
 * warnings. New examples should keep to that tone.
 */
export const summary: TemplateSummary = {
  heading: 'Baby Shower Wishes for Parents-to-Be',
  metaDescription:
    'Baby shower wishes for the card, the gift tag or the first page of a book, without any unasked advice.',
  keywords: 'baby shower wishes, baby shower card messages, book inscription for baby',
};

/**
 * The examples cover different places to write, such as a book or a gift card, as well as
 * different tones. The answer about an unknown name suggests "little one", which the Traditional
 * example already uses, so none of the messages depends on knowing what the baby will be called.
 * That string is single-quoted because it contains double quotes.
 */
export default {
  ...summary,
  title: 'Baby Shower Wishes to Write in the Card or Book | Tivalune',
  intro:
    "A shower is for the parents as much as for the baby. Tell them they'll be good at this, and skip the warnings about sleep.",
  description:
    "Save the date of the shower in Tivalune now, and add the baby's birthday when the happy news comes.",
  examples: [
    {
      type: 'For the Parents',
      text: 'This baby is going to be loved so well. I can say that with confidence, having met the parents.',
    },
    {
      type: 'Traditional',
      text: 'Best wishes to you as you wait for your little one. May these last weeks be calm and comfortable.',
    },
    {
      type: 'In a Book',
      text: 'For a very new reader. May you ask for this one again and again, until everyone knows it by heart.',
    },
    { type: 'With a Gift', text: 'A small thing for a small person, with a great deal of love.' },
  ],
  faqs: [
    {
      q: 'Do I address the card to one parent or both?',
      a: 'Use the names on the invitation. If both parents are being celebrated, write to both.',
    },
    {
      q: "What if I don't know the baby's name?",
      a: 'Write "little one" or "your baby". Many parents keep the name to themselves until the birth.',
    },
  ],
} satisfies TemplateRecord;
