/*
 * Describes the get well page as a data object made mainly of guide sections, where advice text
 * and ready messages for one situation travel together in the same block. The route selects the
 * message total, which then appears in the title, description and hero stats. Sections are laid
 * out in array order, followed by a signup, the questions, a small component for cross-links and
 * the related section. That component is the only code that renders anything here, and it is
 * handed over as a function inside the data. The hero's jump link depends on the id of one of the
 * sections, so those two must change together.
 */
import { GuideText } from '../../../components/public/text/GuideText.tsx';
import { pageCounts } from '../../../utils/site/pageCounts.ts';
import type { Page, Plan } from '../page.ts';

/**
 * Used as the lookup key for the total, as the page's path and as the breadcrumb target, so the
 * three cannot drift apart. As a const it keeps the literal type '/get-well-messages' instead of
 * widening to string, which lets the compiler check the lookup if the counts are typed by route. A
 * new route needs a matching pageCounts key. The links written inside the section text and in the
 * closing component point to other pages and do not depend on this value.
 */
const path = '/get-well-messages';
/**
 * The number is looked up, not added up from the sections. Seven sections carry messages: surgery
 * and illness have 5 each, and hospital, mental health, coworker, child and check-in have 4 each,
 * which makes 10 + 20 = 30. The opening tips and the list of things not to say have none, so they
 * add nothing. When a message is added or dropped, the stored total has to follow, or the title,
 * description and hero stats will state a different number from what the page holds. Example
 * messages quoted inside the faq answers are not part of the 30.
 */
const count = pageCounts[path];

/**
 * The range is higher at both ends than a page of one-line quotes would need, and the messages
 * here use its lower and middle part. The shortest is the careful hug after surgery, at 48
 * characters; the longest is the reply about hospital visits being allowed, at 142. Both figures
 * measure the second string of a pair, the text to send, and leave out the first, which is its
 * label. If labels were measured too, short ones such as 'One week in', at 11 characters, would
 * fall below the minimum of 30.
 */
export const plan: Plan = {
  characters: { min: 30, max: 200 },
};

/**
 * Each messages entry is a pair in fixed order, label first and then the text to send; both are
 * strings, so swapping them would still compile. The jump target '#surgery' must equal a section
 * id, and it skips the general tips that come first. The hero stats name the seven situations by
 * hand in the same order as the sections, so reordering or adding one means editing that sentence.
 * Bodies use Markdown-style bold and lists, and the multi-line ones keep their blank lines and
 * source indentation in the string, so their renderer has to cope with leading spaces.
 */
export default {
  path,
  occasion: 'getWell',
  head: {
    title: `${count} Get Well Soon Messages by Situation`,
    description: `What to write when someone is sick: ${count} get well messages for surgery, a long illness, a hospital stay, mental health, a coworker or a child.`,
  },
  crumbs: [{ label: 'Get Well Messages', to: path }],
  hero: {
    h1: 'Get Well Soon Messages, by Situation',
    lead: "A get well message doesn't have to be clever. It has to fit what the person is going through. Find the closest situation, take a message and change one line. Then plan a second message for a week or two later, because it matters as much as the first.",
    jump: { label: 'Find a message for your situation', to: '#surgery' },
    stats: `${count} messages: after surgery, a long illness, a hospital stay, mental health, a coworker, a sick child, and checking in again.`,
  },
  blocks: [
    {
      id: 'before-you-write',
      heading: 'Three things that make any get well message better',
      body: `
        1. **Say what happened in plain words.** "I heard about your surgery" shows that it's fine to talk about it.
        2. **Take away the need to reply.** Answering kind messages is tiring when you're sick.
        3. **Offer one specific thing, with a day.** Then all they have to say is yes or no.

        You could bring a meal on Thursday, give them a ride, do the school pickup, walk the dog, run a load of laundry, pick up a prescription, or lend them a book or a series. Offer only what you're sure you can do.`,
    },
    {
      id: 'surgery',
      heading: 'After surgery',
      body: 'People tend to be nervous before an operation, and sore, tired and bored after it. Send one message the night before and another a few days later. Ask how the recovery is going, and let them decide whether to describe the operation.',
      messages: [
        [
          'The night before',
          "I'll be thinking of you tomorrow from the moment I wake up. No need to write back. I hope you get some sleep tonight.",
        ],
        [
          'Home from the hospital',
          'Welcome back to your own bed. Wishing you a smooth recovery and plenty of rest.',
        ],
        [
          'They were dreading it',
          'I know how much you were dreading this. You went through with it anyway, and now that part is behind you. Be gentle with yourself.',
        ],
        [
          'A practical offer',
          "While you're healing, let me do the lifting. Could I bring groceries on Thursday and put them away?",
        ],
        ['A short text after surgery', 'Sending you a very careful hug. No reply needed.'],
      ],
    },
    {
      id: 'illness',
      heading: 'A long or serious illness',
      body: `
        When recovery is slow or uncertain, "get well soon" can sound like a deadline. "I'm thinking of you" and "I'm here" fit better. Leave out words like "fight" and "battle" unless they use them first.

        Don't ask for updates. Send a short message every week or two, and keep it up for months. Offer a prayer only if you know you share a faith.`,
      messages: [
        [
          "When you don't know what to say",
          "I've started this message several times, and nothing sounds right. I'm so sorry you're sick. I care about you very much.",
        ],
        [
          'No updates needed',
          "You must be tired of explaining how you are, so this isn't a question. It's only to send my love.",
        ],
        [
          'A standing offer',
          'I can keep Wednesdays free for rides, errands or sitting with you. Use as many or as few as you like.',
        ],
        [
          'Talk about it, or not',
          'We can talk about the illness, or we can talk about absolutely anything else. You choose, and you can change your mind halfway through.',
        ],
        [
          'If you share a faith',
          'You are in my prayers every day. May God stay close to you and give you comfort and peace.',
        ],
      ],
    },
    {
      id: 'hospital',
      heading: 'A hospital stay',
      body: "Hospital days are long, and the phone may be their only way out of the room. Several short, light messages through the week are easier to enjoy than one long one. Ask the family before you visit or send anything, since some units limit visitors and don't allow flowers.",
      messages: [
        [
          'Something light to read',
          "Would you like a daily report of very unimportant news from outside? You'd never have to answer it.",
        ],
        [
          "You asked what's allowed",
          "I checked, and short visits are allowed. I'd love to come by tomorrow afternoon. If you aren't up to it, even at the last minute, just say so.",
        ],
        [
          'Awake at night',
          "I know it's hard to sleep in there. If you're awake at some awful hour, text me. I'll answer as soon as I see it.",
        ],
        [
          'The ride home',
          "When they say you can go, I'd be happy to drive you. Short notice is fine.",
        ],
      ],
    },
    {
      id: 'mental-health',
      heading: 'Depression, anxiety or burnout',
      body: `
        A cheerful card can feel wrong here, and "get well soon" suggests a schedule. Thank them for telling you, and don't try to fix it. Offer company that asks little of them, and keep inviting them even when they say no.

        If you think they may be in danger, don't wait for a reply. Call emergency services or a crisis line where they live. In the United States, call or text **988** for the Suicide & Crisis Lifeline, or call **911** in an emergency.`,
      messages: [
        [
          'Thank you for telling me',
          "Thank you for trusting me with this. I care about you very much, and I'm not going anywhere.",
        ],
        [
          'Company that asks little',
          "Could I come sit with you on Sunday? You wouldn't need to talk, clean up or get dressed.",
        ],
        [
          'Taking time off',
          "I'm glad you're taking this time for your health. You don't have to do anything useful with it.",
        ],
        [
          "You don't have to be okay",
          "You never have to tell me you're fine when you aren't. You're not a burden to me, on any kind of day.",
        ],
      ],
    },
    {
      id: 'coworker',
      heading: 'A coworker',
      body: "Be warm and brief, and leave out medical details unless they shared them with you. Tell them their work is covered, since that may be what's worrying them. On a team card, a line or two from each person is enough.",
      messages: [
        [
          'Your work is covered',
          "I'm sorry to hear you're not well. Everything here is covered, so please don't give it a thought.",
        ],
        [
          'From the whole team',
          'All of us send our warmest wishes for your recovery. We miss you and look forward to seeing you when you are ready.',
        ],
        [
          'You took on their task',
          "I've picked up your project and am happy to do it. I'll keep notes for when you're back. No need to reply!",
        ],
        [
          'From a manager',
          "Your health comes first. Please don't check your messages while you're out. When you're ready, we'll plan your return together.",
        ],
      ],
    },
    {
      id: 'child',
      heading: 'A sick child',
      body: "Write to the child, in words they'd use themselves. A joke, a question or a drawing gives them something to do. Then send a separate, practical message to the parents, who are probably exhausted.",
      messages: [
        [
          'A joke for a kid',
          "What do you call a dinosaur who's resting in bed? A dino-snore! Feel better soon.",
        ],
        [
          'Stuck in bed',
          'Staying in bed is so boring! If your bed could fly, where would you go first? Draw it for me when you feel like it.',
        ],
        [
          'Brave at the hospital',
          "I heard you've been really brave at the hospital. It counts even if you were scared, and even if you cried. I'm proud of you!",
        ],
        [
          'To the parents',
          'You must be so worried and so tired. Can I leave dinner at your door tomorrow? One word is enough of an answer.',
        ],
      ],
    },
    {
      id: 'check-in',
      heading: 'When to check in again after the first week',
      body: `
        Messages often stop after the first few days, just when recovery gets slow and lonely. These are good moments to write:

        - **The first few days.** Send something short that needs no answer.
        - **About a week later.** Repeat your offer of help, now that they know what they need.
        - **Two or three weeks in.** Ask whether they'd like company.
        - **Around an appointment or results day.** Say you're thinking of them, and let them bring up the outcome.
        - **The return to work or school.** Being back doesn't always mean being well.

        For a long illness, write every week or two without expecting a reply.`,
      messages: [
        [
          'One week in',
          "It's been a week, so I'm checking in. What's turned out to be the biggest hassle? I have time on Saturday to help with it.",
        ],
        [
          'When others stop asking',
          "I know this isn't over for you just because it's no longer news. You're on my mind as much as ever.",
        ],
        [
          'Before an appointment',
          "Thinking of you ahead of your appointment. I won't ask how it went, but I'll gladly listen if you want to tell me.",
        ],
        [
          'Back at work',
          "It's good to have you back. Ease in slowly, and pass something my way if the day gets too long.",
        ],
      ],
      note: 'Put these dates in your calendar now. Tivalune can hold them, too: save a get well date a week or two out, and it emails you the day before with a message ready to edit and send.',
    },
    {
      id: 'what-not-to-say',
      heading: 'What not to say',
      body: `
        - **"It could be worse."** Comparing illnesses tells them they have no right to feel bad.
        - **"Everything happens for a reason."** It can sound as if they needed or deserved this.
        - **Stories about someone else who had it.** A bad ending is frightening, and a good one adds pressure.
        - **Medical advice or miracle cures.** They have doctors, and the wrong tip can do harm.
        - **"Stay positive."** It makes it harder for them to tell you when they're scared.
        - **Comments on how they look.** Even "You don't look sick" can feel like doubt.
        - **"Let me know if you need anything."** It leaves the asking to them. Offer one specific thing.
        - **Questions about a diagnosis they haven't shared.** They'll tell you what they want you to know.`,
    },
    {
      kind: 'signup',
      heading: 'Save a date to check in',
      subtext:
        "Tivalune emails you the day before a date you save, with a message ready to edit and send. Save a check-in a week or two from now, or their birthday for when they're better.",
      source: 'get_well_messages',
    },
    'faq',
    MoreWords,
    'related',
  ],
  faq: [
    {
      q: 'What do you write in a get well card?',
      a: 'Mention what happened, wish them a good recovery, make one specific offer and say that no reply is needed. For example: "I\'m sorry about your fall and hope you heal well. I can walk the dog on Monday. No need to write back."',
    },
    {
      q: 'Is "get well soon" right for a serious or long illness?',
      a: 'Often it isn\'t, because they may not get well soon, or at all. "I\'m thinking of you" is safer. Listen to how they talk about the illness, and follow their words.',
    },
    {
      q: 'What do I say to a sick coworker?',
      a: 'Keep it short, ask no medical questions and tell them the work is covered. For example: "Sorry you\'re sick. We have things handled here, so rest up."',
    },
    {
      q: 'Is it OK to send a funny get well message?',
      a: "For a close friend with something minor, or for a child, yes. For surgery, a serious illness or mental health, don't joke unless they do first.",
    },
    {
      q: 'How often should I check in?',
      a: 'Once in the first few days, again about a week later, then every week or two. Write around appointments and when they go back to work, too.',
    },
  ],
} satisfies Page;

/**
 * This has to stay a function declaration. The page object above names it in blocks, and that
 * array is built while the module loads, before execution reaches this point. Declarations are
 * hoisted, so the name already holds the function by then; a const arrow function in the same spot
 * would throw a ReferenceError on import. The array receives the function itself, not the result
 * of calling it, so it runs only when something renders that block. It takes no props and reads no
 * module state. Its position in blocks, between 'faq' and 'related', decides where the links
 * appear.
 */
function MoreWords() {
  // The links are written in bracket-and-parenthesis form inside a plain string, so GuideText must
  // turn them into anchors; React alone would show the brackets as text. The three targets are
  // root-relative routes typed by hand, and nothing here checks that they exist, so renaming one
  // of those pages means editing this sentence. Because the value is a quoted JSX attribute, a
  // backslash does not escape anything in it: a double quote in the wording would end the
  // attribute early and has to be written as an entity, or the whole value moved into a braced
  // expression.
  return (
    <GuideText text="For more words for hard weeks, see our [thinking of you messages](/thinking-of-you-messages) and [encouragement messages](/encouragement-messages). For a loss, there are [sympathy and condolence messages](/condolence-messages)." />
  );
}
