import { plainError } from '../utils/cloud/plainError.ts';
import { type Greeting, subscribeToGreetings } from '../utils/greetings/savedGreetings.ts';
import { useLive } from './useLive.ts';

/** A user's saved messages, live and newest first; undefined while they load. */
export function useGreetings(uid: string | undefined): { greetings?: Greeting[]; error?: string } {
  const { data, error } = useLive<Greeting[]>(uid, subscribeToGreetings);
  if (error) return { error: plainError(error, { failed: 'Your messages could not be loaded.' }) };
  return { greetings: data };
}
