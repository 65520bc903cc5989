import { expect, test } from 'vitest';
import { callerOf } from '../../tests/helpers/services.ts';
import { openMemoryDatabase } from '../database/database.ts';
import { openAccess } from './access.ts';
import { openDocuments } from './documents.ts';
import type { Write } from './writes.ts';

test('a resent batch is acknowledged but not applied twice', () => {
  const documents = openDocuments(openMemoryDatabase(), Date.now);
  const access = openAccess(documents.store, { callerOf });
  const batch = (action: string): Write[] => [
    {
      update: { name: '/documents/users/ada' },
      updateMask: {},
      updateTransforms: [{ fieldPath: 'actions', increment: { integerValue: '1' } }],
    },
    {
      update: {
        name: '/documents/emailLogs/1',
        fields: { userId: { stringValue: 'ada' }, action: { stringValue: action } },
      },
      updateTransforms: [{ fieldPath: 'createdAt', setToServerValue: 'REQUEST_TIME' }],
    },
  ];
  const first = access('ada').commit(batch('copied'));
  expect(access('ada').commit(batch('copied'))).toEqual(first);
  expect(documents.get('users/ada')).toEqual({ actions: 1 });

  expect(() => access('ada').commit(batch('changed'))).toThrow('insufficient permissions');
  expect(() => access('bob').commit(batch('copied'))).toThrow('insufficient permissions');
});

test('a rejected batch stays rejected, even if a part of it equals what is stored', () => {
  const documents = openDocuments(openMemoryDatabase(), Date.now);
  const { commit } = openAccess(documents.store, { callerOf })('ada');
  const set = (path: string, userId = 'ada'): Write => ({
    update: { name: `/documents/${path}`, fields: { userId: { stringValue: userId } } },
  });
  commit([set('contacts/1')]);
  const rejected: Write[][] = [
    [set('contacts/1'), { ...set('contacts/2', 'bob'), updateMask: { fieldPaths: ['userId'] } }],
    [set('contacts/1'), { delete: '/documents/users/bob' }],
    [set('emailLogs/1'), set('emailLogs/1')],
  ];
  for (const writes of rejected) expect(() => commit(writes)).toThrow('insufficient permissions');
});
