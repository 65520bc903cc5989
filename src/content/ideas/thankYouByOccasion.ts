/*
 * Stores the thank-you messages in a table looked up by occasion and then by tone. Both key types
 * are derived from the option lists that offer the choices, so the compiler reports a choice
 * without messages as well as messages without a choice. A lookup such as
 * THANK_YOU_MESSAGES.wedding.casual yields a list of alternatives to step through. The import is
 * for types only and disappears from the running code, so loading the messages doesn't load the
 * page's content through it.
 */
import type { THANK_YOU_OCCASIONS, THANK_YOU_TONES } from './thank-you-messages.ts';

/**
 * Indexing the tuple type with number gives the union of its entries, and 'id' narrows that to the
 * union of the twelve ids, from 'gift' to 'general'. This depends on the const assertion on
 * THANK_YOU_OCCASIONS. Without it the type would widen to string, and the table below would accept
 * a misspelled occasion or leave one out without an error.
 */
export type ThankYouOccasion = (typeof THANK_YOU_OCCASIONS)[number]['id'];
/**
 * Built the same way, giving the four ids from 'heartfelt' to 'funny'. The labels play no part, so
 * "Heartfelt" with a capital is not a valid key.
 */
export type ThankYouTone = (typeof THANK_YOU_TONES)[number]['id'];

/**
 * The nested Records require all 12 × 4 = 48 lists, but string[] says nothing about their size.
 * The tests add that: two or three messages a list, 95 to 230 UTF-16 units each, with no text
 * repeated anywhere in the table. An emoji takes several units, 🍽️ for instance three. Eight of
 * the funny lists have two messages and the other lists have three, so code that steps through
 * must wrap at the list's own length: index 2 exists in gift.casual but is undefined in
 * gift.funny. The hyphen in 'baby-shower' calls for quotes and bracket access.
 */
export const THANK_YOU_MESSAGES: Record<ThankYouOccasion, Record<ThankYouTone, string[]>> = {
  gift: {
    heartfelt: [
      'Thank you for such a thoughtful gift. I can tell you chose it with me in mind, and that means as much to me as the present itself.',
      "I was so touched when I opened your gift. It's a wonderful feeling to be known that well. Thank you, truly.",
      "Your generosity caught me by surprise. I'll think of you whenever I remember opening it, and I'm grateful to have you in my life.",
    ],
    professional: [
      'Thank you for your generous gift. It was most considerate of you to think of me, and I sincerely appreciate the gesture.',
      'I received your gift and wanted to thank you right away. It is a pleasure to work with someone so thoughtful.',
      'Please accept my thanks for the gift you sent. I value our working relationship and was delighted to be remembered in this way.',
    ],
    casual: [
      "Just opened your gift and I love it! You really didn't have to, but I'm very happy that you did. Thank you! 🎁",
      "Thanks so much for the present! It's exactly my kind of thing, and it put me in a good mood for the rest of the day. 😊",
      'How do you always know what to get? Thanks a ton for this one. You made me feel pretty special today. 💛',
    ],
    funny: [
      'Thank you for the gift! I had my polite "I love it" face all warmed up, and then I didn\'t even need it. 😄',
      "I said you shouldn't have. I'd like to withdraw that statement, because you absolutely should have. Thank you! 🎁",
    ],
  },
  birthday: {
    heartfelt: [
      "Thank you for making my birthday feel so special. Of everything that day brought, knowing that you care is what I'll keep.",
      "Your birthday wishes went straight to my heart. I'm starting this new year of my life feeling very loved, and I thank you for that.",
      "A birthday makes me think about who I'm lucky to have around, and you came to mind right away. Thank you for celebrating me.",
    ],
    professional: [
      'Thank you for your kind birthday wishes. I appreciate your taking a moment out of a busy day to send them.',
      'It was very thoughtful of you to remember my birthday. Gestures like yours make this a pleasant place to work, and I thank you.',
      'Many thanks for your good wishes on my birthday. They were warmly received, and I wish you an excellent year as well.',
    ],
    casual: [
      'Thanks for the birthday love! Your message popped up and I grinned at my phone for a good long while. 🥳',
      'You remembered! Thanks so much for thinking of me on my birthday. It was a better day with you in it. 🎈',
      "Big thanks for the birthday wishes. Hearing from you was one of the highlights, so let's catch up soon! 😊",
    ],
    funny: [
      "Thank you for the birthday wishes! I've now had a full day of attention and I'm finding it hard to return to normal life. 👑",
      "Thanks for congratulating me on being born. Someone else did all the work, but I'm happy to take the credit. 😄",
    ],
  },
  wedding: {
    heartfelt: [
      "Thank you for being part of our wedding. Starting our marriage with your love behind us is something we'll always treasure.",
      "We're so grateful for your gift and for the care that came with it. It has a place in our home, just as you have one in our lives.",
      "When we look back on our wedding day, it's the people we remember most. Thank you from both of us for being one of them.",
    ],
    professional: [
      'We sincerely thank you for your generous wedding gift. Your good wishes mean a great deal to us as we begin our married life.',
      'Thank you for honoring us with your presence at our wedding. We were delighted that you could share the occasion with us.',
      'Please accept our warm thanks for remembering us on our wedding day. We are both most appreciative of your kindness.',
    ],
    casual: [
      'We did it, and we loved having you there! Thanks so much for celebrating with us and for being so generous. 💍',
      "Thanks a million for the wedding gift! We both love it, and we can't wait to see you now that things have calmed down. 💛",
      "The day flew by, and we didn't get nearly enough time with you. Thank you for coming and making it so much fun! 🎉",
    ],
    funny: [
      'Thank you for the wedding gift! We both love it, which makes it the first unanimous decision of our marriage. 😄',
      'Thanks for coming to our wedding. As a witness, you may be called on later to confirm exactly what we promised each other. 💍',
    ],
  },
  'baby-shower': {
    heartfelt: [
      'Thank you for showering our baby with so much love. It comforts us to know that our child will have you in their life.',
      "Your gift made it all feel wonderfully real. We're so thankful to have you beside us as we get ready to meet our little one.",
      "We left the shower feeling cared for and a lot more ready. Thank you for your generosity toward someone you haven't even met yet.",
    ],
    professional: [
      'Thank you for your thoughtful baby gift. We greatly appreciate your kindness as we prepare for the new arrival.',
      'We are grateful that you took the time to attend our baby shower. Your good wishes for our family mean a great deal to us.',
      'Please accept our sincere thanks for your generous shower gift. It will be put to good use in the months ahead.',
    ],
    casual: [
      "Thanks so much for the baby gift! We keep picking it up and smiling at it. We can't wait for you two to meet. 👶",
      'We had the best time at the shower, and we loved having you there. Thanks for spoiling this kid already! 🍼',
      'One more thing checked off our very long list, thanks to you! We really appreciate it, and the baby will too. 💛',
    ],
    funny: [
      'Thank you for the gift! The baby would have written personally but is currently in a very cramped office with no pen. 👶',
      "Thanks to you, our baby now owns nicer things than we do. We're writing this while we can still finish a sentence. 😴",
    ],
  },
  hospitality: {
    heartfelt: [
      'Thank you for opening your home to me. From the moment I arrived I felt that I belonged there, and it was hard to leave.',
      'You thought of so many little things to make me comfortable, and I noticed them all. Thank you for taking such good care of me.',
      'I came home rested and happy after my time with you. Thank you for making room for me in your house and in your days.',
    ],
    professional: [
      'Thank you for your gracious hospitality during my visit. I appreciate the time and care you put into the arrangements.',
      'I am grateful for the warm welcome you extended to me. I hope to have the opportunity to return your hospitality.',
      'Thank you for hosting me. Your attention to every detail made the visit both comfortable and productive.',
    ],
    casual: [
      'Thanks for letting me stay! I had such a good time, and it was great to hang out without watching the clock. 🏠',
      'Made it home and I miss your place already. Thanks for being such an easy, fun host. My turn next time! 😊',
      'Thanks for having me over and making me feel right at home. That visit was just the break I needed. 💛',
    ],
    funny: [
      'Five stars. Excellent location, charming staff, and no one has sent me a bill so far. Thank you for having me! ⭐',
      'Thank you for telling me to make myself at home, and for staying so calm when I took you at your word. 🛋️',
      'Thanks for hosting me! I should warn you that treating guests this well is exactly how you get them back. 🧳',
    ],
  },
  help: {
    heartfelt: [
      "Thank you for helping me when I needed it. You never made me feel like a burden, and I won't forget that.",
      "I was carrying more than I could manage, and you took some of the weight. I'm more grateful than I know how to say.",
      'You had plenty of your own to do, and you made time for me anyway. Thank you. Whenever you need a hand, please ask me first.',
    ],
    professional: [
      'Thank you for your assistance. Your time and expertise made a real difference to the outcome, and I appreciate both.',
      'I appreciate how readily you stepped in to help. Please let me know whenever I can return the favor.',
      'Thank you for your support with this matter. It would have taken considerably longer without your guidance.',
    ],
    casual: [
      "You're a lifesaver! Thanks for jumping in and helping me out. I owe you one, so don't be shy about collecting. 🙌",
      'Thanks a bunch for the hand. It went so much faster with you, and it was a whole lot more fun, too. 😊',
      "Just wanted to say thanks again for the favor. It's a big relief to have that off my mind at last! 💛",
    ],
    funny: [
      'Thank you for your help! I could have done it without you, but it would have taken a year and it would have been wrong. 😅',
      "Thanks for rescuing me. When I tell this story I'll be playing a much bigger part in it, but we both know the truth. 🦸",
    ],
  },
  interview: {
    heartfelt: [
      'Thank you for such a welcoming conversation. Hearing you talk about your work made me want to be part of it even more.',
      "I appreciated how carefully you listened during my interview. Whatever you decide, I'm grateful for the time you gave me.",
      "Thank you for putting me at ease and answering my questions so openly. I left feeling that this is a team I'd be proud to join.",
    ],
    professional: [
      'Thank you for meeting with me to discuss the position. Our conversation confirmed my interest, and I look forward to hearing about the next steps.',
      'I appreciate the opportunity to interview with you. I believe my experience suits the role well, and I would be glad to provide any further information.',
      'Thank you for your time and for the clear picture you gave me of the role. I would welcome the chance to contribute to your team.',
    ],
    casual: [
      "Thanks for the great chat! I enjoyed hearing what the team is working on, and I'm excited about the role. 😊",
      'It was really nice to meet you. Thanks for walking me through the job, and let me know if you need anything else from me.',
      'Just a quick thanks for making time to talk. I came away even more interested, and I hope we get to speak again soon! 🙂',
    ],
    funny: [
      "Thank you for the interview! I thought of even better answers on the way home, and I'd love a second round to use them. 🙂",
      'Thanks for meeting with me. You can add "follows up promptly" to my list of strengths, with this note as evidence. ✅',
      "Thank you for a conversation so enjoyable that I briefly forgot it was an interview. For the record, I'd love the job. 😊",
    ],
  },
  teacher: {
    heartfelt: [
      'Thank you for believing I could do it before I believed it myself. What you taught me reaches far beyond the classroom.',
      "You made it safe to ask questions and to get things wrong. I learned so much because of that, and I'll always be grateful.",
      'I know a lot of your work happens when no one is watching. Please know that it mattered to me. Thank you for being my teacher.',
    ],
    professional: [
      'Thank you for your dedication this year. Your clear instruction and thoughtful feedback are very much appreciated.',
      'I would like to express my appreciation for the care you bring to your teaching. Your students are fortunate to have you.',
      'Thank you for the high standards you set and the support you give your students in meeting them. It has made a lasting difference.',
    ],
    casual: [
      'Thanks for a great year! Your class was one I actually looked forward to, and I learned a ton in it. 📚',
      "Thank you for explaining things as many times as it took. It finally clicked, and that's all thanks to you! 💡",
      "Just wanted to say you're an awesome teacher. Thanks for everything, and enjoy some well-earned time off! 🍎",
    ],
    funny: [
      "Thank you for being a wonderful teacher. I have checked this note three times, because I know you'll be proofreading it. ✏️",
      'You said there were no silly questions, and I did my best to test that theory. Thank you for your patience! 😄',
      "After careful review, I'm giving you an A+. You showed your work, and your attendance was excellent. Thank you! 🍎",
    ],
  },
  donation: {
    heartfelt: [
      'Your gift touched all of us. Thank you for caring about this work and for trusting us to carry it out on your behalf.',
      "There are many good causes, and you chose ours. We're deeply grateful, and we'll work hard to be worthy of your generosity.",
      'Everything we do begins with someone like you deciding to help. From our whole team, thank you for standing with us.',
    ],
    professional: [
      'On behalf of our organization, thank you for your generous donation. Your support enables us to continue our work.',
      'We gratefully acknowledge your contribution. We value your confidence in our mission and will use your gift with care.',
      'Thank you for your financial support. Donors like you make our programs possible, and we sincerely appreciate your commitment.',
    ],
    casual: [
      'Your donation just came in, and it made our day! Thanks so much for pitching in. We love having you with us. 💝',
      "A big thank you from all of us! Every gift helps us get a little more done, and we can't wait to put yours to work. 🙌",
      "Thanks for chipping in! It feels great to know you're rooting for us, and we really appreciate the boost. 😊",
    ],
    funny: [
      'Thank you for your donation! Our budget spreadsheet is not known for showing emotion, but we think we saw it smile. 📊',
      "We wanted to thank you with a statue, then remembered that's not what you gave us the money for. Please accept this note! 🗿",
      'Thank you for giving! You now have our official permission to feel pleased with yourself for the rest of the week. 😄',
    ],
  },
  sympathy: {
    heartfelt: [
      'Thank you for being there during such a painful time. I may not have said much, but I felt your care and it helped.',
      'Your kindness has been a comfort on some very hard days. Thank you for remembering with me and for checking on me since.',
      "I haven't had the words to answer everyone, but I want you to know how much your support has meant. Thank you for staying close.",
    ],
    professional: [
      'Thank you for your kind expression of sympathy. Your thoughtfulness at this difficult time is deeply appreciated.',
      'I am grateful for the understanding and support you have shown me in recent weeks. It has eased a very difficult period.',
      'On behalf of my family, thank you for your condolences. It has been a comfort to know that we are in your thoughts.',
    ],
    casual: [
      "Thanks for checking in on me. I'm taking things a day at a time, and it really helps to hear from you. 💛",
      "I've been slow to reply, but I read every message. Thanks for thinking of me and for being so patient. 🤍",
      "Thank you for just being around lately. You didn't have to say anything special. Having you there was enough.",
    ],
    funny: [
      "Thank you for putting up with me and the remarkable number of tissues I've gone through. I'm very lucky to have you. 💛",
      "Thanks for not believing me when I said I was fine. It wasn't my best acting, and I'm grateful you saw through it. 🤍",
    ],
  },
  dinner: {
    heartfelt: [
      'Thank you for a beautiful evening. I know how much work goes into having people over, and I felt the care in all of it.',
      'It did me good to sit at your table and talk. Thank you for feeding me so well and making me feel so welcome.',
      "You have a gift for bringing people together. I went home happy, and I'm thankful you thought to include me.",
    ],
    professional: [
      'Thank you for a most enjoyable dinner. I appreciated the invitation and the opportunity to talk at greater length.',
      'It was a pleasure to be your guest. Thank you for an excellent meal and a thoughtfully arranged evening.',
      'Thank you for including me in your gathering. I enjoyed the company very much and hope to return the invitation.',
    ],
    casual: [
      'That was so much fun! Thanks for having me. The food was delicious and the company was even better. 🍽️',
      "Thanks for a great night! I'm still thinking about that meal. Let's do it again soon, and I'll host. 😋",
      'You sure know how to throw a get-together. Thanks for the invite! I had a blast from start to finish. 🎉',
    ],
    funny: [
      'Thank you for dinner! I took seconds purely out of politeness. The third helping was for personal reasons. 😋',
      'Thanks for a wonderful meal. My own cooking has been a terrible disappointment to me ever since, but it was worth it. 🍽️',
    ],
  },
  general: {
    heartfelt: [
      "Thank you for being so good to me. I don't say it as often as I think it, but I'm grateful for you all the time.",
      'What you did may have seemed small to you. To me it meant a great deal, and I wanted to make sure you knew. Thank you.',
      "Some people make life gentler for everyone around them, and you're one of those people. Thank you with all my heart.",
    ],
    professional: [
      'Thank you for your time and consideration. I sincerely appreciate the effort you have made on my behalf.',
      'I would like to express my gratitude for your continued support. It is always a pleasure to work with you.',
      'Please accept my sincere thanks for all that you have done. Your thoughtfulness has not gone unnoticed.',
    ],
    casual: [
      'Hey, thanks so much! That was really nice of you, and it turned an ordinary day into a good one for me. 😊',
      "Just a quick note to say you're the best. Thanks for everything you do. I appreciate it more than you know! 🙌",
      "Thanks a million! I didn't want the day to go by without telling you how much I appreciate you. 💛",
    ],
    funny: [
      'I looked up other words for "thanks" and they all made me sound like a duke. So I remain much obliged, and also, thanks! 🎩',
      "Thank you! I had a whole speech prepared, but I've decided to show my gratitude by not making you listen to it. 🎤",
    ],
  },
};
