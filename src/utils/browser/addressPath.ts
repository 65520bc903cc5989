/** The path of the page that the address names, which in the Mac app stands after the "#". */
export function addressPath(): string {
  const { protocol, pathname, hash } = window.location;
  if (protocol !== 'file:') return pathname;
  return hash.replace(/^#?\/?/, '/').replace(/[?#].*/, '');
}
