/*
 * Supplies the data for one page of reunion wording, with no functions and nothing computed. Two
 * exports leave the module: plan, which states length limits and the bracketed blanks, and the
 * default object, which holds the page's own text from head and hero down to the FAQ. They are
 * tied together by the messages, because a bracketed token typed into a message should also be
 * listed in plan. The title carries no message count or year, so adding a message or letting time
 * pass leaves the head text true. Both types are imported with import type and vanish at run time.
 */
import type { Page, Plan } from '../page.ts';

/**
 * The limits bracket the messages in the groups below: the shortest, "The whole family, finally in
 * one picture.", is 41 characters and the longest stay well under 200. Lengths here are those of
 * the raw text, so "[date]" counts as six characters whatever the sender later puts in its place.
 * The four tokens are spelled exactly as they appear in the messages, brackets and lower case
 * included; "[Date]" would be a different string. Each of them is used at least once, [school] and
 * [year] just in the class reunion group. Update this list together with the messages when a blank
 * is added or dropped.
 */
export const plan: Plan = {
  characters: { min: 30, max: 200 },
  placeholders: ['[date]', '[place]', '[school]', '[year]'],
};

/**
 * There are four groups of eight messages, 32 in total. In blocks, array order is the page order;
 * bare strings such as 'faq' stand beside objects that carry their own text, and the questions for
 * 'faq' sit under the key of that name. The body template keeps its line breaks and leading spaces
 * as part of the string, so indent a new paragraph like its neighbours and keep the blank line
 * between them. The last crumb has no "to", being the current page. The final FAQ answer tells
 * readers to fill in square brackets, so it depends on the messages using that form. satisfies
 * checks the shape without widening the inferred type.
 */
export default {
  path: '/reunion-messages',
  head: {
    title: 'Reunion Messages & Family Reunion Invitation Wording',
    description:
      'Need reunion wording? Browse family reunion messages, class reunion captions, funny reunion lines, and heartfelt invitation templates you can copy instantly.',
    webPage: {
      name: 'Reunion Messages & Family Reunion Invitation Wording | Tivalune',
      description:
        'Family reunion messages, class reunion wording, captions, and invitation templates. Find heartfelt, funny, and memorable reunion messages.',
    },
    graph: true,
  },
  crumbs: [{ label: 'Messages', to: '/messages' }, { label: 'Reunion Messages' }],
  hero: {
    emoji: '🤝',
    h1: 'Reunion Messages, Captions, and Invitation Wording',
    lead: 'Browse warm, funny, and heartfelt reunion messages for invitations, texts, and announcements.',
    share: true,
  },
  filter: {
    mode: 'tabs',
    counts: true,
    quotes: '“”',
    personal: true,
    groups: [
      {
        label: 'Family reunion',
        messages: [
          "You're warmly invited to our family reunion. Please join us for a day of good company and shared memories.",
          "Calling all cousins! It's been too long. We're getting everyone together on [date] at [place].",
          "Let's not wait for the next wedding to see each other.",
          "Whether you were born into this family, married into it or just kept showing up, you're one of us. Come to the reunion, and bring any old pictures you can find.",
          'The pleasure of your company is requested at a gathering of the family on [date].',
          "Welcome, everyone! Thank you for coming all this way. Go say hello to a relative you haven't met yet.",
          'The whole family, finally in one picture.',
          "We can't make it to the reunion this time, so please pass our hugs around until everyone's had one.",
        ],
      },
      {
        label: 'Class reunion',
        messages: [
          'The [school] class of [year] cordially invites you to an evening with old friends.',
          'Save the date! Our class reunion is on [date]. Details are coming, so help us spread the word.',
          'No tests, no homework, and you can sit wherever you like. Come to the reunion!',
          "You don't need an impressive answer to what you've been up to. You don't need to have kept in touch. You were part of our class, and we'd love to see you.",
          'Same classmates, a lot more to talk about.',
          "Are you going to the reunion? I'll go if you go.",
          "Welcome back, class of [year]. It's good to hear these voices in one room again.",
          'Thank you to everyone who tracked us all down and made the reunion happen. I had a wonderful time.',
        ],
      },
      {
        label: 'Heartfelt',
        messages: [
          "I didn't know how much I'd missed you all until I walked in.",
          'May this reunion renew old ties and leave us with memories to treasure until we meet again.',
          "There aren't many people who remember the same things I do. It means a lot to spend a day with them.",
          "As we gather, we remember those who are no longer with us. They're part of every story we'll tell today, and a large part of why we came.",
          'All those years apart, and it took us about five minutes to feel like us again.',
          "However long you've been away, there's a place for you here.",
          "I'm counting the days. I want to hear everything: the good, the hard and the parts that never made it into a text.",
          "Thank you for coming. Seeing you was the part I'll remember.",
        ],
      },
      {
        label: 'Funny',
        messages: [
          "Name tags will be provided. Please pretend you don't need them.",
          "Come to the reunion! It's the only way to make sure we aren't talking about you.",
          'I have until the reunion to become a huge success. Suggestions welcome.',
          'This group photo took longer to organize than the reunion did.',
          "All the old stories will be told. If you'd like your version considered, you must appear in person.",
          'The reunion ends at five. Goodbyes are expected to run until eight.',
          'I remember every embarrassing thing you did, and you remember mine. I suggest we both have a nice, quiet evening.',
          'Reunited, and every bit as loud as you remember.',
        ],
      },
    ],
  },
  blocks: [
    'messages',
    {
      heading: 'How to write a great reunion message',
      body: `
        **Start warm.** Someone who has been out of touch needs to hear that they're wanted.

        **Nod to your history.** Name a place or a tradition that everyone will recognize.

        **Look forward, too.** After the memory, say that you want to hear about their life now.

        **Keep an invitation short.** Put the date, place, cost and reply deadline on lines of their own, where they're easy to find.`,
    },
    {
      kind: 'offer',
      heading: 'Planning a reunion?',
      text: 'Use Tivalune to remember the date and get an email reminder before it.',
      points: ['Save reunion dates once', 'Set next-year reminders easily'],
      signup: { label: 'Sign up free' },
    },
    'faq',
    {
      kind: 'links',
      heading: 'Keep exploring',
      links: [
        ['/birthday-reminder-app', 'Birthday Reminder App'],
        ['/friendship-messages', 'Friendship Messages'],
        ['/congratulations-messages', 'Congratulations Messages'],
        ['/farewell-messages', 'Farewell Messages'],
        ['/blog/thank-you-messages-for-every-occasion', 'Thank You Messages'],
        ['/greeting-generator', 'Greeting Generator'],
        ['/messages', 'All Message Pages'],
        ['/quote-of-the-day', 'Quote of the Day'],
      ],
    },
    'related',
  ],
  faq: [
    {
      q: 'What do you write in a reunion message?',
      a: "Say that you'd love to see them, mention something you share, and tell them what to do next, such as saving the date or replying.",
    },
    {
      q: 'What is a good family reunion caption?',
      a: 'Keep it short and let the picture do the rest: “All present and accounted for” or “Every branch of the tree.”',
    },
    {
      q: 'How do I announce a class reunion?',
      a: "Send the school, class year, date and city several months ahead, so people can plan travel. Ask everyone to pass it on to classmates you can't reach.",
    },
    {
      q: 'Can I use these messages in invitations and posts?',
      a: 'Yes. Use them in invitations, texts, emails and social posts, and change whatever you like. Fill in anything in square brackets before you send.',
    },
  ],
} satisfies Page;
