import type { Handler } from '../../web/http.ts';
import { type AccessSettings, openAccess } from '../access.ts';
import type { Documents } from '../documents.ts';
import { serveListen } from './listen.ts';
import { serveRest } from './rest.ts';
import { serveChannels } from './webchannel.ts';
import { serveWrite } from './writeStream.ts';

/** Serves the document database to the browser SDK, enforcing the access rules. */
export function serveDocuments({
  documents: { store, answers },
  ...settings
}: AccessSettings & { documents: Documents }) {
  const access = openAccess(store, settings);
  const listen = serveListen(store, access);
  const channels = serveChannels(
    new Map([
      ['/google.firestore.v1.Firestore/Listen/channel', listen.open],
      ['/google.firestore.v1.Firestore/Write/channel', serveWrite(access, answers)],
    ]),
  );
  const handleRest = serveRest(store, access);

  const handle: Handler = async (request, response, url) =>
    (await channels.handle(request, response, url)) || handleRest(request, response, url);

  return {
    handle,
    /** Ends all live queries; their clients reconnect as soon as the server is back. */
    close() {
      listen.close();
      channels.close();
    },
  };
}
