/*
 * Gives the condolence page its text: three messages, three questions with answers, and summary
 * fields that both exports share.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * Double quotes around metaDescription let "don't" stand without a backslash.
 */
export const summary: TemplateSummary = {
  heading: 'Condolence Messages for a Loss',
  metaDescription:
    "Condolence messages for a friend, a colleague or a family you don't know well, and when to send them.",
  keywords: 'condolence messages, condolences to a coworker, sincere condolences',
};

/**
 * [relation] and [their name] are literal characters, so an importer receives them unchanged: the
 * Formal text still reads "the death of your [relation]" until someone replaces that part. Each
 * faqs entry keeps its question in q and its answer in a, and the array order is the written
 * order.
 */
export default {
  ...summary,
  title: 'Condolence Messages for Friends and Colleagues | Tivalune',
  intro:
    "A few sincere lines are enough. Write even if you didn't know the person who died, because you know the one who is grieving.",
  description:
    'Messages tend to stop a few weeks after a funeral. You can save a later date to write again, when it has become quiet.',
  examples: [
    {
      type: 'Formal',
      text: 'Please accept my sincere condolences on the death of your [relation]. I am thinking of you and your family.',
    },
    {
      type: 'For a Colleague',
      text: "I was very sorry to hear your news. Please don't give work a thought, and don't feel you have to answer this.",
    },
    {
      type: 'If You Never Met',
      text: "I never met [their name], but I know how much they meant to you. I'm deeply sorry.",
    },
  ],
  faqs: [
    {
      q: 'Is it all right to send condolences by text?',
      a: "Yes, if that's how you usually talk. A card afterward gives them something to keep.",
    },
    {
      q: 'Is it too late if weeks have passed?',
      a: "No. They're still grieving, and fewer people are writing by then.",
    },
    {
      q: 'What should I avoid saying?',
      a: 'Anything that starts with "at least", any guess at a reason for the death, and questions about how it happened.',
    },
  ],
} satisfies TemplateRecord;
