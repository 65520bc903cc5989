/*
 * Supplies the content of one page of sympathy messages as plain data, with no functions of its
 * own. Loading the module looks up the message count by the page path, builds the texts that quote
 * that count and calls generatorOffer once for a shared block. The default export then carries the
 * whole page: metadata, hero, grouped messages, the ordered body blocks and the questions with
 * answers. The separate plan export states the length range and the placeholders the messages keep
 * to. Nothing here joins the two exports, so a change to the messages has to be checked against
 * the plan by hand.
 */
import { pageCounts, seoYear } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';
import { generatorOffer } from '../sharedBlocks.ts';

/**
 * One constant feeds three places: the lookup key for the count, the path property of the page and
 * the target of its breadcrumb. A change here therefore moves all three together, but the key in
 * pageCounts has to change with it. Because this is a const, its type is the exact string and not
 * string in general, which lets the compiler compare it with the known keys if pageCounts is typed
 * that narrowly. The favorites key, the list anchor and the signup source further down are
 * separate literals and do not follow an edit made here.
 */
const path = '/condolence-messages';
/**
 * Read once when the module loads, after path is set, and then interpolated into the page title,
 * the description, both social titles and the stats line of the hero. It is not worked out from
 * the groups below: they hold 6+5+5+5+6+5+5+5+6+6 = 54 messages, and nothing in this module
 * compares that sum with the value read here. After adding or removing a message, confirm that the
 * two still agree. A key with no entry would give undefined, and the template strings would then
 * print that word in the title instead of failing.
 */
const count = pageCounts[path];

/**
 * Limits that the messages below meet, counted with placeholders as written. The lower bound is
 * tight: "Sharing in your sadness today." is exactly 30 characters, so trimming even one letter
 * would take it out of range. Each bracketed token used in a message appears in this list, spelled
 * the same way. The name is listed twice because case matters in a string: "[Name]" opens a
 * sentence in the group on losing a child, while "[name]" stands inside sentences. A message that
 * needs a new choice, such as another pair of relatives, needs its token added here too.
 */
export const plan: Plan = {
  characters: { min: 30, max: 180 },
  placeholders: [
    '[name]',
    '[Name]',
    '[him/her]',
    '[mother/father]',
    '[mom/dad]',
    '[husband/wife]',
    '[dog/cat]',
  ],
};

/**
 * The satisfies check at the end tests this object against Page without widening its inferred
 * type. Several literals must be kept in step by hand. The stats line says 10 categories because
 * groups has ten entries, so an eleventh makes it wrong. In the support cards, the filter choices
 * besides All match the tags in use, Easy on six cards and Medium on two; a new tag needs a new
 * choice. {n} and {group} in the jump label sit in ordinary quotes, so they stay as literal text
 * here, unlike the ${count} parts. The strings in blocks mark positions among the inline objects.
 */
export default {
  path,
  occasion: 'sympathy',
  head: {
    title: `${count} Sympathy & Condolence Messages for ${seoYear}: Heartfelt Words | Tivalune`,
    description: `Find the right sympathy and condolence message for any situation. ${count} heartfelt messages for loss of parent, spouse, child, friend, coworker, or pet. Copy and send instantly.`,
    keywords: `condolence messages, sympathy messages, sorry for your loss, what to write in a sympathy card, bereavement messages, condolence words, sympathy card messages, loss of parent messages, pet loss messages, grief support, ${seoYear}`,
    social: {
      title: `${count} Sympathy & Condolence Messages: Heartfelt Words for Every Situation`,
      description:
        'Find the right words to comfort someone who is grieving. Heartfelt condolence messages for loss of parent, spouse, child, friend, or pet.',
      twitter: {
        title: `${count} Sympathy & Condolence Messages | Tivalune`,
        description: 'Heartfelt condolence messages for every situation. Copy and send instantly.',
      },
    },
  },
  crumbs: [{ label: 'Condolence Messages', to: path }],
  recent: { title: 'Condolence Messages' },
  hero: {
    h1: 'Sympathy & Condolence Messages',
    lead: "Finding the right words during someone's darkest moment is never easy. These heartfelt messages can help you express what your heart feels.",
    jump: { label: 'Start with {n} {group}' },
    personal: true,
    share: 'Sympathy & Condolence Messages',
    shareOnPhones: true,
    stats: `${count} messages · 10 categories · Copy with one click`,
  },
  filter: {
    mode: 'filter',
    anchor: 'condolence-message-list',
    heading: 'All Condolence Messages',
    favorites: { key: 'condolence-messages', chip: 'first', coupling: 'favorites first' },
    groups: [
      {
        label: 'General',
        messages: [
          'Please accept my deepest sympathy on your loss. My thoughts are with you and your family, now and in the difficult days ahead.',
          "I just heard, and I am so sorry. I don't know what to say, but I didn't want that to keep me from writing. You've been on my mind all day.",
          "I was very sad to learn that [name] has died. I feel fortunate to have known [him/her], and I'm thinking of everyone who is grieving.",
          'May you have people around you when you want company, quiet when you need it, and all the time it takes to mourn someone you love.',
          "I never met the person you lost, but I know from the way you talk how much they mean to you. I'm so sorry. Please don't feel you need to reply.",
          "Some time has passed since the funeral, and I know that doesn't mean it has gotten easier. I haven't forgotten. I'm thinking of you.",
        ],
      },
      {
        label: 'For a friend',
        messages: [
          'My dear friend, my heart aches for you. I am so sorry for your loss, and I send you all my love in this time of sorrow.',
          "You don't have to hold it together with me. Cry, be angry, talk about something else, or say nothing at all. I'll keep you company.",
          "Whenever you feel like talking about [name], I'd love to listen, including the stories you've told me before. There's no time limit on that.",
          "I hate that this happened. I love you. I'm going to check in every few days, and you can ignore every message until you want to answer one.",
          "There must be so many calls and errands, just when you have the least strength for them. Could I take a few? I'm so sorry, my friend.",
        ],
      },
      {
        label: 'For family',
        messages: [
          'With love and deepest sympathy as our family mourns together. May we be a comfort to one another in the days to come.',
          "I can't picture all of us together without [name]. I miss [him/her] already, and I know how much you must. I love you.",
          "You've been looking after everyone else since it happened. This is your loss, too. Please let me look after you a little.",
          'I wish I were close enough to put my arms around you. Until I can, call me at any hour, even if neither of us can talk.',
          "We each lost someone a little different, and we may not grieve the same way. However it goes for you, I'm your family and I'm with you.",
        ],
      },
      {
        label: 'For a coworker',
        messages: [
          'Please accept my sincere condolences. I was very sorry to hear of your loss, and I am keeping you and your family in my thoughts.',
          "All of us on the team are thinking of you. We'll look after things here, so please give your attention to yourself and the people you love.",
          "I'm so sorry. When you come back, I'll follow your lead: we can talk about it, or we can just work. Either is all right with me.",
          'On behalf of your colleagues, I extend our heartfelt sympathy on the death of [name]. You have our full support during this time.',
          'I know we mostly talk about work, but I care about you, and I was sad to hear your news. If a day gets to be too much, come find me.',
        ],
      },
      {
        label: 'Loss of parent',
        messages: [
          'My heartfelt condolences on the passing of your [mother/father]. May you be surrounded by love as you say goodbye, and long afterward.',
          "I'm so sorry about your [mom/dad]. No one is ever old enough or ready enough for this. I'm thinking of you, and you don't need to answer.",
          "Your mother has been there since before you can remember. I can only imagine how strange the world feels without her. I'm so very sorry.",
          "I'm sorry your dad is gone. I'd like to hear about him someday, what he was like and what he taught you, if you ever feel like telling me.",
          "Losing a parent can bring up so many things at once, and not all of them are simple. Whatever you're feeling, you won't have to explain it to me.",
          "I see so much of your [mother/father] in you, in the best ways. I'm grateful for the person who raised you, and so sorry for your loss.",
        ],
      },
      {
        label: 'Loss of spouse',
        messages: [
          'With deepest sympathy on the loss of your beloved [husband/wife]. You are in our hearts, and we share in your sorrow.',
          "Anyone who saw you with [name] could tell how much you loved each other. I am so sorry. I wish you'd had more time together.",
          "You've lost the person you shared all your ordinary days with. I know I can't fill that place, but I'd gladly sit with you when the house is too quiet.",
          'I will always remember your husband with affection and respect. Please know that you can speak of him to me as often as you wish.',
          "I am heartbroken about your wife. Nobody who loves you expects you to be strong right now. We'll be here next month and next year, too.",
        ],
      },
      {
        label: 'Loss of child',
        messages: [
          'There are no words for the loss of your child. We are so deeply sorry, and we hold you and your whole family in our hearts.',
          '[Name] is loved and will be remembered. I will say that name with you for as long as I live. I am so terribly sorry.',
          "This should never have happened. I can't know what you're going through, and I won't try to make sense of it. I love you, and I'm staying close.",
          "I am so sorry that your baby died. Your little one mattered and always will. I'm grieving with you, and I ask nothing of you at all.",
          'You will always be the parent of your precious child. Nothing can change that. I am thinking of you with so much love and sorrow.',
        ],
      },
      {
        label: 'Loss of pet',
        messages: [
          'I am so sorry for the loss of your dear [dog/cat]. Such a faithful companion is part of the family and will be greatly missed.',
          "Home must feel so wrong without that face there to greet you. I'm sorry. It makes complete sense that it hurts this much.",
          "There's a whole routine built around loving an animal, and every part of it must hurt right now. I'm so sorry your sweet friend is gone.",
          "Deciding to say goodbye is so hard, and I know how much love went into it. Please be gentle with yourself. I'm thinking of you.",
          "Oh, I'm so sad to hear this. What a dear companion, and what a good pair you were. If you ever want to share pictures, I'd love to see them.",
        ],
      },
      {
        label: 'Faith-based',
        messages: [
          'May God comfort you in your sorrow and grant your loved one eternal rest. You and your family remain in our prayers.',
          '"Blessed are they that mourn: for they shall be comforted" (Matthew 5:4). Praying for you, with love and deepest sympathy.',
          "I'm asking God to stay very near to you, especially at night and in the moments when it's hard to pray. I am so sorry.",
          'May the memory of your loved one be a blessing, and may you be comforted and upheld by your community in these days of mourning.',
          'To God we belong, and to Him we return. May Allah have mercy on your loved one and grant your family patience and peace.',
          "Even Jesus wept at the grave of His friend. Your tears are no lack of faith. I'm grieving with you and praying for you every day.",
        ],
      },
      {
        label: 'Short & simple',
        messages: [
          'With sincere sympathy and love to you all.',
          "I'm so sorry. I'm holding you in my heart.",
          'Sharing in your sadness today.',
          'Our thoughts are with your family in your grief.',
          'I have no words, only love for you.',
          'Remembering with you, and wishing you comfort.',
        ],
      },
    ],
  },
  blocks: [
    'messages',
    {
      kind: 'cards',
      heading: 'What to say (and what to avoid)',
      intro:
        'Navigating grief is delicate. These guidelines will help you offer comfort without accidentally causing more pain.',
      items: [
        {
          title: 'Do: Use their name',
          text: "You won't be reminding anyone of something they had forgotten. Hearing the name is often a comfort.",
        },
        {
          title: 'Do: Share a memory',
          text: 'If you knew the person, tell one small, kind story. It may be one the family has never heard.',
        },
        {
          title: 'Do: Offer something specific',
          text: 'Name a task and a day, such as a ride or a grocery run, and make it easy to say no.',
        },
        {
          title: 'Do: Write again later',
          text: 'The cards stop after a few weeks. A note in the second or third month tells them you remember.',
        },
        {
          title: "Don't: Look for a bright side",
          text: 'Anything that begins with "at least" asks them to feel less than they do.',
        },
        {
          title: "Don't: Compare losses",
          text: "Even if you've been through something similar, let this message be about them.",
        },
        {
          title: "Don't: Ask how it happened",
          text: "They'll tell you if they want to. Going over it again can be very painful.",
        },
        {
          title: "Don't: Assume their beliefs",
          text: 'Choose religious words only when you know they share that faith.',
        },
      ],
    },
    {
      kind: 'cards',
      heading: 'Meaningful ways to show support',
      intro:
        'Words matter, but actions speak louder. Here are thoughtful ways to support someone who is grieving.',
      filter: ['All', 'Easy', 'Medium'],
      items: [
        {
          title: 'Set up a meal schedule',
          text: "Spread deliveries over several weeks, in containers that don't need returning. Ask about dietary needs first.",
          tag: 'Easy',
        },
        {
          title: 'Fill a memory jar',
          text: 'Collect written memories from friends and neighbors, to be read whenever the family is ready.',
          tag: 'Medium',
        },
        {
          title: 'Plant a memorial tree',
          text: 'Many parks and forest charities will plant one and care for it, so the family has nothing to keep up.',
          tag: 'Easy',
        },
        {
          title: 'Make a photo album',
          text: 'Gather pictures they may not have. Tell them what it is before they open it.',
          tag: 'Medium',
        },
        {
          title: 'Write down a memory',
          text: 'A letter about what the person meant to you is something they can return to for years.',
          tag: 'Easy',
        },
        {
          title: 'Donate in their name',
          text: "Check the obituary for the family's chosen cause. Mention the gift in your card, without the amount.",
          tag: 'Easy',
        },
        {
          title: 'Light a memorial candle',
          text: 'Light one on a birthday or an anniversary, and let the family know you were remembering.',
          tag: 'Easy',
        },
        {
          title: 'Simply be there',
          text: "Ask if they'd like company. Sit with them, take a walk, or fold laundry, and let them decide whether to talk.",
          tag: 'Easy',
        },
      ],
    },
    {
      kind: 'cards',
      heading: 'Understanding grief',
      intro:
        "Grief is not a problem to solve; it's a process to walk through. These insights can help you support someone with patience and compassion.",
      items: [
        {
          title: 'It comes in waves',
          text: "Grief doesn't move through tidy stages. A calm week can be followed by a very hard day.",
        },
        {
          title: 'There is no timeline',
          text: 'Birthdays, holidays and the date of the death can hurt for many years.',
        },
        {
          title: 'Everyone grieves differently',
          text: 'Some people cry, some keep busy, and some feel numb. None of that measures how much they loved.',
        },
        {
          title: 'Your presence matters',
          text: "You can't fix this, and they don't expect you to. Staying in touch is real help.",
        },
      ],
    },
    {
      kind: 'offer',
      heading: 'Remember important dates so you never forget to be there',
      text: 'Set reminders for anniversaries of loss, memorial dates, and moments when your loved ones need you most. Tivalune helps you show up when it matters.',
      signup: { label: 'Set a free reminder →', source: 'condolence_messages' },
    },
    {
      kind: 'signup',
      heading: 'Remember Important Dates',
      subtext:
        "Set free reminders for anniversaries of loss. We'll help you show up when it matters most.",
      buttonText: 'Set a reminder →',
    },
    generatorOffer('sympathy'),
    'faq',
    'recent',
    'related',
    {
      kind: 'links',
      heading: 'Helpful guides',
      links: [
        ['/blog/what-to-write-in-a-sympathy-card', 'What to Write in a Sympathy Card'],
        ['/get-well-messages', 'Get Well Soon Messages'],
      ],
    },
  ],
  faq: [
    {
      q: 'What do you say in a condolence message?',
      a: "Say that you're sorry, name the person who died, and tell them you're thinking of them. It doesn't have to be original. Adding that they don't need to reply takes one task off their list.",
    },
    {
      q: 'What should you not say to someone who is grieving?',
      a: 'Avoid explaining the loss or hurrying them through it: "Everything happens for a reason," "I know how you feel," "Stay strong." Never suggest that another child, partner or pet could take the place of the one they lost.',
    },
    {
      q: 'How do you write a sympathy card message?',
      a: 'Open with your sympathy, add a memory or a quality you admired, and close with care for the reader. Sign your full name, and say how you knew the person if the family may not know you.',
    },
    {
      q: 'Is it okay to send condolences by text?',
      a: "Yes, especially if that's how you usually talk. They can read it when they feel able. Be sure they've already been told the news, and if you're close, follow up with a card, a call or a visit.",
    },
    {
      q: 'How long after a death should you send condolences?',
      a: 'Write as soon as you hear, within the first two weeks if you can. If months have gone by, write anyway. Keep any apology for the delay to a few words.',
    },
  ],
} satisfies Page;
