/** Switches that pause a kind of e-mail in the web app, for example during an outage. */
export const emailStatus = { greetingPaused: false };
