import { z } from 'zod';
import { parseCivilDate } from '#rules/civilDate.ts';
import {
  DESKTOP_RECURRENCE_PATTERN,
  type DesktopOccasion,
  MAX_DESKTOP_DATES,
} from '#rules/mac/records.ts';
import { readJson, removeJson, writeJsonAtomically } from './jsonFile.ts';
import { serialQueue } from './serialQueue.ts';
import { entityId, parse } from './validate.ts';

type SavedOccasions = { accountId: string | null; occasions: DesktopOccasion[] };

const signedOut: SavedOccasions = { accountId: null, occasions: [] };

const menuText = (maxLength: number, fallback: string) =>
  z
    .string()
    .catch('')
    .transform(
      (text) =>
        text
          .replace(/\p{Cc}/gu, ' ')
          .trim()
          .slice(0, maxLength) || fallback,
    );

const occasion = z.object({
  id: entityId,
  name: menuText(120, 'Occasion'),
  label: menuText(70, ''),
  date: z
    .string()
    .refine((date) => parseCivilDate(date) !== null)
    .transform((date) => date.slice(0, 10)),
  recurrence: z.string().regex(DESKTOP_RECURRENCE_PATTERN),
});

const payloadSchema = z.object({
  accountId: entityId,
  // An invalid entry is dropped; it doesn't spoil the list.
  occasions: z
    .array(z.unknown())
    .transform((list) =>
      list.slice(0, MAX_DESKTOP_DATES).flatMap((entry) => occasion.safeParse(entry).data ?? []),
    ),
});

const fileSchema = payloadSchema.extend({ version: z.literal(1) });

/** The main process's copy of the dates, for when the window is closed or the Mac is offline. */
export class OccasionStore {
  state = signedOut;
  readonly #path: string;
  /** Without it, a slow save could bring a signed-out user's dates back to disk. */
  readonly #serialize = serialQueue();

  constructor(path: string) {
    this.#path = path;
  }

  load() {
    return this.#serialize(() => {
      this.state = fileSchema.safeParse(readJson(this.#path)).data ?? signedOut;
    });
  }

  save(payload: unknown) {
    return this.#serialize(async () => {
      const saved = parse(payloadSchema, payload, 'Invalid occasions');
      await writeJsonAtomically(this.#path, { version: 1, ...saved });
      this.state = saved;
    });
  }

  clear() {
    return this.#serialize(() => {
      this.state = signedOut;
      return removeJson(this.#path);
    });
  }
}
