import type { Access } from '../access.ts';
import type { Answers } from '../answers.ts';
import { asFailure, type Failure } from '../failure.ts';
import { formatCommit, formatFailure } from './format.ts';
import type { Opener } from './webchannel.ts';
import { commitRequest, parseWire } from './wire.ts';

/** An idle stream would hold one of the six connections that a browser opens to one port. */
const idleMs = 1000;
/** After opening a stream, a client can need a while to prepare a large batch. */
const openedMs = 5000;
const streamToken = Buffer.from('token').toString('base64');

/** Applies one client's batches in order and acknowledges each. */
export const serveWrite =
  (access: Access, answers: Answers): Opener =>
  (channel, { authorization, database }) => {
    const stream = answers.openStream(database);
    let idle: NodeJS.Timeout | undefined;
    let unconfirmed = 0;
    let failure: Failure | undefined;

    /**
     * The client resends the batches after the rejected one on its next stream. So that they aren't
     * taken for those before it, it must have the answers to these first.
     */
    function endIfRefused() {
      if (!failure || unconfirmed > 0) return;
      channel.send(formatFailure(failure));
      channel.end();
    }

    function rest(ms = idleMs) {
      clearTimeout(idle);
      const isBusy = () => unconfirmed > 0 || channel.isReceiving();
      idle = setTimeout(() => (isBusy() ? rest() : channel.end()), ms);
    }

    return {
      receive(message) {
        if (failure) return;
        const { writes } = parseWire(commitRequest, message);
        // The first message is only a handshake; the writes follow.
        if (!writes) {
          channel.send({ streamToken, streamId: 'writes' });
          return rest(openedMs);
        }
        // The client says goodbye with an empty batch.
        if (writes.length === 0) return;
        const commit = stream.commit(access(authorization), writes);
        unconfirmed++;
        channel.send({ streamToken, ...formatCommit(commit) }, () => {
          unconfirmed--;
          stream.confirm(commit);
          endIfRefused();
        });
        rest();
      },
      refuse(error) {
        failure ??= asFailure(error);
        endIfRefused();
      },
      closed() {
        clearTimeout(idle);
        stream.close();
      },
    };
  };
