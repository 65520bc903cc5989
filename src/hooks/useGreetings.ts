import { useEffect, useState } from 'react';
import { plainError } from '../utils/cloud/plainError.ts';
import { type Greeting, subscribeToGreetings } from '../utils/greetings/savedGreetings.ts';

type Followed = { uid: string; greetings?: Greeting[]; error?: string };

/** A user's saved messages, live and the newest first; undefined until they are there. */
export function useGreetings(uid: string | undefined): Omit<Followed, 'uid'> {
  const [followed, setFollowed] = useState<Followed>();
  useEffect(() => {
    if (!uid) return;
    const failed = 'Your messages could not be loaded.';
    return subscribeToGreetings(
      uid,
      (greetings) => setFollowed({ uid, greetings }),
      (error) => setFollowed({ uid, error: plainError(error, { failed }) }),
    );
  }, [uid]);
  return followed && followed.uid === uid ? followed : {};
}
