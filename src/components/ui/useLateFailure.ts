import { useIsThere } from '../../hooks/useIsThere.ts';
import { plainError } from '../../utils/cloud/plainError.ts';
import { useToastNotices } from './ToastRegion.tsx';

/**
 * Tells of a save that fails when its form is gone already, by the name that it was for. Returns
 * whether it did.
 */
export function useLateFailure() {
  const { toast } = useToastNotices();
  const isThere = useIsThere();
  return (name: string, error: unknown): boolean => {
    if (isThere.current) return false;
    const description = plainError(error, { failed: 'This may not have been saved.' });
    toast({ title: name, description, variant: 'destructive', stays: true });
    return true;
  };
}
