import { X } from 'lucide-react';
import { SEO } from '../../components/head/SEO.tsx';
import { Message } from '../../components/ui/Message.tsx';
import { ICON_BUTTON_CLASS, WORKSPACE_PAGE_CLASS } from '../../components/ui/styles.ts';
import { useAuth } from '../../utils/account/useAuth.ts';
import { PossibleDuplicatesPanel } from './duplicates/PossibleDuplicatesPanel.tsx';
import { FormHeading, FormPanel } from './form/FormPanel.tsx';
import { SavedPeople } from './list/SavedPeople.tsx';
import { PeopleHeader } from './PeopleHeader.tsx';
import { PeopleLog } from './PeopleLog.tsx';
import { PeoplePageProvider, usePeoplePage } from './PeoplePageProvider.tsx';

/** The People screen. */
export default function ContactsPage() {
  const uid = useAuth().currentUser?.uid;
  if (!uid) return null;
  return (
    <PeoplePageProvider key={uid} userId={uid}>
      <SEO title="People" path="/contacts" noIndex />
      <PeopleLog />
      <div className={WORKSPACE_PAGE_CLASS}>
        <PossibleDuplicatesPanel />
        <div className="grid items-end gap-x-6 gap-y-4 sm:grid-cols-[1fr_auto]">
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

/** The last action's result. Sticky, so that it is visible anywhere in the list. */
function Outcome() {
  const { error, showError, notice } = usePeoplePage();
  return (
    <div className="pointer-events-none sticky top-20 z-20 my-2 grid min-h-13 content-center">
      <Message tone="error" className="pointer-events-auto shadow-float">
        {error && (
          <span className="flex items-start justify-between gap-3">
            {error}
            <button
              type="button"
              aria-label="Close"
              className={`${ICON_BUTTON_CLASS} -my-3 -mr-3 shrink-0`}
              onClick={() => showError('')}
            >
              <X className="size-5" strokeWidth={1.75} aria-hidden />
            </button>
          </span>
        )}
      </Message>
      <Message tone="success" className="shadow-float">
        {notice}
      </Message>
    </div>
  );
}
