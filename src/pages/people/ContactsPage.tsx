/*
 * Assembles the People screen for the signed-in user and turns the results of actions into toasts.
 * The provider holds the shared state, so Outcome has to stand inside it: actions set an error or
 * a notice there, and Outcome's effects react to the change.
 */
import { useEffect } from 'react';
import { SEO } from '../../components/head/SEO.tsx';
import { WORKSPACE_PAGE_CLASS } from '../../components/ui/styles.ts';
import { useToastNotices } from '../../components/ui/ToastRegion.tsx';
import { useAuth } from '../../utils/account/useAuth.ts';
import { PossibleDuplicatesPanel } from './duplicates/PossibleDuplicatesPanel.tsx';
import { FormHeading, FormPanel } from './form/FormPanel.tsx';
import { SavedPeople } from './list/SavedPeople.tsx';
import { PeopleHeader } from './PeopleHeader.tsx';
import { PeopleLog } from './PeopleLog.tsx';
import { PeoplePageProvider, usePeoplePage } from './PeoplePageProvider.tsx';

/** The People screen. */
export default function ContactsPage() {
  // The id also keys the provider, so another account remounts it and inherits no state from the
  // previous user.
  const uid = useAuth().currentUser?.uid;
  if (!uid) return null;
  return (
    <PeoplePageProvider key={uid} userId={uid}>
      <SEO title="People" path="/contacts" noIndex />
      <PeopleLog />
      <div className={WORKSPACE_PAGE_CLASS}>
        <PossibleDuplicatesPanel />
        <div className="mb-6 grid items-end sm:mb-10 gap-x-6 gap-y-4 sm:grid-cols-[1fr_auto]">
          <PeopleHeader />
          <FormHeading />
        </div>
        <Outcome />
        <FormPanel />
        <SavedPeople />
      </div>
    </PeoplePageProvider>
  );
}

/** Shows the last action's result as a toast; an error stays until the next action. */
function Outcome() {
  const { error, showError, notice } = usePeoplePage();
  const { toast } = useToastNotices();
  useEffect(() => {
    if (!error) return;
    return toast({
      title: error,
      variant: 'destructive',
      stays: true,
      // Without this reset, setting the same text again would be no change to React, and no toast
      // would appear.
      onClosed: () => showError(''),
    });
  }, [error, showError, toast]);
  useEffect(() => {
    // Each notice is a new object, so equal words still rerun the effect.
    if (notice) return toast(notice);
  }, [notice, toast]);
  return null;
}
