import type { Access } from '../access.ts';
import { asFailure } from '../failure.ts';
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
  (access: Access): Opener =>
  (channel, authorization) => {
    let idle: NodeJS.Timeout | undefined;

    /** The client resends the batches after the rejected one on its next stream. */
    function refuse(error: unknown) {
      channel.send(formatFailure(asFailure(error)));
      channel.end();
    }

    function rest(ms = idleMs) {
      clearTimeout(idle);
      idle = setTimeout(() => (channel.isReceiving() ? rest() : channel.end()), ms);
    }

    return {
      receive(message) {
        const { writes } = parseWire(commitRequest, message);
        // The first message is only a handshake; the writes follow.
        if (!writes) {
          channel.send({ streamToken, streamId: 'writes' });
          return rest(openedMs);
        }
        const commit = access(authorization).commit(writes);
        channel.send({ streamToken, ...formatCommit(commit) });
        rest();
      },
      refuse,
      closed: () => clearTimeout(idle),
    };
  };
