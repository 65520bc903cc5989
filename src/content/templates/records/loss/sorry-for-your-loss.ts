/*
 * Offers short condolence wording for someone who wants to go a little beyond the familiar phrase,
 * arranged by where the words will appear and how long after the death they are sent. The default
 * record starts from the summary and adds two guide sections, nineteen messages, three follow-up
 * sections and four questions. It shares its subject with the page on what to say when someone
 * dies, and the two link to each other, that one dealing with offers of help and especially hard
 * losses. All of it is static text, evaluated once on import, so the care needed here is in
 * keeping the advice and samples consistent.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * These three values are also the start of the full record, where the spread copies them, so edit
 * them here and don't repeat them below; a later key with the same name would win over the spread
 * and split the two exports. The quoting changes with the content: single quotes surround
 * metaDescription because it contains double quotes around the familiar phrase. The same choice
 * recurs in the record, and where a text has both kinds, as the intro does, the apostrophes are
 * escaped with a backslash.
 */
export const summary: TemplateSummary = {
  heading: 'Ways to Say Sorry for Your Loss',
  metaDescription:
    'Other ways to say "sorry for your loss": short condolence messages for a text, a card, a colleague or a comment.',
  keywords: 'sorry for your loss, sorry for your loss alternatives, short condolence messages',
};

/**
 * This record does without heroNote and closing, and satisfies keeps the inferred type, so reading
 * closing directly from this default import is a compile error unless the value is first treated
 * as a TemplateRecord. The messages count 4 text, 2 short, 6 card, 2 work, 2 comment and 3 later,
 * or 19. The guide says to close without a question, and none of the 19 contains one; keep new
 * entries to that. [Name] is the mourner and [their name] the person who died. Faith is mentioned
 * in one message, labelled for shared belief, because the later advice warns against assuming it.
 */
export default {
  ...summary,
  title: 'Sorry for Your Loss: Other Ways to Say It Kindly | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    'There\'s nothing wrong with "I\'m sorry for your loss." It feels more personal when you name who was lost and add one line of your own.',
  description:
    'People who are grieving often find certain dates hard for years. You can note one now and write again when it comes.',
  guide: [
    {
      heading: 'Make the familiar words personal',
      body: `You don't need to find a new phrase. A small change is enough:

1. Replace "your loss" with the person: "I'm so sorry about your dad."
2. Add one thing you remember about them, or one thing you feel for the person you're writing to.
3. Close without a question, so there's nothing they have to answer.`,
    },
    {
      heading: 'Text, card or comment',
      body: 'A text reaches them today, and a card is something to keep, so close friends often send both. Comment in public only if the family has posted the news themselves. Someone who should hear it from them may not know yet.',
    },
  ],
  examplesHeading: 'Messages for a text, a card or a comment',
  examples: [
    {
      type: 'Text to a friend',
      tone: 'text',
      text: "Oh, [Name]. I'm so sorry. I wish I could be sitting next to you right now.",
    },
    {
      type: 'Text about a parent',
      tone: 'text',
      text: "I'm so sorry about your [mom or dad]. I'm thinking of you today and I will be tomorrow.",
    },
    {
      type: 'Text with no reply needed',
      tone: 'text',
      text: 'Only writing to send love. Please leave this unanswered for as long as you like.',
    },
    {
      type: 'Text about a pet',
      tone: 'text',
      text: "I'm so sorry about [pet's name]. I know how much you loved each other.",
    },
    { type: 'Short', tone: 'short', text: "My heart is with you and your family. I'm so sorry." },
    {
      type: 'Short and formal',
      tone: 'short',
      text: 'With deepest sympathy on your loss, and with great respect.',
    },
    {
      type: 'Traditional card',
      tone: 'card',
      text: 'We are so sorry for your loss. Our thoughts are with your whole family in this time of sorrow.',
    },
    {
      type: 'If you knew them',
      tone: 'card',
      text: "It was a privilege to know [their name]. I'll miss them, and I'm so sorry for all that you are missing.",
    },
    {
      type: "If you didn't know them",
      tone: 'card',
      text: "I only knew [their name] through the way you spoke of them, and that told me a great deal. I'm very sorry.",
    },
    {
      type: 'For a neighbor',
      tone: 'card',
      text: "We were so sad to hear your news. We're just next door, for anything large or small.",
    },
    {
      type: 'If they share your faith',
      tone: 'card',
      text: "I'm praying for you and your family. May God be near you in your grief.",
    },
    {
      type: 'After a long illness',
      tone: 'card',
      text: "I'm so sorry. Knowing it was coming doesn't make it less of a loss. I'm thinking of you and all you've been through.",
    },
    {
      type: 'From the team',
      tone: 'work',
      text: "All of us are very sorry for your loss. You're in our thoughts, and nothing here needs your attention.",
    },
    {
      type: 'To a client',
      tone: 'work',
      text: 'I was sorry to learn of your bereavement. Please accept my sympathy. Our business can wait as long as you need.',
    },
    {
      type: 'Under their post',
      tone: 'comment',
      text: "I'm so sorry to read this. Thank you for telling us about them. Sending love to your family.",
    },
    {
      type: 'On a memorial page',
      tone: 'comment',
      text: "I knew [their name] through [place], and I'll remember them with great fondness. My sympathy to all who loved them.",
    },
    {
      type: 'After the funeral',
      tone: 'later',
      text: "I've been thinking of you since the service. There's no hurry to be all right.",
    },
    {
      type: 'A month later',
      tone: 'later',
      text: "Checking in, with nothing to ask of you. I'm still so sorry, and I'm still around.",
    },
    {
      type: 'The first holidays',
      tone: 'later',
      text: "I know there's someone missing for you this season. Spend it however you need to. You're on my mind.",
    },
  ],
  guideAfter: [
    {
      heading: 'What to leave out',
      body: `- **Advice,** including "stay strong" and "take care of your mother".
- **Your own story of loss,** unless they ask.
- **Religious comfort,** when you don't know what they believe.`,
    },
    {
      heading: 'Signing the card',
      body: '"With sympathy" suits anyone, and "With love" suits someone close. Add your last name and how you knew the person if the family might not be sure. They may be opening a great many cards.',
    },
    {
      heading: 'When you want to say more',
      body: 'See [what to say when someone dies](/templates/what-to-say-when-someone-dies) for offering help and for especially hard losses, or read through more [condolence messages](/condolence-messages).',
    },
  ],
  faqs: [
    {
      q: 'Is "sorry for your loss" too impersonal?',
      a: "No. It's understood everywhere and it never hurts. For someone close, add the name and a sentence of your own.",
    },
    {
      q: "What's the difference between sympathy and condolences?",
      a: 'Sympathy is the feeling, and condolences are how you express it after a death. In a card, either word is right.',
    },
    {
      q: 'How do I answer when someone says it to me?',
      a: '"Thank you" is a complete answer. You don\'t have to reply to every message, or to any of them.',
    },
    {
      q: 'Is an emoji all right?',
      a: 'A single heart can be, with someone you usually text that way. Put it after some words, not in place of them.',
    },
  ],
} satisfies TemplateRecord;
