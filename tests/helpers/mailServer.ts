import { type ParsedMail, simpleParser } from 'mailparser';
import { SMTPServer, type SMTPServerOptions } from 'smtp-server';
import { HOUR } from '#rules/civilDate.ts';

/** The mail server's, for the user in its URL. */
export const password = 'open sesame';

/**
 * A real SMTP server. `answers` holds the replies with which it fails the next commands; 0 lets one
 * pass. It answers each mail after the next promise of `waits`.
 */
export async function startMailServer(
  options: SMTPServerOptions = { disabledCommands: ['STARTTLS'] },
) {
  const seen: ParsedMail[] = [];
  const inbox: ParsedMail[] = [];
  const passwords: unknown[] = [];
  const answers: Record<string, (number | string)[]> = {};
  const waits: Promise<unknown>[] = [];
  function answerTo(command: string) {
    const reply = answers[command]?.shift();
    if (!reply) return;
    const [code, ...words] = String(reply).split(' ');
    const message = words.join(' ') || 'Not this one';
    return Object.assign(new Error(message), { responseCode: Number(code) });
  }
  const server = new SMTPServer({
    ...options,
    allowInsecureAuth: true,
    disableReverseLookup: true,
    socketTimeout: HOUR,
    onConnect: (_session, done) => done(answerTo('connect')),
    onAuth(login, _session, done) {
      passwords.push(login.password);
      return answerTo('login') || login.password !== password
        ? done(new Error(`Wrong password ${login.password}`))
        : done(null, { user: 'tivalune' });
    },
    onMailFrom: (_address, _session, done) => done(answerTo('sender')),
    onRcptTo: (_address, _session, done) => done(answerTo('recipient')),
    async onData(stream, _session, done) {
      const mail = await simpleParser(stream);
      seen.push(mail);
      await waits.shift();
      const error = answerTo('content');
      if (!error) inbox.push(mail);
      done(error);
    },
  });
  server.on('error', () => {}); // A killed client resets its connection.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const { port } = Object(server.server.address());
  const url = `smtp://tivalune:${encodeURIComponent(password)}@127.0.0.1:${port}`;
  return { url, seen, inbox, passwords, answers, waits, close: () => server.close() };
}
