/** A page's path without its query; shared greetings all count as one page. */
export function analyticsPath(path: string): string {
  const [plain] = path.split(/[?#]/);
  return /^\/g\/[^/]+$/i.test(plain ?? '') ? '/g' : (plain || '/').slice(0, 160);
}
