import type { Progress } from '../../../components/ui/ProgressBar.tsx';
import { taskState } from '../../../hooks/taskState.ts';
import type { Imported } from './importPeople.ts';

export type CsvResult = Pick<Imported, 'added' | 'updated'> & { reasons: string[] };

/** What an import shows: how far it is, then either its result or a problem. */
type CsvTask = {
  progress?: Progress;
  result?: CsvResult;
  problem?: string;
  /** Why rows were skipped, if nobody was imported. */
  reasons?: string[];
};

type PasteTask = {
  text: string;
  progress?: Progress;
  problem?: string;
  reasons?: string[];
};

export const csvTask = taskState<CsvTask>({}, ({ progress }) => progress !== undefined);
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
