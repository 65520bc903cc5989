import type { Failure } from '../failure.ts';
import type { Commit, StoredDocument } from '../store.ts';
import { formatTime } from '../time.ts';

/** A document in wire format; its name starts with the database's. */
export const formatDocument = (
  database: string,
  { path, fields, created, updated }: StoredDocument,
) => ({
  name: `${database}/documents/${path}`,
  fields,
  createTime: formatTime(created),
  updateTime: formatTime(updated),
});

/** The response to a batch of writes. */
export function formatCommit({ time, transformResults }: Commit) {
  const updateTime = formatTime(time);
  return {
    writeResults: transformResults.map((results) => ({ updateTime, transformResults: results })),
    commitTime: updateTime,
  };
}

export const formatFailure = ({ code, status, message }: Failure) => ({
  error: { code, status, message },
});
