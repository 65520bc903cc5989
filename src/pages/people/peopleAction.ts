/** Logs a user's action and the milestones they have reached. */
export type Log = {
  action: (name: string, details?: Record<string, unknown>) => void;
  reached: (step: string, details?: Record<string, unknown>) => void;
};

/** An action of the People screen, with its messages. */
export type PeopleAction<Result> = {
  call: (userId: string) => Promise<Result>;
  record?: (log: Log, result: Result) => void;
  success?: string | ((result: Result) => string);
  after?: (result: Result) => void;
  /** The start of the error message: what failed. */
  lead: string;
  /** Handles an error elsewhere. Returns whether it did. */
  caught?: (error: unknown) => boolean;
  /** Shows the error message where the user is looking, in place of the screen's error line. */
  showProblem?: (message: string) => void;
  /** Disables all list actions meanwhile. */
  blocksPage?: boolean;
};

/** Infers the action's result type from its call. */
export const peopleAction = <Result>(action: PeopleAction<Result>) => action;
