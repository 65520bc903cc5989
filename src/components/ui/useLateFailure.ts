import { useIsMounted } from '../../hooks/useIsMounted.ts';
import { useAuth } from '../../utils/account/useAuth.ts';
import { auth } from '../../utils/cloud/cloudClient.ts';
import { plainError } from '../../utils/cloud/plainError.ts';
import { toastAnywhere } from './ToastRegion.tsx';

/**
 * Returns a function that shows an error as a toast if the form that was saved or sent is no longer on
 * the screen. `name` says whom or what the form was for. Returns whether the form is gone.
 */
export function useLateFailure() {
  const isMounted = useIsMounted();
  const uid = useAuth().currentUser?.uid;
  return (name: string, error: unknown, failed = 'This may not have been saved.'): boolean => {
    if (isMounted()) return false;
    // A text says it already, also if the device has gone offline since.
    const description = typeof error === 'string' ? error : plainError(error, { failed });
    // Somebody else may have logged in since.
    if (auth.currentUser?.uid === uid) {
      toastAnywhere({ title: name, description, variant: 'destructive', stays: true });
    }
    return true;
  };
}
