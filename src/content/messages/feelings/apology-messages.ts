/*
 * Describes the page of apology messages: ten filterable groups of texts, followed by advice
 * cards, offers, links and an FAQ. Its numbers and year come from shared values read when the
 * module loads, and some blocks and links come from shared helpers, so a change to those reaches
 * this page without an edit here. The messages live in the filter's groups, and the string
 * "messages" in blocks marks their place on the page. The plan exported beside the page sets the
 * lengths and placeholders that content.test.ts checks.
 */
import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';
import { FAMILY_DAY_LINKS, generatorOffer, TOOL_LINKS } from '../sharedBlocks.ts';

/**
 * Also the key for the count below and the target of the page's only breadcrumb. The test expects
 * the file name to contain it, followed by ".ts", and the route table to have it as a key, so a
 * rename has to reach all of these places at once.
 */
const path = '/apology-messages';
/**
 * Appears in the title, the description, both social titles and the stats line. The groups hold 60
 * messages: 4 general, 15 for a partner, 5 each for a friend, family and a coworker, 7 deep, 5
 * lighthearted, 5 professional, 3 for self-forgiveness and 6 short. The "10 categories" in the
 * stats line is typed by hand, so adding or removing a group means changing it there.
 */
const count = pageCounts[path];

/**
 * Placeholders are matched exactly, including case, so "[Name]" at the start of a sentence and
 * "[name]" in the middle of one are two entries. Each must occur in at least one message, and each
 * bracketed text in a message must be listed. Lengths count the placeholder as written, not what
 * the sender fills in. The short group sets the lower end: "Please accept my heartfelt apology."
 * has 35 characters and passes against 33.
 */
export const plan: Plan = {
  characters: { min: 33, max: 222 },
  placeholders: ['[what I did]', '[what happened]', '[name]', '[Name]', '[specific change]'],
};

export default {
  path,
  head: {
    title: `${count} Apology Messages & Sorry Texts for ${seoYear} | Tivalune`,
    description: `Find the right apology message for any situation. ${count} heartfelt sorry messages for partners, friends, family, coworkers, and professional situations. Copy and send in one tap.`,
    keywords: `apology messages, sorry messages, how to say sorry, I'm sorry texts, apology letter, sorry messages for boyfriend, sorry messages for girlfriend, how to apologize, apology to a friend, professional apology, sincere apology, ${seoYear}`,
    social: {
      title: `${count} Apology Messages: Sincere Sorry Messages for Every Situation`,
      description:
        "Find the perfect words to say I'm sorry. Apology messages for partners, friends, family, coworkers, and more.",
      twitter: {
        title: `${count} Apology Messages: Sincere & Heartfelt | Tivalune`,
        description: 'Heartfelt apology messages for every situation. Copy and send in one tap.',
      },
    },
  },
  crumbs: [{ label: 'Apology Messages', to: path }],
  recent: { title: 'Apology Messages', emoji: '💔' },
  hero: {
    emoji: '💔',
    h1: 'Apology & Sorry Messages',
    lead: 'Everyone makes mistakes. What matters is how you own them. Find the right words to express genuine remorse and start rebuilding trust.',
    jump: { label: 'Browse {n} messages' },
    share: 'Apology & Sorry Messages',
    shareOnPhones: true,
    stats: `${count} messages · 10 categories · Copy with one click`,
  },
  filter: {
    mode: 'filter',
    heading: 'All Apology Messages',
    favorites: { key: 'apology', store: 'group', chip: 'last', coupling: 'combined' },
    groups: [
      {
        label: 'General',
        emoji: '💔',
        messages: [
          'I am truly sorry for the hurt I caused you. I regret it deeply. I hope that in time you will be able to forgive me.',
          'I owe you an apology for [what I did]. It was thoughtless, and you had every reason to be upset. Is there anything I can do to put it right?',
          "I've been going over what happened, and every time I get to my part in it, I wince. You didn't deserve that. I'm sorry.",
          "[Name], I was wrong. I should have said so right away instead of hoping it would blow over. I'm sorry you had to wait to hear it.",
        ],
      },
      {
        label: 'For partner',
        emoji: '❤️‍🩹',
        messages: [
          "I'm so sorry, my love. You mean the world to me, and it breaks my heart to know that I hurt you. Please forgive me.",
          "I'm sorry for [what I did]. You should be able to count on me to be careful with your feelings, and this time I wasn't.",
          "While you were telling me how you felt, I was busy preparing my defense. I'm sorry. If you're willing to say it again, I'll listen to the end.",
          "[Name], I love you. I was wrong. I've tried writing this a few different ways, and those are the two things that matter.",
          "I had a bad day and made you pay for it. That isn't fair to you, and being the person closest to me shouldn't cost you that. I'm sorry.",
          "You shouldn't have had to bring this up more than once. I'm sorry it took me so long to take it seriously. Starting now, I will [specific change].",
          "I went quiet and left you guessing, which must have been lonely. I'm sorry. Next time I need a little while to think, I'll tell you so.",
          "I'm sorry about [what happened]. I knew how much it mattered to you and let it slip anyway. I understand why it made you feel unimportant.",
          "What I said in our fight was meant to sting. I'm ashamed of that. No matter how angry I am, I have no right to talk to you that way.",
          "[Name], I've been acting as if everything you do for us happens by itself. I'm sorry for taking you for granted. I want to carry my share.",
          "I wasn't honest with you about [what happened]. I'm sorry. Ask me anything you want, as many times as you need to, and I'll tell you the truth.",
          "I'm sorry I embarrassed you in front of other people. I'm supposed to be the one in the room who's on your side.",
          "I let my jealousy turn into an accusation, and you'd done nothing to earn it. That's my problem to work on. I'm sorry, [name].",
          "I miss being close to you, but I don't want to rush you past this just so I can feel better. I'm sorry. I'm ready to talk whenever you are.",
          "I'm sorry, sweetheart. What you asked for was reasonable. I'm the one who made it sound like too much. From today on, I will [specific change].",
        ],
      },
      {
        label: 'For a friend',
        emoji: '🤝',
        messages: [
          'Your friendship is very dear to me. I am sincerely sorry that I treated it so carelessly. I hope we can mend this.',
          "Hey, [name]. I was a jerk. I'm sorry. You don't have to say it's fine, because it wasn't. Can I come over and tell you that in person?",
          "I wasn't there for you during [what happened]. I'm so sorry. If you're up for telling me, I'd like to know how you're doing now.",
          "You told me something in confidence and I repeated it. It was never mine to share. I'm sorry. I understand if you're more careful with me now.",
          "I'm sorry for [what I did]. If anyone else had treated you like that, I'd be furious with them. You should get better than that from me.",
        ],
      },
      {
        label: 'For family',
        emoji: '👨‍👩‍👧‍👦',
        messages: [
          'I am sorry for the pain I have caused our family. You are all very dear to me. I would be grateful for the chance to make peace.',
          "I'm sorry for [what I did]. I think I counted on you loving me no matter what, and I used that as a reason not to try harder.",
          "[Name], I spoke to you in a way I'd never speak to a stranger. We can disagree without me doing that. I love you. I'm sorry.",
          "I've let too much time go by without calling, and the longer it got, the harder it was to start. That's my doing. I'm sorry. Could we talk soon?",
          "I know our family doesn't always say these things out loud, so I'll go first. I'm sorry about [what happened]. You were right to be hurt.",
        ],
      },
      {
        label: 'For a coworker',
        emoji: '💼',
        messages: [
          "[Name], I'm sorry I cut you off in the meeting. It was rude, and we all missed the rest of your point. I'd like to hear it if you have a minute.",
          "My mistake with [what happened] turned into extra work for you. I'm sorry, and thank you for handling it. What can I take off your hands?",
          "I let people think your work was mine. I apologize. Today I'm going to tell them who really did it.",
          "I was short with you earlier, [name], and you were only doing your job. I'm sorry. Please don't let it stop you from coming to me.",
          "I apologize for [what I did]. It put you in an awkward spot with the team. So that it doesn't happen again, I will [specific change].",
        ],
      },
      {
        label: 'Deep apology',
        emoji: '🙏',
        messages: [
          'I take full responsibility for [what I did]. It was a choice, I made it, and nothing you said or did caused it. I am deeply sorry.',
          "You trusted me, and I broke that trust. I know an apology can't restore it. Whether I ever get the chance to earn it back is for you to decide.",
          "[Name], I'm not writing to ask for anything. I want you to have it in writing that what I did was wrong and that you were right about it. You don't have to answer.",
          "When you told me how much I'd hurt you, I made it sound small. That hurt you a second time. I'm sorry for both.",
          "This apology is years late. I understand [what happened] now in a way I refused to then. I'm sorry you had to live with it for so long without hearing that from me.",
          "I have said I was sorry before and then done the same thing, so I don't expect you to believe words. I am going to [specific change], whatever you decide about me.",
          'With all my heart, I am sorry for the suffering I have caused you. If you would rather not hear from me again, I will honor that. I wish you peace.',
        ],
      },
      {
        label: 'Lighthearted',
        emoji: '😅',
        messages: [
          'After a thorough investigation, I have determined that you were right and I was wrong. The investigator is very sorry.',
          "Sorry I was late. When I said I was five minutes away, I was describing a hope. Next time I'll leave when I say I'm leaving.",
          'I answered your text right away, warmly and at length, entirely in my head. Sorry! Here I am at last, using the actual phone.',
          'I\'m sorry for [what I did]. You are hereby entitled to one full "I told you so," and I will sit through it without making a face.',
          "I apologize for being such a grouch. I've had a talk with myself, it got pretty heated, and we agree that you were very patient.",
        ],
      },
      {
        label: 'Professional',
        emoji: '📧',
        messages: [
          'Dear [name], please accept my sincere apologies for the inconvenience I have caused. Thank you for your patience while I put it right.',
          'I apologize for [what happened]. The error was ours, and we are correcting it now. To prevent it from recurring, we will [specific change].',
          'Dear [name], I am sorry I missed our appointment and kept you waiting. If you are willing to reschedule, I will work around your calendar.',
          'I missed the deadline we agreed on and should have warned you sooner. I apologize. In the future I will [specific change].',
          'Thank you for bringing [what happened] to my attention. You were right to expect better, and I am sorry. I will follow up on it personally.',
        ],
      },
      {
        label: 'Self-forgiveness',
        emoji: '🌱',
        messages: [
          "I did something I regret. I can admit it, repair what I'm able to, and learn from it without punishing myself forever.",
          "To myself: I'm sorry for the way I've been talking to you. I'd never say those things to a friend who made the same mistake. Let's try again, more gently.",
          "I forgive myself for not knowing then what I know now. I can't go back and use it, so I'm going to use it from here on.",
        ],
      },
      {
        label: 'Short & sincere',
        emoji: '💫',
        messages: [
          'Please accept my heartfelt apology.',
          "That was unfair of me, and I'm sorry.",
          "I hurt you, and I wish I hadn't. I'm so sorry.",
          'The fault was mine. How can I make it right?',
          'I handled that badly. May I try again?',
          "I'm sorry for my words and for the way I said them.",
        ],
      },
    ],
  },
  blocks: [
    'messages',
    {
      kind: 'cards',
      heading: 'Ways to make it right',
      intro:
        'An apology is just the beginning. Real repair requires action. Here are practical ways to rebuild trust after a mistake.',
      filter: ['All', 'Easy', 'Medium'],
      items: [
        {
          emoji: '✉️',
          title: 'A handwritten letter',
          text: 'They can read it in private and answer when they choose. Keep it to one page.',
          tag: 'Easy',
        },
        {
          emoji: '💬',
          title: 'A real conversation',
          text: 'Ask whether they want to talk, and let them pick the place. Say your part briefly. Then listen without correcting the details.',
          tag: 'Medium',
        },
        {
          emoji: '📝',
          title: 'A plan for change',
          text: "Decide what you'll do differently, and tell them. \"I'll call if I'm running late\" is a promise they can see you keep.",
          tag: 'Medium',
        },
        {
          emoji: '🕊️',
          title: 'Give them space',
          text: "Apologize once, then wait. If they've asked you not to contact them, don't, not even through friends.",
          tag: 'Easy',
        },
        {
          emoji: '🌷',
          title: 'A thoughtful gesture',
          text: "Replace what you broke, or do the job you left them with. Keep gifts small, so they don't feel obliged to forgive you.",
          tag: 'Easy',
        },
        {
          emoji: '📚',
          title: 'Educate yourself',
          text: "If you don't fully understand why it hurt, read about it or talk to a counselor. Don't make them teach you.",
          tag: 'Medium',
        },
        {
          emoji: '🔁',
          title: 'Follow through',
          text: 'Keep your promise after the tension has passed. If you slip, say so before they have to.',
          tag: 'Medium',
        },
        {
          emoji: '🤝',
          title: 'Consider mediation',
          text: "A neutral person can help when the same argument keeps coming back. You both have to want it. It isn't suitable if either of you is afraid of the other.",
          tag: 'Medium',
        },
      ],
    },
    {
      kind: 'cards',
      heading: 'Understanding apologies',
      intro:
        "Understanding why apologies matter (and why they're so hard) can help you deliver one that actually heals.",
      items: [
        {
          emoji: '🪞',
          title: 'Why it feels so hard',
          text: 'We all like to think of ourselves as good people. Admitting harm threatens that, so excuses come to mind first.',
        },
        {
          emoji: '🤲',
          title: 'It helps both of you',
          text: 'They get to hear that it happened and that it mattered. You get to stop defending it.',
        },
        {
          emoji: '⏳',
          title: 'Trust comes back slowly',
          text: 'An apology takes a minute. Believing it may take many months of seeing you act differently.',
        },
        {
          emoji: '🌱',
          title: 'Forgiveness is a process',
          text: "Someone can forgive you and feel angry again next week. They may also forgive you and keep their distance. That's their choice.",
        },
      ],
    },
    {
      kind: 'offer',
      heading: 'Never Forget Important Dates Again',
      text: "Forgetting a date doesn't mean you don't care. Save birthdays, anniversaries and other important dates, and Tivalune emails you before each one with a message ready.",
      note: "Just missed a birthday? [Here's what to say now](/templates/forgot-birthday).",
      signup: { label: 'Set a free reminder →', source: 'apology_messages' },
    },
    generatorOffer('apology', 'Need a more personal apology? Our AI writes a draft'),
    {
      kind: 'signup',
      heading: 'Never Forget Important Dates Again',
      subtext:
        'Set free reminders so you never miss a birthday, anniversary, or moment that matters.',
    },
    'faq',
    {
      kind: 'links',
      heading: 'More free tools',
      links: [
        ['/condolence-messages', 'Condolence Messages'],
        ['/get-well-messages', 'Get Well Messages'],
        ['/blog/thank-you-messages-for-every-occasion', 'Thank You Messages'],
        ['/wedding-wishes', 'Wedding Wishes'],
        ...TOOL_LINKS,
        ...FAMILY_DAY_LINKS,
        ['/easter', 'Easter'],
        ['/ramadan', 'Ramadan'],
      ],
    },
    'related',
    'recent',
  ],
  faq: [
    {
      q: 'How do I write a sincere apology?',
      a: "Cover four things: what you did, how it affected them, that you're sorry, and what you'll do to repair it. Promise only what you'll really do, and leave the question of forgiveness to them.",
    },
    {
      q: 'What is a good short apology?',
      a: 'One that takes the blame plainly: "That was unfair of me, and I\'m sorry.", "The fault was mine. How can I make it right?", "I handled that badly. May I try again?" or, more formally, "Please accept my heartfelt apology."',
    },
    {
      q: 'How do I apologize without saying "but"?',
      a: 'End the sentence where the "but" would go. "I\'m sorry I yelled" is complete. If you have a complaint of your own, bring it up in a separate conversation.',
    },
    {
      q: 'Is it ever too late to apologize?',
      a: 'An apology can mean a lot even years later. Acknowledge the delay and expect nothing back. The exception is someone who has asked not to hear from you, or whom it would frighten or hurt: leave them in peace.',
    },
    {
      q: 'What should you never say in an apology?',
      a: 'Avoid "I\'m sorry you feel that way," "if I offended you" and "I already said I was sorry." Each one moves the problem over to them. Don\'t dwell on how terrible you feel, either, or they\'ll end up comforting you.',
    },
  ],
} satisfies Page;
