/** Where a recipient learns about Tivalune; the tags tell that a message brought them. */
export const inviteLink = (webOrigin: string) =>
  `${webOrigin}/?utm_source=recipient_loop&utm_medium=shared_greeting&utm_campaign=recipient_to_reminder`;

type Mail = { shareId: string; unsubscribeKey: string; isTracked: boolean };

/** The links in a greeting's mail; those of a tracked one tell when they are used. */
export function greetingLinks(webOrigin: string, { shareId, unsubscribeKey, isTracked }: Mail) {
  const page = `${webOrigin}/g/${shareId}`;
  return {
    links: {
      web: isTracked ? `${page}?mail` : page,
      invite: inviteLink(webOrigin),
      optOut: `${webOrigin}/unsubscribe/${unsubscribeKey}`,
    },
    picture: isTracked ? `${page}.gif` : undefined,
  };
}
