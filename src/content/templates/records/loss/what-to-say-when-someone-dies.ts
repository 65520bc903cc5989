/*
 * Guides someone through speaking or writing to a grieving person, from the first text to the
 * months after the death. The summary holds the search text and is spread into a default record
 * with the advice, eighteen messages, things to avoid and common questions. Two ideas connect the
 * parts: the mourner owes no reply, and help should be offered as one particular thing. The
 * messages are meant to demonstrate both, so advice and samples should be edited together. It
 * links to the shorter sorry-for-your-loss page, which links back, so the two form a pair for
 * readers who want either more or fewer words.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * The metaDescription lists the stages the page covers: the first text, the card, a note at work,
 * and the weeks and months after. Each stage has a matching tone among the examples, namely first,
 * card, work and later, so removing one of those groups would leave the description promising
 * something the page no longer has. The const must be initialized before the default export
 * spreads it. Its values are plain strings, so the shallow copy made by the spread is a full copy
 * and shares no nested object with the record.
 */
export const summary: TemplateSummary = {
  heading: 'What to Say When Someone Dies',
  metaDescription:
    'What to say to someone who is grieving: the first text, the card, a note at work, and the weeks and months after.',
  keywords:
    'what to say when someone dies, what to say to someone grieving, words for a grieving friend',
};

/**
 * The eighteen messages are 4 first, 5 card, 2 work, 2 careful, 2 note and 3 later, kept in runs
 * by tone. Two of them ask a question, the offer of groceries and the offer of company, and both
 * can be answered with yes or no, as the guide advises; an open question would hand the mourner a
 * task. [their name] is the person who died, [Name] the one being written to, and [memory] must be
 * filled in before sending. Numbered steps need their own lines and a blank line before them
 * inside the template literal, or Markdown may join them to the paragraph.
 */
export default {
  ...summary,
  title: 'What to Say When Someone Dies: Words That Help | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    "Say that you're sorry, use the name of the person who died, and let them know they don't have to answer. Plain words are enough.",
  description:
    'Grief lasts much longer than the cards and calls do. A note on a birthday or an anniversary tells someone that you remember too.',
  guide: [
    {
      heading: 'When you first hear',
      body: `Write or call soon, even if you don't know what to say. You can say exactly that.

1. Say that you've heard and that you're sorry.
2. Say something true about the person who died, or about how much you care for the one who is grieving.
3. Make it clear that they owe you nothing, including a reply.`,
    },
    {
      heading: 'Offer one particular thing',
      body: '"Let me know if you need anything" is kindly meant, but it leaves them to think of a task and then ask for it. Offer something they can answer with yes or no: a ride, groceries, a few phone calls made on their behalf. Only offer what you can really do, and accept a no.',
    },
  ],
  examplesHeading: 'Words for each moment',
  examples: [
    {
      type: 'First text',
      tone: 'first',
      text: "I just heard about [their name]. I am so sorry. You don't need to write back.",
    },
    {
      type: 'When you have no words',
      tone: 'first',
      text: "I don't know what to say, but I didn't want to say nothing. I love you.",
    },
    {
      type: 'A sudden death',
      tone: 'first',
      text: "This is such a shock, and I can't imagine what today is like for you. I'm here at any hour.",
    },
    {
      type: 'With an offer',
      tone: 'first',
      text: "I'm so sorry. Would it help if I left some groceries at your door this week? No is a fine answer.",
    },
    {
      type: 'Their mother',
      tone: 'card',
      text: "I'm so sorry your mother has died. I'm keeping you close in my thoughts as you face these days without her.",
    },
    {
      type: 'Their father',
      tone: 'card',
      text: "I was deeply saddened to hear about your father. Whenever you feel like talking about him, I'd like to listen.",
    },
    {
      type: 'Their spouse or partner',
      tone: 'card',
      text: "You and [their name] shared a whole life, and I know the loss is in every part of it. I'm so very sorry.",
    },
    {
      type: 'Their sibling',
      tone: 'card',
      text: "I'm sorry you've lost someone who knew you from the beginning. I'm thinking of you as well as the rest of your family.",
    },
    {
      type: 'Their friend',
      tone: 'card',
      text: "I know what a dear friend [their name] was to you. That is a great loss, and I'm sorry.",
    },
    {
      type: 'From a colleague',
      tone: 'work',
      text: "I'm very sorry to hear about the death in your family. If there's anything on your desk I can take, I will.",
    },
    {
      type: 'From a manager',
      tone: 'work',
      text: "I'm so sorry, [Name]. Please be with your family. We can talk about work whenever you're ready, and not before.",
    },
    {
      type: 'The death of a child',
      tone: 'careful',
      text: 'There is nothing I can say that is equal to this. I am so sorry. I will always remember [their name].',
    },
    {
      type: 'A difficult relationship',
      tone: 'careful',
      text: "I know things between you weren't simple. I'm sorry for the loss, and for what was hard before it.",
    },
    {
      type: 'Sharing a memory',
      tone: 'note',
      text: 'I keep thinking of the time [memory]. I wanted you to have that, and to know how much I liked [their name].',
    },
    {
      type: 'If you heard late',
      tone: 'note',
      text: "I've only now learned that [their name] died. I'm sorry I wasn't in touch at the time, and so sorry for what you've been through.",
    },
    {
      type: 'A few weeks later',
      tone: 'later',
      text: "It may be getting quieter around you now. I haven't stopped thinking about you. Would you like some company?",
    },
    {
      type: 'On their birthday',
      tone: 'later',
      text: "Today is [their name]'s birthday, and I'm remembering them with you.",
    },
    {
      type: 'After a year',
      tone: 'later',
      text: "It's been a year. I don't expect that to mean it's easier. I'm thinking of you, and of [their name].",
    },
  ],
  guideAfter: [
    {
      heading: 'What not to say',
      body: `- **Anything that begins with "at least".** It asks them to feel better than they do.
- **"Everything happens for a reason"** or "they're in a better place", unless you know that they believe it and find comfort in it.
- **"I know how you feel."** Your own loss may help you understand, but keep the attention on theirs.
- **Questions about how it happened.** They'll tell you if they want to.`,
    },
    {
      heading: 'If they want to talk',
      body: "Listen, and let there be pauses. You don't need to stop their tears or find an answer. If they tell the same story again, hear it again. If they'd rather talk about something ordinary, go along with that too.",
    },
    {
      heading: 'In the months after',
      body: `Keep writing now and then, even when you get no reply. Birthdays, holidays and the anniversary of the death are often hard.

For shorter wording, see [ways to say sorry for your loss](/templates/sorry-for-your-loss). There are more [messages for a sympathy card](/condolence-messages) as well.`,
    },
  ],
  faqs: [
    {
      q: 'Is it all right to say "died"?',
      a: 'Yes. Many grieving people prefer the plain word. If the family says "passed away", follow their lead.',
    },
    {
      q: 'Should I call or text?',
      a: "Call if you're very close, and don't mind if they don't pick up. Otherwise a text or a card lets them read it when they can.",
    },
    {
      q: 'What do I say at the funeral?',
      a: "Very little. Give your name if they may not place you, say how you knew the person and that you're sorry.",
    },
    {
      q: "What if I've already said the wrong thing?",
      a: "Tell them briefly that it came out wrong and that you're sorry. Then stay in touch.",
    },
  ],
} satisfies TemplateRecord;
