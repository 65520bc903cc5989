type Agent = Navigator & { userAgentData?: { platform?: string } };

/** The label of the search shortcut on this platform. */
export function searchShortcutLabel(agent: Agent | undefined = globalThis.navigator): string {
  if (!agent) return '⌘K';
  const platform = agent.userAgentData?.platform || agent.platform || agent.userAgent;
  return /mac|iphone|ipad|ipod/i.test(platform) ? '⌘K' : 'Ctrl+K';
}
