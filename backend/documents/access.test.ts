/*
 * Commits batches as one user through the access rules, and expects a batch to be refused whole
 * for a single forbidden write.
 */
import { expect, test } from 'vitest';
import { callerOf } from '../../tests/helpers/services.ts';
import { openMemoryDatabase } from '../database/database.ts';
import { openAccess } from './access.ts';
import { openDocuments } from './documents.ts';
import type { Write } from './writes.ts';

test('a rejected batch stays rejected, even if a part of it equals what is stored', () => {
  const documents = openDocuments(openMemoryDatabase(), Date.now);
  const { commit } = openAccess(documents.store, { callerOf })('ada');
  const set = (path: string, userId = 'ada'): Write => ({
    update: { name: `/documents/${path}`, fields: { userId: { stringValue: userId } } },
  });
  commit([set('contacts/1')]);
  // The first two batches open with the write that is already stored, which changes nothing. That
  // must not let the forbidden write after it through.
  const rejected: Write[][] = [
    [set('contacts/1'), { ...set('contacts/2', 'bob'), updateMask: { fieldPaths: ['userId'] } }],
    [set('contacts/1'), { delete: '/documents/users/bob' }],
    [set('emailLogs/1'), set('emailLogs/1')],
  ];
  for (const writes of rejected) expect(() => commit(writes)).toThrow('insufficient permissions');
});
