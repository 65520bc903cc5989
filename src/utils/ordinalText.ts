/** "1st", "2nd", "11th", "23rd". */
export function ordinalText(number: number): string {
  const teen = number % 100 > 10 && number % 100 < 14;
  // 111 leaves 11 and gets "th"; 121 leaves 21, so "st".
  const suffix = (!teen && ['', 'st', 'nd', 'rd'][number % 10]) || 'th';
  return `${number}${suffix}`;
}
