/*
 * Gathers what a husband or wife can say to a wife after forgetting the wedding anniversary,
 * beginning with the first conversation and ending with a card and a plan. The summary is declared
 * first and spread into the default record, which carries the advice, the messages, the questions
 * and the closing. Unlike free-form advice, the messages are structured: a type names the
 * situation and a tone sorts the entry into a group. The number of messages is also stated in the
 * summary text, which ties the two exports together beyond the spread.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * The word "Twelve" in metaDescription is typed by hand and must equal the length of the examples
 * array in the record below. By tone the entries come to 4 apology, 1 short, 3 heartfelt, 2 card,
 * 1 plan and 1 light, which makes 12. Adding or removing a message therefore means changing this
 * sentence too, because no type check compares a number in prose with an array's length.
 */
export const summary: TemplateSummary = {
  heading: 'Forgot Your Anniversary: What to Tell Your Wife',
  metaDescription:
    'Forgot your wedding anniversary? Twelve things to say or write to your wife, from the first apology to the card.',
  keywords: 'forgot wife anniversary, forgot wedding anniversary, anniversary apology to wife',
};

/**
 * Messages with the same tone sit next to each other, so a new one belongs inside its run if code
 * that walks the array is to meet the groups unbroken. The light entry comes last and is labelled
 * for once she is smiling, in line with the answer that jokes should wait until she makes one.
 * [Number] and [day] are blanks for the sender, whereas square brackets followed at once by
 * parentheses in the closing are Markdown links. The notice period is worded twice, as two weeks
 * in description and as a week or two in closing, so keep them compatible.
 */
export default {
  ...summary,
  title: 'Forgot Your Anniversary? What to Say to Your Wife | Tivalune',
  updatedAt: '2026-10-05',
  intro:
    'Tell her you forgot before she has to ask. Hear her out without defending yourself, and then write down what your marriage means to you.',
  description:
    "Your wedding anniversary comes on the same day every year. With two weeks' notice, you can have a plan for it.",
  heroNote: "Save your wedding date now, and next year you'll be the one who brings it up.",
  guide: [
    {
      heading: 'The first conversation',
      body: `Keep it short and true. She needs to see that you understand why it hurt, and you can only learn that by asking.

- "I forgot our anniversary. I'm sorry."
- "What was that day like for you?"

Don't arrive with a gift in place of this. Bring it afterward.`,
    },
    {
      heading: "If she's the one who keeps the calendar",
      body: "When one person tracks every date for the household, this may be the only one she hoped you'd handle. If that's your home, say that you see it, and take over some of the other dates for good.",
    },
  ],
  examplesHeading: 'What to say or write to her',
  examples: [
    {
      type: 'First apology',
      tone: 'apology',
      text: "I forgot our wedding anniversary. There's no good reason, and I'm very sorry.",
    },
    {
      type: "If you're at work",
      tone: 'apology',
      text: "I just realized what today is, and that I left this morning without a word about it. I'm sorry. I want to tell you in person.",
    },
    {
      type: 'If she reminded you',
      tone: 'apology',
      text: "You remembered and I didn't, and you had to be the one to say it. That wasn't fair to you. I'm sorry.",
    },
    {
      type: 'Days later',
      tone: 'apology',
      text: "I know one apology hasn't fixed this. I'm still sorry, and I'm ready to listen whenever you want to talk.",
    },
    {
      type: 'Short text',
      tone: 'short',
      text: 'Late, sorry, and completely in love with you. Happy anniversary.',
    },
    {
      type: 'About the wedding',
      tone: 'heartfelt',
      text: 'I lost track of the date, but I remember exactly how I felt when I married you. I feel it now.',
    },
    {
      type: 'About her',
      tone: 'heartfelt',
      text: 'You give our marriage so much care. You deserved a day of getting some of it back, and I want to do better than one day.',
    },
    {
      type: 'About the years',
      tone: 'heartfelt',
      text: "[Number] years with you, and there isn't one I'd trade. I'm sorry I let the day pass without telling you.",
    },
    {
      type: 'In a card',
      tone: 'card',
      text: "To my wife: this card is late, and everything in it was true on the day. I love you, I admire you, and I'm thankful to be married to you.",
    },
    {
      type: 'With flowers',
      tone: 'card',
      text: 'These should have come on our anniversary. With my apologies and all my love.',
    },
    {
      type: 'Offering a plan',
      tone: 'plan',
      text: "Will you keep [day] free for me? I'd like to celebrate our anniversary, and you won't have to arrange a thing.",
    },
    {
      type: "Once she's smiling",
      tone: 'light',
      text: "For better or for worse, you said. Thank you for your patience with this week's example of worse.",
    },
  ],
  guideAfter: [
    {
      heading: 'Making it up to her',
      body: "Plan what she'd enjoy, which may not be a big night out. Take care of whatever would normally fall to her, such as the reservation or a sitter. And write the card by hand, with one memory from this past year in it.",
    },
    {
      heading: 'What not to do',
      body: `- **Don't list what you do for the family.** She isn't saying you do nothing.
- **Don't tell it as a funny story** in front of friends.
- **Don't promise it'll never happen again** until you've set the reminder.`,
    },
  ],
  faqs: [
    {
      q: 'Should I apologize by text or in person?',
      a: "In person. If you're apart, text right away so she isn't left waiting, then talk as soon as you can.",
    },
    {
      q: 'How long will she be upset?',
      a: "That's up to her, and it may depend on whether this has happened before. Don't ask her for a deadline.",
    },
    {
      q: 'Is it all right to joke about it?',
      a: "Only after she does. Until then, a joke tells her you've moved on before she has.",
    },
  ],
  closing: {
    heading: 'So next year is different',
    body: `Save your anniversary with [a reminder a week or two ahead](/anniversary-reminder), and add her birthday too.

When the email comes, these [anniversary wishes for your wife](/templates/anniversary-wishes-for-wife) will get you started.`,
  },
} satisfies TemplateRecord;
