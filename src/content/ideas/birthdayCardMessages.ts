/** By relationship and tone. */
export const BIRTHDAY_CARD_MESSAGES = {
  partner: {
    heartfelt: [
      "Happy birthday, my love. Of all the things I'm thankful for, the biggest is that I get to go through ordinary days with you. ❤️",
      'You know me better than anyone does, and you love me anyway. Today I want you to feel even a part of what you give me all year. Happy birthday. 💕',
      "Happy birthday to the person I'd choose again without a second's thought. ❤️ I love who you are, and I love the life we're making.",
    ],
    funny: [
      "Happy birthday! For the next 24 hours you're right about everything. Use it wisely, because normal service resumes at midnight. 😘",
      "I wanted to get you something as wonderful as you are, but the store said I'd have to lower my expectations. Happy birthday, love! 🎁",
      'Happy birthday to someone with looks, brains and, judging by your choice of partner, outstanding taste. 😎',
    ],
    professional: [
      'Wishing you a very happy birthday. I admire you greatly, and I am proud to share my life with you. 🌹',
      'On your birthday, please accept my love and my thanks for all that you bring to our life together. ❤️',
      'With love and respect on your birthday. 🥂 May the coming year reward everything you have worked for.',
    ],
    short: [
      "Happy birthday, my love. You're my favorite. ❤️",
      'All my love, today and always. Happy birthday! 💕',
      "It's your day! 🎂 I'm so happy I get to spend it loving you.",
    ],
    poetic: [
      'The earth has carried you once more around the sun, and I was lucky enough to ride beside you. Happy birthday, my love, my morning light. 🌅',
      'If my life is a house, you are the lamp in the window. 🕯️ Happy birthday to the one I will always be walking home to.',
      'I love you the way a river loves the sea, without needing directions. May this birthday open gently into your most beautiful year. 🌊',
    ],
    inspirational: [
      "Happy birthday, love. Whatever you've been wanting to try, make this the year. I believe in you, and I'll be right beside you. ✨",
      "I've seen up close what you can do when you set your heart on something. 💪 Happy birthday. Aim as high as you like.",
      'You make me braver just by being who you are. I hope this year gives that courage back to you many times over. Happy birthday! 🌟',
    ],
  },
  parent: {
    heartfelt: [
      'Happy birthday, Mom/Dad. The older I get, the more I understand how much you did for me. Thank you for all of it. I love you. ❤️',
      "So much of what I like about myself, I learned from you. I hope your birthday shows you how deeply you're loved. 💛",
      "You've spent years making sure everyone else was okay. 💐 Today, please let us look after you. Happy birthday, with all my love.",
    ],
    funny: [
      "Happy birthday, Mom/Dad! I've started saying all the things you used to say, so congratulations. You win. 😄",
      'Happy birthday from your greatest achievement. No need to thank me. Raising me was surely its own reward. 🏆',
      "For your birthday, I'm prepared to admit that you were right. 🎁 I won't say about what, so feel free to apply it anywhere.",
    ],
    professional: [
      'Wishing you a very happy birthday, with gratitude for your guidance and your constant support. 💐',
      'On your birthday, I send my love and deepest respect. May the year bring you good health and contentment. 🌿',
      'Warmest birthday wishes to you. 🎂 It is an honor to be your child and to follow your example.',
    ],
    short: [
      'Happy birthday! Thank you for everything. I love you. ❤️',
      'So lucky to be yours. Have a wonderful birthday! 🎂',
      'Happy birthday! 🎈 Big hugs from your kid.',
    ],
    poetic: [
      'You were the first voice I knew and the first hand I held. All these years later, I still steer by you. Happy birthday, with love. ⭐',
      'A tree never sees its own shade, but I grew up in yours. 🌳 May your birthday be as gentle and generous as you have been.',
      'Your love runs through my days like thread through a quilt, mostly hidden and holding everything together. Happy birthday. 🧵',
    ],
    inspirational: [
      "You always told me to go after what I wanted. Now it's my turn to say it to you. Happy birthday, and make this year your own! 🌟",
      "Happy birthday to the person who showed me how to keep going. ☀️ There's so much ahead for you to enjoy, and you've earned it all.",
      "Watching you has taught me that a person never has to stop learning. I can't wait to see what you take on next. Happy birthday! 🌱",
    ],
  },
  friend: {
    heartfelt: [
      'Happy birthday, my friend. I can be completely myself with you, and I know how rare that is. Thank you for being in my life. 💛',
      "You've celebrated my good news as if it were your own and stayed close through the bad. Today it's a joy to celebrate you. Happy birthday! 🎂",
      "I'm so thankful our paths crossed. 🎈 You deserve a birthday full of the same kindness you give everyone else without even noticing.",
    ],
    funny: [
      'Happy birthday! As my gift to you, I promise to go one whole day without bringing up [that embarrassing memory]. 🤐',
      'Happy birthday to my emergency contact for gossip, bad ideas and second opinions I have no plans to follow. 📞',
      'I read the cards in the store for ages, and this one was the least embarrassing for us both. 🎉 Happy birthday, friend!',
    ],
    professional: [
      'Wishing you a very happy birthday. Your friendship is one that I value highly and never take for granted. 🎂',
      'Warm congratulations on your birthday. May the year ahead bring you health, success and good company. 🥂',
      'With best wishes on your birthday, 🎈 and with sincere thanks for another year of friendship.',
    ],
    short: [
      "Happy birthday, friend! Life's better with you. 🎉",
      'Hooray for you! Have the best birthday. 🥳',
      'Happy birthday! 🎂 Love you lots. Go have fun.',
    ],
    poetic: [
      "Friendship is a long conversation that never needs to end, only to pause. Happy birthday to the voice I'm always happiest to hear again. 🌙",
      'May your year unfold like a good road, with wide views, soft weather and somewhere warm to stop. 🌄 Happy birthday, dear friend.',
      'Some people pass through a life like weather. You stayed like a season that I never want to end. Happy birthday, and may you bloom. 🌼',
    ],
    inspirational: [
      "Happy birthday! If you could see yourself the way your friends do, you'd never hesitate again. Go get what you want this year. 🚀",
      "Look how far you've come since your last birthday. 🌟 Be proud of that today, and know that I'm cheering for whatever comes next.",
      'A whole new year, and none of it decided yet. Fill it with the things that make you feel most like yourself. Happy birthday! ✨',
    ],
  },
  sibling: {
    heartfelt: [
      "Happy birthday. No one else knows where I come from the way you do, and there's no one I'd rather have grown up with. I love you. ❤️",
      "We didn't get to pick each other, so I count it as pure luck that I got you. Have a birthday as good as you've been to me. 💛",
      "I'm proud of you, and I'm always on your side. 🎂 That holds for this year and every one after it. Happy birthday.",
    ],
    funny: [
      'Happy birthday! We come from the same family, so please understand that any compliment I give you is partly about me. 😎',
      "I was going to write something sweet, but I didn't want you to worry that something was wrong. Happy birthday! 😜",
      "Happy birthday! 🎁 In the spirit of our childhood, I'll be expecting half of whatever you get, and I'll be measuring.",
    ],
    professional: [
      'Wishing you a happy birthday and a successful year. I am proud to call you family and glad to call you a friend. 🎂',
      'Warmest wishes on your birthday. I have great respect for the person you are and all you have accomplished. 🌟',
      'Congratulations on your birthday. 🎈 May the year ahead be a healthy and rewarding one for you.',
    ],
    short: [
      "Happy birthday! Glad I'm stuck with you. 💛",
      'Same family, best luck ever. Happy birthday! 🎉',
      "Happy birthday! 🎂 Love you, even when I don't say it.",
    ],
    poetic: [
      "We are two branches of one tree, each reaching for its own piece of sky. On your birthday I feel the roots we share, and I'm grateful. 🌳",
      "You hold the other half of my childhood, all the verses I've forgotten. 🎶 Happy birthday, and may your next ones be the sweetest.",
      'However far apart our roads may run, they started at the same front door. May yours be bright this year. Happy birthday. 🏡',
    ],
    inspirational: [
      "I've known you long enough to say this with authority: you can do hard things. Happy birthday. Go show this year what you've got! 💪",
      "Happy birthday! 🌟 You've always found your own way of doing things. Keep trusting it, because it has brought you a long way.",
      "Take the chance, ask the question, make the plan. Whatever happens, you'll have me behind you. Happy birthday, and dream big! ✨",
    ],
  },
  grandparent: {
    heartfelt: [
      "Happy birthday, Grandma/Grandpa. I've never once had to wonder whether you love me. I hope you're just as sure of my love for you. ❤️",
      "Time with you is some of the best time I've ever spent. Thank you for your stories, your patience and your hugs. Happy birthday! 💛",
      'Our family is what it is because of you. 💐 On your birthday, I want you to know how much I treasure being your grandchild.',
    ],
    funny: [
      'Happy birthday, Grandma/Grandpa! Thanks for always taking my side, even in cases where the evidence was against me. 😄',
      'Happy birthday! People keep telling me I was spoiled as a child. I just want to say that you did a beautiful job. 🍭',
      "Happy birthday to the only person with the really good stories about my parents. 🎂 I'm ready whenever you are.",
    ],
    professional: [
      'With love and great respect on your birthday. May the year ahead bring you health, comfort and joy. 💐',
      'Wishing you a most happy birthday. Your wisdom and kindness are a gift to our entire family. 🎂',
      'Many happy returns of the day. 🌿 I am grateful for the example you have set for all of us.',
    ],
    short: [
      'Happy birthday, Grandma/Grandpa! I love you so much. ❤️',
      'Sending you the biggest birthday hug there is! 🤗',
      "Happy birthday! 🎂 You're one of my favorite people.",
    ],
    poetic: [
      'You planted a garden long before I came, and I have walked in it all my life. Happy birthday, with love from one of the things you grew. 🌷',
      'Your stories are the stars our family finds its way by. ✨ May your birthday be clear and calm, with all of them shining.',
      'Your love is like afternoon sun on a porch, unhurried and warm on everyone who comes by. May it all return to you this birthday. ☀️',
    ],
    inspirational: [
      "You've shown me that a good life is built from kindness, one day after another. I'm trying to follow you. Happy birthday! 🌟",
      "Happy birthday! 🎈 When something feels too hard, I think of all that you've come through. May this year bring you plenty of new joys.",
      "You make me look forward to every stage of life. Here's to a year of new things to see, learn and laugh about. Happy birthday! 🌻",
    ],
  },
  child: {
    heartfelt: [
      "The day you came into my life, everything changed for the better. I've loved you at every age, and I love you at this one. Happy birthday. ❤️",
      "Happy birthday, sweetheart. You never have to earn my love or my pride. You've had them both from the very beginning. 💛",
      "Being your parent is the best thing I've ever done. 🎂 I like you as much as I love you, and that's saying a lot. Happy birthday!",
    ],
    funny: [
      "Happy birthday! I had no idea what I was doing when I raised you, so imagine my delight at how well you've turned out. 😄",
      "It's your birthday, which means it's also the anniversary of my last full night of sleep. Worth it! Happy birthday. 😴",
      "Happy birthday! 🎈 I promise not to embarrass you today. This offer doesn't cover singing, photos or stories about you as a baby.",
    ],
    professional: [
      'Wishing you a very happy birthday. I am immensely proud of your character and of all you have achieved. 🌟',
      'Congratulations on your birthday. It is a privilege to be your parent and to watch you make your way. 🎂',
      'With love on your birthday. 🎈 May the coming year bring you good friends, good health and every opportunity.',
    ],
    short: [
      'Happy birthday, kiddo! I love you always. ❤️',
      "You're my pride and joy. Happy birthday! 🎂",
      "Happy birthday! 🎈 I'm so lucky to be your parent.",
    ],
    poetic: [
      'You arrived like the first day of spring, and the world has been greener ever since. Happy birthday, my child, my heart out walking. 🌱',
      'Once I carried you, and now I watch you carry your own light. 🕯️ May it burn clear and bright through all the year ahead.',
      'May the wind be kind to your sails this year, and may you always know where the harbor is. Happy birthday, my dearest child. ⛵',
    ],
    inspirational: [
      'Happy birthday! Try things, get some of them wrong and try again. You can go anywhere from here, and you can always come home. 🚀',
      "You don't need to have it all figured out. 🌟 Stay curious, be kind and take the next step. I believe in you. Happy birthday!",
      "There's no one else who sees the world quite the way you do, and the world needs that. Be fully yourself this year. Happy birthday! ✨",
    ],
  },
  coworker: {
    heartfelt: [
      "Happy birthday! Work is a friendlier place because you're in it, and I'm grateful that I get to spend my days with someone so kind. 🎂",
      "You're always willing to help, and you never make a big thing of it. I notice, and I appreciate it. Have a wonderful birthday. 💛",
      'I expected a colleague and got a friend as well. 🎈 I hope your birthday is full of the people and things you love most.',
    ],
    funny: [
      "Happy birthday! I've reviewed your request to do nothing today and approved it. Please note that I have no such authority. ✅",
      "Happy birthday! This is the one message you'll get from me all year with no attachment, no deadline and no follow-up. 📎",
      'I hope this card finds you well. 🎂 Just circling back on the matter of your birth, which I think was a great success.',
    ],
    professional: [
      'Happy birthday. It is a pleasure to work alongside you, and I wish you every success in the year ahead. 🎂',
      'Best wishes on your birthday. Thank you for the skill and good humor you bring to our team. 🎈',
      'Wishing you an enjoyable birthday 🎉 and a rewarding year, both at work and outside it.',
    ],
    short: [
      "Happy birthday! It's great working with you. 🎉",
      'Have a great birthday, and log off early! 🎂',
      "Happy birthday! 🎈 The team's lucky to have you.",
    ],
    poetic: [
      'Among the lists and the deadlines, you are an open window. May your birthday bring you some of the fresh air you bring to all of us. 🌤️',
      'Today, let the clock go slowly and the work wait its turn. 🕊️ May the hours be all your own, and golden. Happy birthday.',
      'A year is made of many small mornings. May each of yours begin in hope and end in something well made. Happy birthday to you. 🌅',
    ],
    inspirational: [
      'Happy birthday! You have real talent, and people see it. I hope this is the year it takes you exactly where you want to go. 🚀',
      'You make everyone around you better at what they do. 🌟 Save some of that energy for your own goals this year. Happy birthday!',
      "Think of everything you can do now that you couldn't a year ago. Here's to adding to that list. Have a very happy birthday! 💪",
    ],
  },
  boss: {
    heartfelt: [
      'Happy birthday. Thank you for treating the people who work for you as people first. It makes more of a difference than you may know. 🎂',
      "You've trusted me, taught me and backed me up when it counted. I'm grateful, and I hope your birthday is a truly happy one. 🌟",
      'You spend all year making sure the rest of us get credit. 🎈 Today the appreciation is for you. Happy birthday, and thank you.',
    ],
    funny: [
      "Happy birthday! I'd say you're a wonderful boss even if you had no say in my review. It's just nice that both are true. 😄",
      "Happy birthday! To honor the occasion, I'll be keeping all of today's problems to myself. Tomorrow may be busy. 📋",
      "Happy birthday, boss! 🎂 Should you find that there's too much celebrating for one person, remember that you can delegate.",
    ],
    professional: [
      'Wishing you a very happy birthday. Thank you for your leadership and for your support throughout the year. 🎂',
      'Please accept my best wishes on your birthday. It is a privilege to be part of your team. 🌟',
      'Happy birthday, 🎈 with appreciation for your guidance and good wishes for continued success.',
    ],
    short: [
      'Happy birthday! Thanks for leading us so well. 🎂',
      'Best wishes for a great birthday, boss! 🎉',
      'Happy birthday! 🎈 Enjoy a well-earned break.',
    ],
    poetic: [
      'A steady hand at the wheel is felt by everyone on board. May your birthday bring calm water and your year a fair wind. Happy birthday. ⛵',
      'You spend your days lighting the way for others. 🕯️ Today, may the candles shine for you alone, and may every wish find its road.',
      'Good gardeners are known by what grows around them. Look around you today and be glad. Wishing you a birthday in full bloom. 🌿',
    ],
    inspirational: [
      "Happy birthday! You've shown me what it looks like to lead with both high standards and kindness. May this be your best year yet. 🌟",
      "You help people see what they're capable of. 🚀 I hope the year ahead brings a challenge worthy of you. Happy birthday!",
      "Your confidence in us makes big goals feel possible. Here's to reaching a few of your own this year. Have a wonderful birthday! 🎯",
    ],
  },
  teacher: {
    heartfelt: [
      "Happy birthday. You took me seriously when I was still finding my feet, and I've never forgotten it. Thank you for all you've taught me. 💛",
      "I often catch myself using something I learned from you. On your birthday, I wanted you to know that it stuck, and that I'm grateful. 📚",
      "You give so much of your time and heart to other people's futures. 🎂 I hope today gives something wonderful back. Happy birthday!",
    ],
    funny: [
      "Happy birthday! I'd like it noted that I turned this card in on time and without asking for an extension. 📝",
      "Happy birthday! Today's assignment is to relax. It counts for 100 percent of your grade, and there's no extra credit. 🍎",
      'Happy birthday! 🎂 I wrote this entirely in my own words, apart from the first two, which I found in several sources.',
    ],
    professional: [
      'Wishing you a very happy birthday, with sincere thanks for your instruction and encouragement. 📚',
      'Best wishes on your birthday. It is a privilege to learn from someone so dedicated to their students. 🎂',
      'With respect and gratitude on your birthday. 🌿 May the coming year be a fulfilling one.',
    ],
    short: [
      'Happy birthday to a wonderful teacher! 🍎',
      'Happy birthday! Thanks for believing in me. 📚',
      "Have a great birthday! 🎂 You've taught me so much.",
    ],
    poetic: [
      'You scatter seeds in fields you may never see again. On your birthday, here is word from one of them: everything is growing. 🌱',
      'One candle can light a hundred others and lose nothing of its flame. 🕯️ Happy birthday from one of the many you have lit.',
      'You opened doors in what I had taken for walls. May your new year be full of bright rooms and good books. Happy birthday. 📖',
    ],
    inspirational: [
      "Happy birthday! What you teach travels further than you'll ever see. Keep going, because you're changing lives, mine included. 🌟",
      'You taught me to stay with a hard question. 💡 May this year bring you exciting new ones, and time to chase them. Happy birthday!',
      'Because of you, I expect more of myself. I hope you go after your own dreams this year with the faith you put in ours. Happy birthday! ✨',
    ],
  },
  neighbor: {
    heartfelt: [
      "Happy birthday! It's a real comfort to know that someone as kind as you lives so close by. You help make this place feel like home. 🏡",
      'No one gets to choose their neighbors, so I feel very fortunate in mine. Wishing you a birthday full of warmth and good company. 💛',
      "A friendly word from you has brightened more of my days than you'd guess. 🌷 I hope today is a bright one for you. Happy birthday!",
    ],
    funny: [
      "Happy birthday! Celebrate as loudly as you like. I hereby promise that I didn't hear a thing, provided I'm invited. 🎉",
      "Happy birthday! This card traveled an enormous distance to reach you, and I had to put on shoes. You're worth it. 👟",
      'Happy birthday to a neighbor who has seen what I wear to get the mail 📬 and has been decent enough never to mention it.',
    ],
    professional: [
      'Wishing you a very happy birthday. It is a pleasure to have such a considerate neighbor. 🏡',
      'Warm birthday greetings to you, with best wishes for a healthy and peaceful year at home. 🌷',
      'Best wishes on your birthday, 🎂 and thank you for all you do to make our neighborhood a pleasant one.',
    ],
    short: [
      'Happy birthday, neighbor! Enjoy your day. 🏡',
      'Birthday wishes from just a few steps away! 🎈',
      'Happy birthday! 🎂 So nice having you nearby.',
    ],
    poetic: [
      'We share the same sunrise and the same rain, and both are better for the company. May your birthday dawn clear over your roof. 🌅',
      'A lit window nearby makes any evening kinder. 🏡 May yours glow with laughter tonight and with peace through the year. Happy birthday.',
      'May good things find your door this year, and may they come the way good neighbors do, often and without ceremony. Happy birthday. 🌷',
    ],
    inspirational: [
      "Happy birthday! You're proof that one friendly person can change the feel of a whole street. May this year be just as good to you. 🌟",
      "A new year of your life starts today. 🌱 I hope you make time in it for something you've always wanted to do. Happy birthday, neighbor!",
      "Small kindnesses add up, and you've done a great many. Here's to a year in which they all come back around. Happy birthday! ☀️",
    ],
  },
  inlaw: {
    heartfelt: [
      "Happy birthday! I knew I was gaining relatives, but I didn't know I'd be gaining someone I would care about this much. Thank you for being you. 💛",
      'You\'ve always made me feel like family, with no "in-law" about it. I\'m so grateful for that. Wishing you a very happy birthday. ❤️',
      'One of the happy surprises of my life has been getting to know you. 🎂 I hope your birthday is filled with love from all of us.',
    ],
    funny: [
      "Happy birthday to the best [mother/father]-in-law I've ever had! I've done very little comparison shopping, but I'm confident. 😄",
      "Happy birthday! I was promised a lifetime of in-law jokes, and you've ruined all of them by being so nice. 🎉",
      "Happy birthday! 🎂 We're only related because of some paperwork, but I have to say it's the best paperwork I know of.",
    ],
    professional: [
      'Wishing you a very happy birthday. I am honored that we are family, and I send my warmest regards. 💐',
      'Warm wishes on your birthday, with thanks for the kindness you have always shown me. 🎂',
      'May your birthday be a joyful one, 🌿 and may the year bring good health to you and all the family.',
    ],
    short: [
      "Happy birthday! I'm so glad we're family. 💛",
      'Lots of love on your birthday. Enjoy it! 🎂',
      'Happy birthday! 🎈 I lucked out with you.',
    ],
    poetic: [
      'Two families met like two streams, and the river is richer for having you in it. May your birthday sparkle from shore to shore. 🌊',
      'Some family we are born to, and some we find along the way, like a garden behind a gate. 🌷 Happy birthday to a lovely discovery.',
      'May the year settle around you as softly as evening, with familiar voices near and a light in every room. Happy birthday. 🌙',
    ],
    inspirational: [
      'Happy birthday! The way you care for this family sets an example for me. I hope the year ahead brings you something wonderful of your own. 🌟',
      'You show all of us how to meet life with an open heart. 🌻 May this year give you new places to go and good reasons to go there.',
      "Every birthday is a fresh start, and I know you'll make good use of this one. The whole family is rooting for you. Happy birthday! ✨",
    ],
  },
  acquaintance: {
    heartfelt: [
      'Happy birthday! We may not know each other well yet, but I always enjoy it when our paths cross. I hope today is really good to you. 🎂',
      "I heard it was your birthday and didn't want to let it pass. May you spend it with people who make you feel appreciated. 💛",
      "You've been kind every time we've met, and that stays with a person. 🎈 Wishing you a warm and happy birthday.",
    ],
    funny: [
      "Happy birthday! I don't know you well enough to have any embarrassing stories, which makes me your safest well-wisher. 😄",
      "Happy birthday! Based on the limited data I've collected so far, you seem great. I look forward to further research. 🔍",
      'Happy birthday! 🎉 I believe this card officially moves us up from nodding to stopping for a chat. Congratulations to us both.',
    ],
    professional: [
      'Please accept my best wishes for a happy birthday and a healthy, prosperous year ahead. 🎂',
      'Wishing you a pleasant birthday. I hope the coming year brings you success in all that you do. 🎈',
      'Kind regards on your birthday. 🌿 It has been a pleasure getting to know you this year.',
    ],
    short: [
      "Happy birthday! Hope it's a really good one. 🎂",
      'Wishing you a fun day and a great year! 🎈',
      'Happy birthday! 🎉 All the best to you.',
    ],
    poetic: [
      'May your birthday arrive like sunlight through a curtain, quiet and golden, and may the whole year keep a little of its warmth. ☀️',
      'Here is one more small wish to set among the candles: 🕯️ clear skies, kind faces and a path that leads somewhere lovely.',
      'A new year lies before you like a field of fresh snow. May every step you take across it be a happy one. Happy birthday. ❄️',
    ],
    inspirational: [
      "Happy birthday! May this be a year when you start something you care about and find that you're better at it than you expected. 🌟",
      "A birthday is a good day to look at how far you've come. 🎈 Wishing you the energy and the luck to go even further this year.",
      'Wishing you a birthday that leaves you hopeful, and twelve months of open doors to follow it. Walk through the ones you like! 🚪',
    ],
  },
};
