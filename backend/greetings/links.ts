/** The landing page, with campaign tags that attribute the visit to a received message. */
export const inviteLink = (webOrigin: string) =>
  `${webOrigin}/?utm_source=recipient_loop&utm_medium=shared_greeting&utm_campaign=recipient_to_reminder`;

type Mail = { shareId: string; unsubscribeLink: string; isTracked: boolean };

/** The links in a greeting's e-mail. A tracked one reports opens and clicks. */
export function greetingLinks(webOrigin: string, { shareId, unsubscribeLink, isTracked }: Mail) {
  const page = `${webOrigin}/g/${shareId}`;
  return {
    links: {
      web: isTracked ? `${page}?mail` : page,
      invite: inviteLink(webOrigin),
      optOut: webOrigin + unsubscribeLink,
    },
    picture: isTracked ? `${page}.gif` : undefined,
  };
}
