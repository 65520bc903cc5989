import type { Access } from './access.ts';
import { asFailure } from './failure.ts';
import { formatCommit, formatFailure } from './format.ts';
import type { Opener } from './webchannel.ts';
import type { Write } from './writes.ts';

/** An idle stream would hold one of the six connections that a browser opens to one port. */
const idleMs = 1000;
const streamToken = Buffer.from('token').toString('base64');

/** Applies one client's batches in their order and confirms each. */
export const serveWrite =
  (access: Access): Opener =>
  (channel, headers) => {
    let idle: NodeJS.Timeout | undefined;
    return {
      receive({ writes }: { writes?: Write[] }) {
        clearTimeout(idle);
        try {
          const commit =
            writes && formatCommit(access(headers.get('authorization')).commit(writes));
          channel.send({ streamToken, ...(commit ?? { streamId: 'writes' }) });
          idle = setTimeout(() => channel.end(), idleMs);
        } catch (error) {
          // The client sends the batches behind the refused one again, on its next stream.
          channel.send(formatFailure(asFailure(error)));
          channel.end();
        }
      },
      closed: () => clearTimeout(idle),
    };
  };
