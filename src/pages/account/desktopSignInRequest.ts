export type DesktopSignInRequest = {
  /** The loopback port where the Mac app listens. */
  port: number;
  state: string;
  /** The user is logged in to the app, and only proves who they are. */
  confirms: boolean;
};

export function readDesktopSignInRequest(search: string): DesktopSignInRequest | undefined {
  const query = new URLSearchParams(search);
  const port = query.get('port') ?? '';
  const state = query.get('state') ?? '';
  const isPort = /^\d{4,5}$/.test(port) && Number(port) >= 1024 && Number(port) <= 65_535;
  const confirms = query.get('confirm') === '1';
  return isPort && /^[\w-]{32,128}$/.test(state)
    ? { port: Number(port), state, confirms }
    : undefined;
}

export function desktopCallbackUrl(
  { port, state }: Pick<DesktopSignInRequest, 'port' | 'state'>,
  idToken: string,
): string {
  const query = new URLSearchParams({ state, id_token: idToken });
  return `http://127.0.0.1:${port}/oauth/callback?${query}`;
}
