/** Notes what a user did, and which steps they have reached. */
export type Log = {
  action: (name: string, details?: Record<string, unknown>) => void;
  reached: (step: string, details?: Record<string, unknown>) => void;
};

/** One thing that the screen does to people, with everything that it says about it. */
export type PeopleAction<Result> = {
  call: (userId: string) => Promise<Result>;
  record?: (log: Log, result: Result) => void;
  success?: string | ((result: Result) => string);
  after?: (result: Result) => void;
  /** Begins the sentence about a failure: what did not happen. */
  lead: string;
  /** Shows a failure elsewhere. Those that it leaves alone go to the page's error line. */
  caught?: (error: unknown) => boolean;
  /** Told that the action runs; `page` rests the buttons of all actions on lists meanwhile. */
  busyFlag?: 'page' | ((isBusy: boolean) => void);
};

/** Lets an action's other parts know what its call answers. */
export const peopleAction = <Result>(action: PeopleAction<Result>) => action;
