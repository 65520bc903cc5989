/**
 * Lists gift ideas for selected wedding anniversaries, one record per year, as data with no logic.
 * Each record pairs a traditional and a modern theme with three lists of suggestions, and a list
 * mixes ideas from both themes without marking which is which. A reader picks a record by its year
 * and then a list by its recipient key. Those keys are spelled like the ids in
 * GIFT_RECIPIENT_FILTERS and GIFT_GROUPS, so renaming one means renaming it in all three places.
 */
export type AnniversaryGiftYear = {
  /**
   * Unique, and ascending through the array. It is not a position: the years run from 1 to 5 and
   * then jump, so index 4 holds year 5 but index 5 holds year 10. Search by this field, and expect
   * no match for a year in a gap, such as 7 or 35.
   */
  year: number;
  /**
   * May name two materials in one string, as in 'Tin / Aluminum' or 'Fruit & Flowers', so it is a
   * label to show and not a single keyword to match.
   */
  traditional: string;
  /**
   * Equals traditional for years 25, 40 and 50, where showing both gives the same word twice. A
   * theme alone doesn't identify a year either: 'China' is modern for year 2 and traditional for
   * year 20, and 'Crystal' is modern for 3 and traditional for 15.
   */
  modern: string;
  /**
   * Can be longer than one character. The one for year 40 joins a heart and a flame and takes five
   * UTF-16 units, so taking the first character or cutting by length would break it. It may
   * picture either theme: year 5 shows wood, the traditional one, while year 10 shows a gem for
   * the modern one.
   */
  emoji: string;
  /**
   * All three lists are required, so code can loop over them without checking for a missing one. A
   * gift is a bare string with no id, which makes its text its only identity.
   */
  gifts: { forHer: string[]; forHim: string[]; together: string[] };
};

/**
 * Twelve records with 5, 5 and 3 gifts each make 13 × 12 = 156 ideas. The page prints a number
 * read from pageCounts and doesn't count this array, so compare the two after adding or removing a
 * gift. Some texts depend on their year, such as 'Forty red roses' or 'A book of 30 years in
 * photos', and can't be moved to another record unchanged. The array is shared and mutable: copy
 * it before sorting, or every importer sees the new order.
 */
export const ANNIVERSARY_GIFT_YEARS: AnniversaryGiftYear[] = [
  {
    year: 1,
    traditional: 'Paper',
    modern: 'Clocks',
    emoji: '📜',
    gifts: {
      forHer: [
        'A handwritten love letter',
        'Your vows in calligraphy',
        'Personalized stationery',
        'A bouquet of paper flowers',
        'A slim wristwatch',
      ],
      forHim: [
        'Tickets to see his team',
        'A signed copy of a favorite book',
        'A framed map of where you met',
        'An engraved desk clock',
        'A notebook of reasons you love him',
      ],
      together: [
        'A photo book of your first year',
        'Train tickets for a weekend away',
        'Letters to open on your 10th',
      ],
    },
  },
  {
    year: 2,
    traditional: 'Cotton',
    modern: 'China',
    emoji: '🧶',
    gifts: {
      forHer: [
        'A waffle-weave robe',
        'Monogrammed pajamas',
        'A hand-printed scarf',
        'A canvas weekend bag',
        'A bone china teacup',
      ],
      forHim: [
        'A made-to-measure shirt',
        'A heavyweight hoodie',
        'A waxed cotton jacket',
        'Embroidered handkerchiefs',
        'A canvas work apron',
      ],
      together: ['A set of percale sheets', 'A hammock for two', 'A wedding photo on canvas'],
    },
  },
  {
    year: 3,
    traditional: 'Leather',
    modern: 'Crystal',
    emoji: '👜',
    gifts: {
      forHer: [
        'A leather tote',
        'A journal with her initials',
        'A travel jewelry case',
        'Lined leather gloves',
        'Crystal earrings',
      ],
      forHim: [
        'A wallet with a note inside',
        'A full-grain belt',
        'A leather toiletry kit',
        'A new watch strap',
        'A catchall tray',
      ],
      together: [
        'Matching passport covers',
        'A leatherworking class',
        'A leather-bound photo album',
      ],
    },
  },
  {
    year: 4,
    traditional: 'Fruit & Flowers',
    modern: 'Appliances',
    emoji: '🌸',
    gifts: {
      forHer: [
        'A copy of her wedding bouquet',
        'A flower subscription',
        'A pressed-flower necklace',
        'A potted orchid',
        'A citrus perfume',
      ],
      forHim: [
        'A dwarf lemon tree',
        'An espresso machine',
        'A fruit-of-the-month club',
        'A floral tie',
        'A high-speed blender',
      ],
      together: ['A day of apple picking', 'A botanical garden membership', 'An ice cream maker'],
    },
  },
  {
    year: 5,
    traditional: 'Wood',
    modern: 'Silverware',
    emoji: '🪵',
    gifts: {
      forHer: [
        'A walnut jewelry box',
        'A carved picture frame',
        'A bath tray',
        'An olive wood serving bowl',
        'A music box',
      ],
      forHim: [
        'A wooden watch',
        'An end-grain cutting board',
        'A handmade chess set',
        'A hand-turned pen',
        'A bonsai tree',
      ],
      together: ['A weekend in a log cabin', 'A tree to plant together', 'A new set of flatware'],
    },
  },
  {
    year: 10,
    traditional: 'Tin / Aluminum',
    modern: 'Diamond Jewelry',
    emoji: '💎',
    gifts: {
      forHer: [
        'Diamond stud earrings',
        'An anniversary band',
        'A hammered aluminum cuff',
        'A rose made of tin',
        'A tin holding ten love notes',
      ],
      forHim: [
        'An aluminum carry-on',
        'Stamped tin cuff links',
        'A vintage tin sign',
        'A machined aluminum pen',
        'A tie bar with a small diamond',
      ],
      together: [
        'A family photo printed on aluminum',
        'A time capsule in a tin',
        'A return to your honeymoon spot',
      ],
    },
  },
  {
    year: 15,
    traditional: 'Crystal',
    modern: 'Watches',
    emoji: '🔮',
    gifts: {
      forHer: [
        'A cut-crystal vase',
        'A crystal pendant',
        'A crystal perfume bottle',
        'An amethyst geode',
        'A bracelet watch',
      ],
      forHim: [
        'An automatic watch',
        'Crystal tumblers',
        'Quartz bookends',
        'An etched crystal paperweight',
        'A watch case',
      ],
      together: [
        'Crystal flutes for a toast',
        'A tour of a crystal cave',
        'A pair of engraved watches',
      ],
    },
  },
  {
    year: 20,
    traditional: 'China',
    modern: 'Platinum',
    emoji: '🏺',
    gifts: {
      forHer: [
        'A fine china tea set',
        'A platinum necklace',
        'A hand-painted ring dish',
        'A porcelain vase',
        'A platter with a family recipe on it',
      ],
      forHim: [
        'Platinum cuff links',
        'A porcelain pour-over set',
        'A new platinum band',
        'A china shaving bowl',
        'A set of ramen bowls',
      ],
      together: [
        'Dinnerware you choose together',
        'A china painting class',
        'Afternoon tea at a grand hotel',
      ],
    },
  },
  {
    year: 25,
    traditional: 'Silver',
    modern: 'Silver',
    emoji: '🪙',
    gifts: {
      forHer: [
        'A sterling silver locket',
        'A charm bracelet',
        'Silver hoop earrings',
        'An engraved compact mirror',
        'A silver trinket box',
      ],
      forHim: [
        'A silver money clip',
        'A sterling fountain pen',
        'A silver coin from your wedding year',
        'A signet ring',
        'An engraved compass',
      ],
      together: [
        'A vow renewal',
        'Then-and-now photos in a silver frame',
        'A silver anniversary trip',
      ],
    },
  },
  {
    year: 30,
    traditional: 'Pearl',
    modern: 'Diamond',
    emoji: '🦪',
    gifts: {
      forHer: [
        'A strand of pearls',
        'Pearl drop earrings',
        'A mother-of-pearl comb',
        'A diamond pendant',
        'A baroque pearl ring',
      ],
      forHim: [
        'Mother-of-pearl cuff links',
        'A watch with a pearl dial',
        'A pearl-handled pocketknife',
        'A black pearl tie pin',
        'An inlaid keepsake box',
      ],
      together: ['Dinner at an oyster bar', 'A week by the ocean', 'A book of 30 years in photos'],
    },
  },
  {
    year: 40,
    traditional: 'Ruby',
    modern: 'Ruby',
    emoji: '❤️‍🔥',
    gifts: {
      forHer: [
        'A ruby pendant',
        'Ruby earrings',
        'Forty red roses',
        'A ruby-red cashmere wrap',
        'A red glass vase',
      ],
      forHim: [
        'Ruby cuff links',
        'A bottle of ruby port',
        'A deep red wool sweater',
        'A red leather journal',
        'A watch with ruby bearings on show',
      ],
      together: [
        'A red rosebush for the garden',
        'A trip to red rock country',
        'A dinner with your wedding party',
      ],
    },
  },
  {
    year: 50,
    traditional: 'Gold',
    modern: 'Gold',
    emoji: '🥇',
    gifts: {
      forHer: [
        'A gold locket with a wedding photo',
        'Her wedding ring, restored',
        'A gold bangle',
        'A gold-dipped rose',
        'A family birthstone necklace',
      ],
      forHim: [
        'A gold pocket watch',
        'A gold coin from your wedding year',
        'A pen with a gold nib',
        'An engraved gold tie bar',
        'His wedding band, newly engraved',
      ],
      together: [
        'A golden anniversary party',
        'Your story, recorded for the family',
        'A portrait in a gilded frame',
      ],
    },
  },
];
