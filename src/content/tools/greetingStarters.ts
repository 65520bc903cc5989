/** The greeting generator's occasions, in display order. */
export const GENERATOR_OCCASIONS = [
  { id: 'birthday', label: 'Birthday', emoji: '🎂', dateOffer: 'birthday' },
  { id: 'work-anniversary', label: 'Work anniversary', emoji: '💼', dateOffer: 'birthday' },
  { id: 'anniversary', label: 'Anniversary', emoji: '💕', dateOffer: 'anniversary' },
  { id: 'graduation', label: 'Graduation', emoji: '🎓', dateOffer: 'birthday' },
  { id: 'wedding', label: 'Wedding', emoji: '💒', dateOffer: 'anniversary' },
  { id: 'thank-you', label: 'Thank you', emoji: '🙏', dateOffer: 'birthday' },
  { id: 'get-well', label: 'Get well', emoji: '💐', dateOffer: null },
  { id: 'congratulations', label: 'Congratulations', emoji: '🎉', dateOffer: 'birthday' },
  { id: 'new-baby', label: 'New baby', emoji: '👶', dateOffer: 'birthday' },
  { id: 'sympathy', label: 'Sympathy', emoji: '🕊️', dateOffer: null },
  { id: 'christmas', label: 'Christmas', emoji: '🎄', dateOffer: 'birthday' },
  { id: 'valentines', label: "Valentine's Day", emoji: '💘', dateOffer: 'birthday' },
  { id: 'retirement', label: 'Retirement', emoji: '🏖️', dateOffer: 'birthday' },
] as const;

/**
 * The `as const` on the list keeps each id as a literal, so this is a union of 13 exact object
 * shapes and not one loose shape with string fields. Its `id` member keys the starters record,
 * which makes the compiler demand a list for each occasion and refuse a key that matches none:
 * adding an occasion without its messages fails to compile. In the same way `dateOffer` narrows to
 * 'birthday', 'anniversary' or null. Null is a real case, held by get-well and sympathy, so code
 * that reads the field has to handle having no date to offer.
 */
export type GeneratorOccasion = (typeof GENERATOR_OCCASIONS)[number];

/**
 * Positions matter here as much as ids. Heartfelt is 0, funny 1, professional 2, casual 3 and
 * poetic 4, and each starter list is written in that order. The work anniversary list holds two
 * rounds of five, so its funny messages sit at 1 and 6, five apart. Inserting, removing or moving
 * a tone shifts the match for every list, and the compiler won't notice, because list lengths are
 * not part of the types. Add messages in whole rounds to keep the pattern. The `{name}` in them is
 * literal text in ordinary quotes, to be replaced when a message is used.
 */
export const GENERATOR_TONES = [
  { id: 'heartfelt', label: 'Heartfelt' },
  { id: 'funny', label: 'Funny' },
  { id: 'professional', label: 'Professional' },
  { id: 'casual', label: 'Casual' },
  { id: 'poetic', label: 'Poetic' },
];

/** A tone picks where in a list to begin, so each list follows the order of the tones. */
export const GENERATOR_STARTERS: Record<GeneratorOccasion['id'], readonly string[]> = {
  birthday: [
    "Happy Birthday, {name}! 🎂 Another year of being absolutely wonderful. The world is brighter because you're in it. Here's to a year filled with laughter, love, and everything your heart desires. You deserve all the happiness, now and always!",
    "{name}, I've checked the rules, and you're allowed to win every argument until midnight. 🎈 Use this power wisely. Happy birthday!",
    'Dear {name}, warmest wishes on your birthday. 🎉 May the coming year bring you good health, rewarding work and time for the things you enjoy most.',
    'Hey {name}, happy birthday! 🥳 I hope the day brings your favorite people and at least one thing that makes you laugh until it hurts.',
    '✨ {name}, may the morning find you smiling and the evening find you glad, and may the year that starts today be the best you ever had. Happy birthday.',
  ],
  'work-anniversary': [
    'Happy work anniversary, {name}! 💼 You make this a kinder place to spend the day. Thank you for the care you put into the work and the people around you.',
    'Happy work anniversary, {name}! 🎉 Another year down, and you still know where the good snacks are hidden. Thanks for making the workdays more fun.',
    'Dear {name}, congratulations on your work anniversary. 🌟 Your dedication and good judgment are greatly valued. Best wishes for the year ahead.',
    "Hey {name}, that's another year in the books! 🙌 Working with you is easy in all the best ways. Happy work anniversary!",
    '🌳 {name}, good work grows the way a tree does, a ring at a time. Today you add another, with plenty of us grateful for the shade. Happy work anniversary.',
    "{name}, it's hard to picture this place without you, and I'd rather not try. 💛 Happy work anniversary, and thank you for everything.",
    "Congratulations, {name}, on one more year of meetings that could have been emails! 📧 In your honor, I've made this one a message.",
    'Dear {name}, thank you for another year of excellent work. 👏 It is a privilege to have a colleague so many people can rely on. Happy work anniversary.',
    'Happy workiversary, {name}! 🎊 Take a minute today to look back at everything you got done this year. Pretty good, right?',
    '🧭 {name}, a year is made of ordinary days, and you gave each one your best. May the road ahead be worthy of the way you walk it. Happy work anniversary.',
  ],
  anniversary: [
    "Happy anniversary, {name}! 💕 Choosing each other day after day is a beautiful thing to have done with the years. Here's to many more of them.",
    'Happy anniversary, {name}! 💍 Another full year of "What do you want to do?" and "I don\'t know, what do you want to do?" True love can survive anything.',
    'Dear {name}, warm congratulations on your anniversary. 🌷 Wishing you a joyful celebration and continued happiness in the years to come.',
    'Hey {name}, happy anniversary! 🎉 Put the to-do list away for the evening and celebrate. A day like this one only comes around once a year.',
    '🌙 {name}, some loves blaze for a season, and some keep a light in the window all year long. May this one go on shining. Happy anniversary.',
  ],
  graduation: [
    "Congratulations, {name}! 🎓 Page by page and test by test, you built this day yourself. I couldn't be prouder of you.",
    "{name}, you're officially educated! 📜 From now on I'll be sending all my hard questions to you. Congratulations, and sorry in advance.",
    'Dear {name}, congratulations on your graduation. 🎓 This achievement reflects years of commitment. I wish you every success in the next stage of your career.',
    "You did it, {name}! 🙌 No more exams, no more deadlines at midnight. Sleep in, celebrate, and worry about what's next some other week.",
    '🌅 {name}, one door swings shut behind you and the whole horizon opens wide. Go gladly, go bravely, and take all you have learned along.',
  ],
  wedding: [
    'Congratulations, {name}! 💒 It makes me so happy to see you this loved. May your marriage be the place where you both feel most at home.',
    "Congratulations, {name}! 💍 You've found the one person you want to share a closet with forever. May you always get the bigger half.",
    'Dear {name}, sincere congratulations on your wedding. 💐 Please accept my very best wishes to you both for a long and happy marriage.',
    "{name}, you're married! 🎉 How great is that? Enjoy every minute of the celebration and all the regular Tuesdays together after it.",
    '🕊️ {name}, today two stories turn into one. May it be long, may it be tender, and may you both keep wanting to know what happens next.',
  ],
  'thank-you': [
    "Thank you, {name}. 🙏 You didn't have to do what you did, which is exactly why it means so much. I'm lucky to have you in my corner.",
    "{name}, I owe you one! 🧾 Possibly several. I've stopped counting because the total was getting embarrassing. Thank you so much.",
    'Dear {name}, thank you for your generous help. 🤝 I appreciate the time and thought you gave, and I would be glad to return the favor.',
    'Thanks a million, {name}! 😊 That was really good of you, and it made my day a whole lot better. Just wanted you to know.',
    '🌼 {name}, kindness is a seed that keeps flowering long after the one who planted it has walked on. Yours is blooming here. Thank you.',
  ],
  'get-well': [
    "Thinking of you, {name}. 💐 I'm sorry you're going through this. You don't have to be cheerful for my sake, and I'm here if you want company.",
    "{name}, you've been promoted to Head of Lying Down. 🛌 It's a temporary position, so please take it seriously. Feel better soon!",
    'Dear {name}, best wishes for a smooth and complete recovery. 🌿 Please take all the time you need. Your health comes before everything else.',
    'Hey {name}, sorry to hear you feel lousy. 💛 Take it easy, and say the word if you need an errand run or just a distraction.',
    '🌤️ {name}, may rest come softly and strength return like daylight in spring, a little more of it with every morning. Get well soon.',
  ],
  congratulations: [
    "Congratulations, {name}! 🎉 Good news is even better when it happens to someone who deserves it this much. I'm thrilled for you.",
    "Congratulations, {name}! 🏆 I've started telling people that I know you. Please act like we're close if anyone calls to check.",
    'Dear {name}, congratulations on this excellent news. 👏 It is a fine accomplishment, and I look forward to seeing where it takes you.',
    "Way to go, {name}! 🙌 That's huge. Before you move on to the next thing, give yourself at least one whole day to enjoy it.",
    '⭐ {name}, what was once a far-off light is now the ground beneath your feet. Stand there a while and take in the view. Congratulations.',
  ],
  'new-baby': [
    'Congratulations, {name}! 👶 Your baby has no idea yet how much love is waiting. Wishing your whole family a gentle, happy start together.',
    'Congratulations, {name}! 🍼 You are about to be amazed by a yawn, proud of a burp and ready to show the pictures to total strangers.',
    'Dear {name}, congratulations on the arrival of your baby. 🧸 Wishing you and your family good health and much happiness in this special time.',
    "{name}, the baby's here! 🎈 Best news ever. No need to answer this. Nap when you can, and send a picture whenever you have a free hand.",
    '🌟 {name}, ten small fingers, one new name, and nothing will ever be the same. May wonder fill your days and sleep find your nights.',
  ],
  sympathy: [
    "Dear {name}, I'm so very sorry. 🕊️ Nothing I write can ease a loss like this, but I care about you, and you don't have to carry it alone.",
    "{name}, there's no right way to get through this and no schedule to keep. 🤍 Whenever you want to talk or share a memory, I'd like to listen.",
    'Dear {name}, please accept my sincere condolences. 🕯️ My thoughts are with you and with everyone who shares your loss at this difficult time.',
    "{name}, I heard, and I'm so sorry. 💙 You've been on my mind all day. Please don't feel you need to reply. I only wanted you to know.",
    '🌿 {name}, love does not leave when a life ends. May it stay close to you in the quiet hours and, in time, bring more comfort than pain.',
  ],
  christmas: [
    "Merry Christmas, {name}! 🎄 When I count the good things in my year, you're high on the list. Wishing you a warm and peaceful holiday.",
    "Merry Christmas, {name}! 🎅 I put in a good word for you with Santa. He had some follow-up questions, but I think we're in the clear.",
    'Dear {name}, wishing you a merry Christmas and a restful holiday season. ❄️ Thank you for a good year, and all the best for the next one.',
    'Hey {name}, merry Christmas! 🎁 Have a cozy one, with comfy clothes, your favorite people and nowhere you need to be.',
    '✨ {name}, may the longest nights be full of light, the coldest days be warm, and peace sit down beside you this Christmas and stay on.',
  ],
  valentines: [
    "Happy Valentine's Day, {name}! 💘 Life is sweeter with you in it. I don't say that often enough, so I'm glad there's a day that makes me.",
    "{name}, I like you more than I like my phone. 📱 Yes, I'm writing this on it, but the point stands. Happy Valentine's Day!",
    "Dear {name}, happy Valentine's Day. 🌷 Wishing you a pleasant day, good company and a reminder of how much you are appreciated.",
    "Hey {name}, happy Valentine's Day! ❤️ No big speech from me. You're one of my favorite people, and today seemed like the day to say it.",
    "🌹 {name}, if every thought of you were a petal, February would be knee-deep in roses. Happy Valentine's Day, with all my heart.",
  ],
  retirement: [
    "Congratulations on your retirement, {name}! 🏖️ You've given so much to so many people. May the years ahead give just as generously to you.",
    "{name}, welcome to the seven-day weekend! ⏰ Please break the news to your alarm clock gently. It's been very loyal. Happy retirement!",
    'Dear {name}, congratulations on a distinguished career. 🌟 Thank you for your years of dedication, and best wishes for a fulfilling retirement.',
    "Happy retirement, {name}! 😎 Go do all the things you never had time for, or do nothing at all. You're the boss of the calendar now.",
    '🌅 {name}, the long day of work is done, and the golden hours are yours. May they be slow, bright and spent just as you please.',
  ],
};
