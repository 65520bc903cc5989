import { useIsThere } from '../../hooks/useIsThere.ts';
import { plainError } from '../../utils/cloud/plainError.ts';
import { useToastNotices } from './ToastRegion.tsx';

/**
 * Tells of a save or a send that fails when its form is gone already, by the name that it was for.
 * Returns whether it did.
 */
export function useLateFailure() {
  const { toast } = useToastNotices();
  const isThere = useIsThere();
  return (name: string, error: unknown, failed = 'This may not have been saved.'): boolean => {
    if (isThere.current) return false;
    const description = plainError(error, { failed });
    toast({ title: name, description, variant: 'destructive', stays: true });
    return true;
  };
}
