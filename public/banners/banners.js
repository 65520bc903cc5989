// biome-ignore format: one banner per line
const rows = [
  ['birthday', 'Birthday Celebration', '🎂', '#ff85a2', '#ff3366', 'Celebrate this special day!'],
  ['work_anniversary', 'Work Anniversary', '💼', '#4a7eff', '#185ad9', 'Celebrating your professional journey!'],
  ['anniversary', 'Anniversary', '🎉', '#b388ff', '#7c4dff', 'Celebrate this special milestone!'],
  ['promotion', 'Promotion', '🚀', '#43a047', '#2e7d32', 'Congratulations on your achievement!'],
  ['retirement', 'Retirement', '🌴', '#ffab40', '#ff9100', 'Celebrating a well-earned new chapter!'],
  ['wedding', 'Wedding', '💍', '#ec407a', '#d81b60', 'Congratulations on your special day!'],
  ['graduation', 'Graduation', '🎓', '#26a69a', '#00897b', 'Celebrating your academic achievement!'],
  ['baby', 'New Baby', '👶', '#5c6bc0', '#3949ab', 'Congratulations on your new arrival!'],
  ['holiday', 'Holiday Greetings', '🎄', '#7e57c2', '#5e35b1', 'Wishing you a wonderful celebration!'],
  ['other', 'Special Event', '📅', '#546e7a', '#37474f', "Don't miss this important occasion!"],
];

/** The banner images for Slack posts, one for each kind of event. */
export const banners = rows.map(([key, title, emoji, start, end, wishes]) => {
  // Gives work-anniversary-banner for work_anniversary and event-banner for other. Replacing a
  // string changes only the first underscore, so a key with two would keep the second. The
  // download page uses the id for both the element and the file name.
  const id = `${key === 'other' ? 'event' : key.replace('_', '-')}-banner`;
  return { key, id, title, emoji, start, end, wishes };
});

/** A banner as an SVG document, for scripts. An unknown kind gets the general banner. */
export function generateEventBanner(kind) {
  // The general banner is found by position, so the row for other must stay last. A missing kind
  // ends up there too.
  const { title, emoji, start, end } = banners.find(({ key }) => key === kind) ?? banners.at(-1);
  // Kept apart from the centring because the brand name in the corner shares the colour and font,
  // but neither the position nor the shadow.
  const white = 'fill="white" font-family="Arial, sans-serif"';
  // 300 is half the width of 600; changing the banner's width means changing this as well.
  const centred = `x="300" text-anchor="middle" filter="url(#shadow)" ${white}`;
  // The black rectangle at 0.2 opacity darkens the gradient behind the white text: a colour
  // channel of 255 becomes 204. The ids grad and shadow are the same for each kind, so banners
  // inlined in one page would clash.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="150" viewBox="0 0 600 150">
  <defs>
    <linearGradient id="grad" x1="0%" y1="0%" x2="100%" y2="100%">
      <stop offset="0%" stop-color="${start}"/>
      <stop offset="100%" stop-color="${end}"/>
    </linearGradient>
    <filter id="shadow" x="-20%" y="-20%" width="140%" height="140%">
      <feDropShadow dx="0" dy="2" stdDeviation="2" flood-opacity="0.3"/>
    </filter>
  </defs>
  <rect width="600" height="150" rx="8" fill="url(#grad)"/>
  <rect width="600" height="150" rx="8" fill="black" opacity="0.2"/>
  <text y="55" font-size="36" ${centred}>${emoji}</text>
  <text y="95" font-size="24" font-weight="bold" ${centred}>${title}</text>
  <text y="120" font-size="14" ${centred}>Celebrate this special occasion!</text>
  <text x="560" y="140" font-size="12" font-weight="bold" text-anchor="end" opacity="0.8" ${white}>Tivalune</text>
</svg>`;
}
