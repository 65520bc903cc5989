import { FirebaseError } from 'firebase/app';
import { limitTime } from '../limitTime.ts';

const longestWait = 15_000;

/** Fails if an answer takes too long: on a dead connection, the SDK waits forever. */
export const answerInTime = <Answer>(answer: Promise<Answer>): Promise<Answer> =>
  limitTime(answer, longestWait, () => {
    throw new FirebaseError('deadline-exceeded', 'The server did not answer.');
  });
