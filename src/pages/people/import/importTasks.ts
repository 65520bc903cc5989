import type { Progress } from '../../../components/ui/ProgressBar.tsx';
import { taskState } from '../../../hooks/taskState.ts';
import type { GivenEmails, Imported } from './importPeople.ts';

export type CsvResult = Omit<Imported, 'skipped'> & { reasons: string[] };

/** What an import shows: how far it is, then what went wrong, if anything. */
type ImportTask = {
  progress?: Progress;
  problem?: string;
  /** Why rows or lines were skipped. */
  reasons?: string[];
};

export const csvTask = taskState<ImportTask & { result?: CsvResult }>(
  {},
  ({ progress }) => progress !== undefined,
);

type PasteTask = ImportTask & {
  text: string;
  withoutReminders?: number;
  /** While lines are left in the box: they may be of namesakes, whose emails replace none of these. */
  emails?: GivenEmails;
};

/** The lines that were not saved stay in the box, until they are corrected. */
export const pasteTask = taskState<PasteTask>({ text: '' }, ({ text }) => text !== '');

/** How far a running import is. */
export function useImportProgress(uid: string): Progress | undefined {
  const [csv] = csvTask.useState(uid);
  const [paste] = pasteTask.useState(uid);
  return csv.progress ?? paste.progress;
}

/** Whether the controls for importing have something to show to whoever comes back. */
export function hasImportNews(uid: string): boolean {
  const { progress, problem } = csvTask.read(uid);
  return Boolean(progress || problem || pasteTask.read(uid).text);
}
