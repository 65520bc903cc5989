/** Why a mail could not be handed over. */
export type Failure = {
  /**
   * "server": no mail can go. "sender": the settings or the account with the mail server are wrong,
   * which may stop only some mails. "mail": this one has a problem of its own.
   */
  blames: 'server' | 'sender' | 'mail';
  isFinal?: boolean;
  reason: string;
  /** The same for all failures with the same cause. */
  kind: string;
};

/** Whether a reply is about who may send, from which address, or how much. */
function isAboutSender(reply: string): boolean {
  const [, status = ''] = /^\d{3}[ -](\d\.\d+\.\d+)/.exec(reply) ?? [];
  if (/^53/.test(reply) || /^\d\.(7\.\d+|4\.5|1\.[78])$/.test(status)) return true;
  // Without a status code, or with one that stands for "other", only the words tell.
  return /^$|\.0$/.test(status) && /relay|authenticat|verified|sender/i.test(reply);
}

/** Reads an error of the SMTP client. */
export function readFailure(error: unknown, recipient: string): Failure {
  const { code, command, response = '', responseCode = 0, message } = Object(error);
  const kind = [code, command, responseCode].join(' ');
  // A server may quote the credentials in its answer.
  if (code === 'EAUTH') {
    const reason = 'The user name or password in SMTP_URL was not accepted.';
    return { blames: 'server', reason, kind };
  }
  if (code === 'ETLS' && responseCode) {
    const reason = 'It offers no encryption, so the password in SMTP_URL was not sent.';
    return { blames: 'server', reason, kind };
  }
  const withoutAddress = (text: string) => text.replaceAll(recipient, 'the recipient');
  const reason = withoutAddress(String(message));
  const isReply = responseCode && (command === 'RCPT TO' || command === 'DATA');
  const isMalformed = code === 'EENVELOPE' && command === 'API';
  if (!isReply && !isMalformed) return { blames: 'server', reason, kind };
  if (isAboutSender(withoutAddress(response))) return { blames: 'sender', reason, kind };
  return { blames: 'mail', isFinal: isMalformed || responseCode >= 500, reason, kind };
}
