/** The loopback port where the Mac app listens, and the state token of its request. */
export type DesktopSignInRequest = { port: number; state: string };

export function readDesktopSignInRequest(search: string): DesktopSignInRequest | undefined {
  const query = new URLSearchParams(search);
  const port = query.get('port') ?? '';
  const state = query.get('state') ?? '';
  const isPort = /^\d{4,5}$/.test(port) && Number(port) >= 1024 && Number(port) <= 65_535;
  return isPort && /^[\w-]{32,128}$/.test(state) ? { port: Number(port), state } : undefined;
}

export function desktopCallbackUrl({ port, state }: DesktopSignInRequest, idToken: string): string {
  const query = new URLSearchParams({ state, id_token: idToken });
  return `http://127.0.0.1:${port}/oauth/callback?${query}`;
}
