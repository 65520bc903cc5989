/*
 * Builds an article of get-well messages from two constants, a listing record and a body that also
 * names related posts. The opening section sets the distinction the rest depends on: whether the
 * person is expected to recover. Sections on short illness, surgery and injury may wish for
 * recovery, those on serious and chronic illness move to comfort and company, and the later ones
 * adapt the tone to family, children and colleagues. A message moved between these groups can
 * therefore become hurtful without any error being reported. The last section pairs things to
 * avoid with something kinder to say.
 */
import type { Article, PostSummary } from '../../post.ts';

/**
 * The excerpt contains both apostrophes and quotation marks, so it is double-quoted and the inner
 * marks around "get well soon" are escaped with backslashes; dropping one would end the string
 * early and break the file. The excerpt and metaDescription both say that the article also covers
 * people who may not recover, which rests on the chronic illness section below, so that section
 * can't be removed without rewriting them. {count} occurs once in each of title, metaDescription
 * and excerpt. readTime is typed in as text, so adding a long section calls for a new value by
 * hand.
 */
export const summary: PostSummary = {
  order: 10,
  title: '{count} Get Well Soon Messages for Illness, Surgery and Recovery',
  metaDescription:
    '{count} get well messages for a short illness, surgery, an injury or a serious diagnosis, and what to say when someone may not get better.',
  excerpt:
    "Say you're sorry they're unwell, that you care, and that they don't have to reply. Here are {count} messages, including some for when \"get well soon\" doesn't fit.",
  category: 'Etiquette',
  publishedAt: '2026-03-08',
  updatedAt: '2026-03-08',
  readTime: '8 min read',
};

/**
 * The related entries are bare post names without a slash or a /blog/ prefix, unlike the links
 * inside section bodies, which are full site paths. As they are plain strings, a renamed post has
 * to be updated here by hand. Eight lists of six and a final one of four make 52 bullets, but the
 * last bullet offers two quoted phrases, so counting quotations there gives five where counting
 * bullets gives four. Messages for chronic illness and hospice care avoid any wish for recovery,
 * as their own advice asks, and additions must do the same. The path in the closing {count:...}
 * token matches its link target; change both together.
 */
export default {
  metaTitle: '{count} Get Well Soon Messages: What to Write | Tivalune',
  related: [
    'thank-you-messages-for-every-occasion',
    'how-to-never-forget-a-birthday-again',
    'is-it-rude-to-forget-a-birthday',
  ],
  sections: [
    {
      heading: "What to write to someone who's sick",
      content: `Keep it short: you heard, you're sorry, and you're thinking of them. If you can help, offer one particular thing so that they only have to say yes or no.

First ask yourself whether they're expected to recover. "Get well soon" suits the flu or a broken wrist. For a lasting or serious illness, wish them comfort and tell them they matter to you.`,
    },
    {
      heading: 'For a short illness',
      content: `A text is fine. It can be read whenever they wake up.

- "Sorry you're feeling so lousy. Get well soon!"
- "Wishing you a good night's sleep and a better tomorrow."
- "Please don't give our plans a thought. They'll keep until you're well."
- "With warm wishes for a quick and complete recovery."
- "Being sick is miserable. Can I leave anything at your door?"
- "Feel better, friend. I miss having you around."`,
    },
    {
      heading: 'Before and after surgery',
      content: `Write the day before, since they may not have their phone that morning. Afterward, let them tell you how it went in their own time.

- **Before:** "I'll be thinking of you tomorrow, from the time you go in until I hear you're out."
- **Before:** "It's all right to be nervous. I'm sending you all my love for the operation."
- **After:** "I'm relieved the surgery is behind you. Take the healing as slowly as you need to."
- **After:** "Wishing you a smooth recovery and a little more strength each day."
- **In the hospital:** "Hospital days can be long. I'd be happy to visit, and I'll understand completely if you'd prefer quiet."
- **Home again:** "Welcome home. I hope it feels good to be in your own bed."`,
    },
    {
      heading: 'After an injury or accident',
      content: `Don't ask how it happened or point out that it could have been worse. They may be more shaken than they look.

- "I was so sorry to hear you got hurt. Heal well."
- "That must have been frightening. I'm thinking of you, and I'm here if you want to talk."
- "It's frustrating when simple things take so much effort. Could I run some errands for you this week?"
- "Please accept my best wishes for a steady recovery from your injury."
- "Sending you a very careful hug."
- "I know the rehab is slow, tiring work. I'm rooting for you at every appointment."`,
    },
    {
      heading: 'For a serious diagnosis or long treatment',
      content: `Follow their lead on words. Some people like to be called a fighter, and others feel it makes the outcome their responsibility. Keep writing after the first few weeks, when other people's messages thin out.

- "I heard your news, and I'm so sorry. I care about you very much."
- "You don't have to be brave or cheerful with me. However you feel is fine."
- "Thinking of you as treatment begins. There's no need to answer this."
- "We can talk about it as much as you want, or we can talk about anything else. I'd just like to keep you company, in whatever way is easiest for you."
- "Waiting for results is hard. You're on my mind today."
- "You and your family are in our thoughts through every stage of your treatment."`,
    },
    {
      heading: 'For a chronic illness, or when they may not get better',
      content: `Leave out any mention of recovery. To someone near the end of life, say what they mean to you, and send it now.

- **A flare-up:** "I'm sorry it's bad again. I hope some relief comes soon."
- **A chronic illness:** "I'll keep inviting you, and you can always say no, even at the last minute."
- **Depression or anxiety:** "I'm sorry things are so heavy right now. You're no burden to me. Would a call or a visit help?"
- **In hospice care:** "I love you. Knowing you has made my life so much better."
- **In hospice care:** "Wishing you comfort, rest and the people you love close by."
- **To a caregiver:** "You're carrying a lot, too. How are you doing?"`,
    },
    {
      heading: 'For family and close friends',
      content: `You can be more tender here. Offer only the help you're sure you can give.

- "I hate that you're hurting. I love you so much."
- "Mom, you've nursed me through plenty. Please let me look after you now."
- "Dad, nothing needs doing that can't wait. We just want you well."
- "Sweetheart, you aren't any trouble. Wake me up if you need anything at all."
- "It's hard to be so far away while you're sick. I think about you all through the day and wish I could be sitting there with you."
- **If they'd welcome prayer:** "I'm praying that God gives you strength and peace, and wisdom to everyone caring for you."`,
    },
    {
      heading: 'For a child',
      content: `Use simple words, and don't promise that it won't hurt or that they'll be home by a certain day. A drawing or some stickers gives them something to look at.

- "I'm sorry you feel yucky. Here's a great big hug from me!"
- "Get well soon, buddy. Lots of people love you."
- "It's okay to feel scared, and it's okay to cry. You can always tell a grown-up how you feel."
- **From the class:** "We all miss you at school and think about you every day."
- **For a teenager:** "It's really unfair that you're missing things. Text me whenever you're bored."
- **For their parents:** "It's so hard to see your child sick. I'm thinking of your whole family."`,
    },
    {
      heading: 'For a coworker, boss or client',
      content: `Don't name the condition on a group card, and don't ask when they'll be back. Even saying that the team can't manage without them can feel like pressure.

- "Get well soon, from all of us on the team."
- "Work can wait. Please take good care of yourself."
- "I was sorry to learn that you are unwell, and I send my sincere wishes for your recovery."
- **From a manager:** "Please take the time you need to recover. We'll manage until then."
- **To your boss:** "We're all thinking of you and hoping you get some real rest."
- **Back at work:** "It's good to see you again. Ease in, and tell me if I can take something off your list."`,
    },
    {
      heading: 'What not to say, and what to try',
      content: `Skip remedies, stories about someone else who had the same thing, and any sentence that starts with "at least." These are kinder than the lines that come to mind first:

- **In place of predicting they'll be fine:** "Whatever the news turns out to be, you'll have me."
- **In place of a general offer:** "I'd like to bring you groceries. Is there a day that works?"
- **In place of asking for updates:** "Share as much or as little as you like. I only wanted to send my love."
- **In place of saying nothing:** "I don't have the right words" or simply "I'm thinking of you"

If you need something different, there are [{count:/get-well-messages} more get well messages](/get-well-messages).`,
    },
  ],
} satisfies Article;
