/*
 * Supplies ready-made greeting texts as plain data: a type for one template and a constant list
 * that follows it. Nothing here filters, sorts or looks up; code that imports the list does that
 * with the fields of each entry. The list is grouped by occasion, from six birthday entries down
 * to single ones for Christmas, New Year and Valentine's Day, so an entry's place in the array
 * carries meaning. The one import is a type, which is erased on compilation, so loading the list
 * runs no other module.
 */
import type { OccasionKey } from '../occasionOptions.ts';

/**
 * All fields but popular are required, so an entry that lacks one fails type checking. An entry
 * that isn't popular leaves the flag out instead of setting it to false, so it reads as undefined:
 * test it for truthiness, not against false. The flag isn't limited to one per occasion, nor
 * promised for each: birthday has three flagged entries, while the single newYear entry has none.
 * Code that picks a flagged template for an occasion has to cope with both cases.
 */
export type GreetingTemplate = {
  /**
   * Built from a short form of the occasion, the style and a number, as in 'thanks-funny-1' for
   * occasion 'thankYou' and style 'funny'. The first part isn't the occasion key ('xmas' stands
   * beside 'christmas'), so read the occasion and style fields instead of splitting the id. The
   * ids in the list are all different, but the type is a plain string and can't enforce that. A
   * second funny birthday template would need a new ending, such as 'bday-funny-2'.
   */
  id: string;
  /**
   * Typed by the shared key, so an entry with a value outside OccasionKey is a compile error, and
   * renaming a key there shows up here. The spelling is exact and in camel case for keys of
   * several words, such as 'thankYou' or 'valentinesDay'. One key can have several templates, so a
   * lookup by occasion gives a group, not a single entry.
   */
  occasion: OccasionKey;
  /**
   * Each style used in the list is also a value in GREETING_STYLES, but the type is only string,
   * so the compiler won't notice a misspelling. Write the lowercase value, not the label:
   * 'religious', whose label there is 'Religious/Spiritual'. The reverse doesn't hold, as
   * 'friendly' is a listed style without a template; a filter by style can therefore come back
   * empty. The same goes for pairs, since sympathy has no 'funny' entry.
   */
  style: string;
  /**
   * Free text that doesn't have to name the occasion or the style: 'From a proud parent' is a
   * graduation template with style 'heartfelt'. Use the other fields for matching, so that a title
   * can be reworded without changing which templates are found.
   */
  title: string;
  /**
   * Wording that can differ from the style and can't be worked out from it. Style 'heartfelt'
   * appears as 'Warm' for a birthday, 'Romantic' for an anniversary and 'Gentle' for sympathy. The
   * reverse is ambiguous too: 'Romantic' also describes the poetic Valentine's Day entry. Since
   * there is no fixed list of tones, a new one needs no change elsewhere in this module, but a
   * typing error goes unnoticed.
   */
  tone: string;
  /** Offered first, under "Good places to start". */
  popular?: boolean;
  /**
   * The texts hold no placeholder for a name, so they can be shown as they stand. They end in
   * three dots, which are part of the string, except for the 'bday-minimalist-1' text, which
   * closes with a full stop. Code that adds its own ellipsis would double the dots on the others.
   * Texts with an apostrophe are in double quotes, which saves escaping it.
   */
  preview: string;
};

/** The templates of the message editor, in display order. The public library has its own. */
export const GREETING_TEMPLATES: readonly GreetingTemplate[] = [
  {
    id: 'bday-heartfelt-1',
    occasion: 'birthday',
    style: 'heartfelt',
    title: 'Warm birthday wishes',
    tone: 'Warm',
    popular: true,
    preview:
      'Happy birthday! You mean a lot to me, and today is a good day to say so. May the year ahead be as kind to you as you are to everyone else...',
  },
  {
    id: 'bday-funny-1',
    occasion: 'birthday',
    style: 'funny',
    title: 'Birthday roast',
    tone: 'Funny',
    popular: true,
    preview:
      'Happy birthday! I remembered all by myself, with only one reminder. Please consider this heroic effort the main part of your present...',
  },
  {
    id: 'bday-professional-1',
    occasion: 'birthday',
    style: 'professional',
    title: 'Birthday message for work',
    tone: 'Professional',
    preview:
      "Happy birthday! It's a pleasure to work with you. Wishing you a great day and every success in the year ahead...",
  },
  {
    id: 'bday-poetic-1',
    occasion: 'birthday',
    style: 'poetic',
    title: 'Birthday verse',
    tone: 'Poetic',
    preview:
      'Another trip around the sun, another story just begun. May every page be warm and bright, and every wish come true tonight...',
  },
  {
    id: 'bday-minimalist-1',
    occasion: 'birthday',
    style: 'minimalist',
    title: 'Short birthday message',
    tone: 'Simple',
    preview:
      "Happy birthday. You make the world better just by being in it. Here's to another incredible year.",
  },
  {
    id: 'bday-inspiring-1',
    occasion: 'birthday',
    style: 'inspiring',
    title: 'Encouraging birthday message',
    tone: 'Encouraging',
    popular: true,
    preview:
      "Happy birthday! Look at how far you've come. Whatever you set your heart on this year, I'll be cheering for you the whole way...",
  },
  {
    id: 'anniv-heartfelt-1',
    occasion: 'anniversary',
    style: 'heartfelt',
    title: 'Anniversary letter',
    tone: 'Romantic',
    popular: true,
    preview:
      "Happy anniversary! A love like this only gets better with time. Here's to all the days already shared and all the ones still to come...",
  },
  {
    id: 'anniv-funny-1',
    occasion: 'anniversary',
    style: 'funny',
    title: 'Funny anniversary message',
    tone: 'Funny',
    preview:
      'Happy anniversary! After careful review, the contract has been renewed for another year. The terms are unchanged and the perks are excellent...',
  },
  {
    id: 'anniv-poetic-1',
    occasion: 'anniversary',
    style: 'poetic',
    title: 'Anniversary poem',
    tone: 'Poetic',
    preview:
      "The seasons turn, the years go by, two steady stars in one wide sky. May love that's carried you this far keep shining everywhere you are...",
  },
  {
    id: 'anniv-formal-1',
    occasion: 'anniversary',
    style: 'formal',
    title: 'Anniversary toast',
    tone: 'Formal',
    preview:
      "Warmest congratulations on your anniversary. Here's to the life you have built together, and to many more years of health and happiness...",
  },
  {
    id: 'grad-inspiring-1',
    occasion: 'graduation',
    style: 'inspiring',
    title: 'Graduation message',
    tone: 'Encouraging',
    popular: true,
    preview:
      'Congratulations, graduate! You set a big goal and saw it through. Remember that the next time something looks too hard, and go for it anyway...',
  },
  {
    id: 'grad-heartfelt-1',
    occasion: 'graduation',
    style: 'heartfelt',
    title: 'From a proud parent',
    tone: 'Warm',
    preview:
      "I'm so proud of you, and the diploma is only part of the reason. It's been a joy to watch you become the person you are...",
  },
  {
    id: 'grad-funny-1',
    occasion: 'graduation',
    style: 'funny',
    title: 'Funny graduation message',
    tone: 'Funny',
    preview:
      "Congratulations, graduate! All that studying, and they paid you in a flat hat and one sheet of paper. You've earned both...",
  },
  {
    id: 'wed-heartfelt-1',
    occasion: 'wedding',
    style: 'heartfelt',
    title: 'Wedding wishes',
    tone: 'Warm',
    popular: true,
    preview:
      "Congratulations on your wedding! I'm so happy you found each other. May your home be full of love on the big days and the ordinary ones...",
  },
  {
    id: 'wed-formal-1',
    occasion: 'wedding',
    style: 'formal',
    title: 'Wedding congratulations',
    tone: 'Formal',
    preview:
      'Please accept my warmest congratulations on your marriage. I wish you both a long and happy life together...',
  },
  {
    id: 'wed-poetic-1',
    occasion: 'wedding',
    style: 'poetic',
    title: 'Wedding day poem',
    tone: 'Poetic',
    preview:
      'Two paths that wandered on their own now meet and make a single home. May every mile you walk from here bring joy that deepens year by year...',
  },
  {
    id: 'thanks-heartfelt-1',
    occasion: 'thankYou',
    style: 'heartfelt',
    title: 'Thank-you message',
    tone: 'Warm',
    popular: true,
    preview:
      "Thank you for being so good to me. Your kindness made a real difference, and I want you to know that I won't forget it...",
  },
  {
    id: 'thanks-professional-1',
    occasion: 'thankYou',
    style: 'professional',
    title: 'Thank-you note for work',
    tone: 'Professional',
    preview:
      'Thank you for your time and support. I appreciate the care you put into your work, and I look forward to working with you again...',
  },
  {
    id: 'thanks-funny-1',
    occasion: 'thankYou',
    style: 'funny',
    title: 'Lighthearted thank-you',
    tone: 'Funny',
    preview:
      'Thank you! I looked into having a statue made in your honor, but the quotes were alarming. Please accept this message instead...',
  },
  {
    id: 'symp-heartfelt-1',
    occasion: 'sympathy',
    style: 'heartfelt',
    title: 'Sympathy message',
    tone: 'Gentle',
    popular: true,
    preview:
      "I'm so sorry for your loss. I wish I had words that could make this easier. You're in my thoughts, and there's no need to write back...",
  },
  {
    id: 'symp-formal-1',
    occasion: 'sympathy',
    style: 'formal',
    title: 'Condolence message',
    tone: 'Formal',
    preview:
      'Please accept my deepest condolences. May the memories you hold and the people around you bring you comfort in the days ahead...',
  },
  {
    id: 'symp-religious-1',
    occasion: 'sympathy',
    style: 'religious',
    title: 'Sympathy message with faith',
    tone: 'Faith-based',
    preview:
      "I'm so sorry for your loss, and I'm keeping you in my prayers. May God hold you close and give you peace and strength for each day...",
  },
  {
    id: 'getwell-heartfelt-1',
    occasion: 'getWell',
    style: 'heartfelt',
    title: 'Get well wishes',
    tone: 'Warm',
    popular: true,
    preview:
      "I'm sorry you're not feeling well. Rest as much as you need, and tell me if there's anything I can take off your hands...",
  },
  {
    id: 'getwell-funny-1',
    occasion: 'getWell',
    style: 'funny',
    title: 'Funny get well message',
    tone: 'Funny',
    preview:
      "Get well soon! I have no medical training at all, but I'm prescribing naps, bad television and letting other people fetch things...",
  },
  {
    id: 'getwell-inspiring-1',
    occasion: 'getWell',
    style: 'inspiring',
    title: 'Recovery message',
    tone: 'Encouraging',
    preview:
      "Healing takes time, and the slow days count too. Go at your own pace, and know that I'm rooting for you every step of the way...",
  },
  {
    id: 'congrats-inspiring-1',
    occasion: 'congratulations',
    style: 'inspiring',
    title: 'Congratulations',
    tone: 'Proud',
    popular: true,
    preview:
      'This is what happens when talent meets determination. You reached the finish line and set a new standard...',
  },
  {
    id: 'congrats-professional-1',
    occasion: 'congratulations',
    style: 'professional',
    title: 'Congratulations for work',
    tone: 'Professional',
    preview:
      'Congratulations on this well-deserved achievement. It reflects your skill and hard work, and I wish you continued success...',
  },
  {
    id: 'congrats-funny-1',
    occasion: 'congratulations',
    style: 'funny',
    title: 'Funny congratulations',
    tone: 'Funny',
    preview:
      "Congratulations! I'd like it on the record that I believed in you all along, so I'll be taking a small share of the credit...",
  },
  {
    id: 'baby-heartfelt-1',
    occasion: 'newBaby',
    style: 'heartfelt',
    title: 'New baby wishes',
    tone: 'Warm',
    popular: true,
    preview:
      'Congratulations on the baby! This little one is already so loved. Wishing your family good health, quiet moments and lots of joy...',
  },
  {
    id: 'baby-funny-1',
    occasion: 'newBaby',
    style: 'funny',
    title: 'Funny note for new parents',
    tone: 'Funny',
    preview:
      'Congratulations on your new boss! The hours are long and the instructions are unclear, but I hear the cuddles are outstanding...',
  },
  {
    id: 'xmas-heartfelt-1',
    occasion: 'christmas',
    style: 'heartfelt',
    title: 'Christmas message',
    tone: 'Warm',
    popular: true,
    preview:
      "Merry Christmas! You're one of the people I'm most thankful for this year. Wishing you peace, rest and time with those you love...",
  },
  {
    id: 'newyear-inspiring-1',
    occasion: 'newYear',
    style: 'inspiring',
    title: 'New Year message',
    tone: 'Hopeful',
    preview:
      'Happy New Year! There are twelve fresh months ahead. May they bring you the courage to start something and good company along the way...',
  },
  {
    id: 'vday-poetic-1',
    occasion: 'valentinesDay',
    style: 'poetic',
    title: "Valentine's Day poem",
    tone: 'Romantic',
    popular: true,
    preview:
      "Of all the places I could be, the best is where you're next to me. The roses fade, the seasons do, and every day I'm choosing you...",
  },
];
