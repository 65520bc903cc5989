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
  /** The account behind an identity token; undefined when it has expired or the account is gone. */
  callerOf: (token: string) => Caller | undefined;
  /** The administrator's address; without one nobody is. */
  administrator?: string;
};

/** The documents as one caller may see and change them. */
export function openAccess(store: Store, { callerOf, administrator }: AccessSettings) {
  return function accessWith(authorization: string | undefined) {
    const token = authorization?.replace(/^Bearer /, '');
    const caller = token ? callerOf(token) : undefined;
    // The SDK then asks for a new token, and signs out when there is none to be had.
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

      /** The path of a document that the caller may read. */
      path(name: string): string {
        const path = documentPath(name);
        if (!mayRead(path)) throw denied();
        return path;
      },

      /** Where a query looks: its collection, and one owner's documents if its filters say so. */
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
