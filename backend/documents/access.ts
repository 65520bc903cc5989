import { type Caller, hasAdminAddress } from '../caller.ts';
import { denied, Failure, invalid } from './failure.ts';
import { limits } from './limits.ts';
import { toData } from './plain.ts';
import { promisedFields, type Query } from './query.ts';
import { isAllowed, type Operation } from './rules.ts';
import {
  type Change,
  type Commit,
  documentPath,
  ownerOf,
  type Scope,
  type Store,
} from './store.ts';
import { type Fields, pathOf } from './values.ts';
import { unmetPrecondition, type Write } from './writes.ts';

export type AccessSettings = {
  /** The user of an ID token; undefined if the token has expired or the account is deleted. */
  callerOf: (token: string) => Caller | undefined;
  /** The administrator's e-mail address; if unset, there is no administrator. */
  administrator?: string;
};

/** Applies the access rules to one caller's reads and writes. */
export function openAccess(store: Store, { callerOf, administrator }: AccessSettings) {
  return function accessWith(authorization: string | undefined) {
    const token = authorization?.replace(/^Bearer /, '');
    const caller = token ? callerOf(token) : undefined;
    // The SDK then refreshes its token, and signs out if that fails.
    if (token && !caller) throw new Failure('UNAUTHENTICATED', 'The session has ended.');
    const isAdministrator = hasAdminAddress(caller, administrator);

    const may = (operation: Operation, path: string, before?: Fields, after?: Fields) =>
      isAllowed({
        caller,
        isAdministrator,
        operation,
        path,
        before: before && toData(before),
        after: after && toData(after),
      });

    const mayRead = (path: string) => may('get', path, store.read(path)?.fields);

    function mayWrite({ path, before, after }: Change, write: Write) {
      // An unmet precondition tells whether the document exists, so reporting it is a read.
      if (write.verify || unmetPrecondition(write, path, before)) {
        return may('get', path, before?.fields);
      }
      const operation = write.delete ? 'delete' : before ? 'update' : 'create';
      return may(operation, path, before?.fields, after?.fields);
    }

    return {
      uid: caller?.uid,
      mayRead,

      /** The document's path; throws unless the caller may read it. */
      path(name: string): string {
        const path = documentPath(name);
        if (!mayRead(path)) throw denied();
        return path;
      },

      /**
       * The documents that a query scans: its collection, narrowed to one owner if it filters by
       * `userId`.
       */
      scope(parent: string, { from, where }: Query): Scope {
        const [source] = from;
        const collection = pathOf(`${parent}/${source?.collectionId}`);
        const promised = promisedFields(where);
        if (source?.allDescendants || !may('list', collection, promised)) throw denied();
        return { collection, owner: ownerOf(promised) };
      },

      /** Whether the caller may read all of a scope, and not just what a query's filters select. */
      mayReadAll: ({ collection, owner }: Scope) =>
        may('list', collection, owner === undefined ? {} : { userId: { stringValue: owner } }),

      /** `alongside` runs further SQL in the same transaction. */
      commit(writes: Write[], alongside?: (commit: Commit) => void) {
        let bytes = 0;
        function admit(change: Change, write: Write) {
          if (!mayWrite(change, write)) throw denied();
          bytes += JSON.stringify(change).length;
          if (bytes > limits.batchBytes) throw invalid('The batch changes too much at once.');
        }
        return store.commit(writes, { admit, alongside });
      },
    };
  };
}

export type Access = ReturnType<typeof openAccess>;
export type Reader = ReturnType<Access>;
