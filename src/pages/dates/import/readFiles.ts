/*
 * Turns the files a user chose into one list of import entries. readDateFiles picks a reader for
 * each file by its name's ending, reads the files one after another, and adds up their entries and
 * contacts. The contact count serves only to word the error when no entry was found.
 */
import { isChunkLoadError } from '../../../utils/browser/lazyModule.ts';
import { logger } from '../../../utils/browser/logger.ts';
import { plainError } from '../../../utils/cloud/plainError.ts';
import { parseIcsEntries } from './calendarFile.ts';
import { parseVCardFile } from './contactCards.ts';
import type { ImportEntry } from './importEntry.ts';
import { decodeVCardBytes } from './vCardLines.ts';

const kinds = [
  {
    format: 'ICS',
    endings: /\.ics$/i,
    failed: "Failed to read calendar file. Make sure it's a valid .ics export",
    read: async (file: File) => ({
      contacts: 0,
      entries: await parseIcsEntries(await file.text()),
    }),
  },
  {
    format: 'vCard',
    endings: /\.(vcf|vcard)$/i,
    failed: "Failed to read contacts file. Make sure it's a vCard (.vcf) export",
    // Being async, this turns an error thrown while parsing into a rejection, which the catch in
    // readDateFiles relies on.
    read: async (file: File) =>
      parseVCardFile(decodeVCardBytes(new Uint8Array(await file.arrayBuffer()))),
  },
];

function noDatesMessage(files: readonly File[], contacts: number): string {
  const place = files.length > 1 ? 'these files' : 'this file';
  // The calendar kind must stay first in kinds, as it is looked up by position here.
  const hasCalendar = files.some(({ name }) => kinds[0]?.endings.test(name));
  if (hasCalendar || contacts === 0) return `No dates found in ${place}`;
  if (contacts === 1) return 'This contact has no birthday or anniversary saved.';
  return `None of the ${contacts} contacts in ${place} has a birthday or anniversary saved.`;
}

/** The dates in calendar and vCard files. Throws a user-facing error when there are none. */
export async function readDateFiles(files: readonly File[]): Promise<ImportEntry[]> {
  const kindOf = ({ name }: File) => kinds.find(({ endings }) => endings.test(name));
  const entries: ImportEntry[] = [];
  let contacts = 0;
  // Checked before anything is read: one file with another ending rejects the whole selection.
  if (!files.every(kindOf)) throw new Error('Choose a calendar (.ics) or contacts (.vcf) file');
  for (const file of files) {
    const kind = kindOf(file);
    // A file that fails ends the import, and entries of the files before it are dropped.
    const found = await kind?.read(file).catch((cause) => {
      logger.error(`Error parsing ${kind.format}:`, cause);
      const unread = plainError(cause, { failed: 'The file was not read.' });
      // When a part of the app failed to load, the file isn't to blame, so the advice about a
      // valid export is not shown.
      throw new Error(isChunkLoadError(cause) ? unread : kind.failed, { cause });
    });
    contacts += found?.contacts ?? 0;
    entries.push(...(found?.entries ?? []));
  }
  if (entries.length === 0) throw new Error(noDatesMessage(files, contacts));
  return entries;
}
