import { execFileSync } from 'node:child_process';
import type { Stats } from 'node:fs';

const maxLength = 16_384;

/** Type and permissions, marker, links, owner, group, size, time, path. */
const STATUS_LINE =
  /^[d-][rwxstST-]{9}([+@]?)\s+(\d+)\s+(\d+)\s+(\d+)\s+(\d+)\s+[A-Z][a-z]{2}\s+\d{1,2}\s+\d\d:\d\d:\d\d\s+\d{4} (.*)$/;

/** The entry that macOS puts on home folders. The UUID is the group "everyone". */
const DENY_DELETE = /^\s+\d+: (group:everyone|ABCDEFAB-CDEF-ABCD-EFAB-CDEF0000000C) deny delete$/;

/** Node has no API for access-control lists. */
export const readAcl = (path: string, timeout: number): string =>
  execFileSync('/bin/ls', ['-lndeT', path], {
    env: { PATH: '/usr/bin:/bin', LANG: 'C', LC_ALL: 'C' },
    encoding: 'utf8',
    maxBuffer: maxLength,
    timeout,
  });

/** Whether a listing describes this very file, and grants nobody more than its mode says. */
export function isSafeAcl(listing: string, path: string, status: Stats, isDedicated: boolean) {
  if (listing.length > maxLength || /[\r\n\0]/.test(path)) return false;
  const [first = '', ...entries] = listing.trimEnd().split('\n');
  const [, marker, ...listed] = STATUS_LINE.exec(first) ?? [];
  const actual = [status.nlink, status.uid, status.gid, status.size, path];
  if (listed.join() !== actual.join()) return false;
  if (entries.length === 0) return marker !== '+';
  return !isDedicated && entries.every((entry) => DENY_DELETE.test(entry));
}
