import type { Caller } from '../caller.ts';
import { denied, Failure } from './failure.ts';
import { toData } from './plain.ts';
import { promisedFields, type Query } from './query.ts';
import { answerRepetition } from './repetition.ts';
import { isAllowed, type Operation } from './rules.ts';
import { type Change, documentPath, ownerOf, type Scope, type Store } from './store.ts';
import { type Fields, pathOf } from './values.ts';
import type { Write } from './writes.ts';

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
    const isAdministrator =
      Boolean(administrator) && caller?.emailVerified === true && caller.email === administrator;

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

    function admit({ path, before, after }: Change, write: Write) {
      const changed = write.delete ? 'delete' : before ? 'update' : 'create';
      const operation = write.verify ? 'get' : changed;
      if (!may(operation, path, before?.fields, after?.fields)) throw denied();
    }

    return {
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

      commit(writes: Write[]) {
        try {
          return store.commit(writes, admit);
        } catch (error) {
          const answer = error instanceof Failure && answerRepetition(store, writes, mayRead);
          if (answer) return answer;
          throw error;
        }
      },
    };
  };
}

export type Access = ReturnType<typeof openAccess>;
export type Reader = ReturnType<Access>;
