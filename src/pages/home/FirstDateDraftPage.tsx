/*
 * Lets a visitor type a first date before having an account, and keeps the draft while they sign
 * up. The page takes its preset from the URL, a kept draft or a chosen chip, and the inner form
 * holds the typed name and date. A valid draft is stashed with its return link before the page
 * navigates on, and that link is how a later visit recognises the draft. Picking a chip drops the
 * stash and starts the form afresh.
 */
import { useEffect, useState } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { SEO } from '../../components/head/SEO.tsx';
import { useSignupPress } from '../../hooks/useSignupPress.ts';
import { sanitizeReturnPath } from '../../utils/account/login/returnPath.ts';
import { checkFirstDate } from '../../utils/firstDate/checkFirstDate.ts';
import { type FirstDatePreset, firstDatePreset } from '../../utils/firstDate/firstDatePicks.ts';
import {
  clearPendingFirstDate,
  firstDateStart,
  type PendingFirstDate,
  readPendingFirstDate,
  stashPendingFirstDate,
} from '../../utils/firstDate/pendingFirstDate.ts';
import {
  campaignTagsOf,
  SIGNUP_FIRST_PARAM,
  signupReturnLink,
} from '../../utils/firstDate/saveDateLink.ts';
import {
  type FirstDateFunnel,
  useFirstDateFunnel,
} from '../../utils/firstDate/useFirstDateFunnel.ts';
import { FirstDateStart, useFieldFocus } from './FirstDateStart.tsx';
import { FirstReminderForm } from './FirstReminderForm.tsx';
import { quickAddIds } from './useQuickAdd.ts';

/** The URL without the signed-out flag: the dashboard saves the date there after sign-up. */
function returnLink(query: string): string {
  // Works on a copy of the query, so the other parameters stay in the link.
  const params = new URLSearchParams(query);
  params.delete(SIGNUP_FIRST_PARAM);
  // If the path check yields an empty value, the birthday link takes its place, so the result is
  // never empty.
  return sanitizeReturnPath(`/home?${params}`) || '/home?add=birthday';
}

/** For signed-out visitors who follow a save-a-date link: they type the date, then sign up. */
export default function FirstDateDraftPage() {
  const { search } = useLocation();
  const navigate = useNavigate();
  const focusField = useFieldFocus();
  const link = returnLink(search);
  const signup = new URLSearchParams(search).get(SIGNUP_FIRST_PARAM) === '1';

  /** A draft left by a visitor who went on to sign-up and came back. */
  const [kept, setKept] = useState(() => {
    // Read once, on mount. A draft stashed under a different link is ignored here but not removed.
    const pending = readPendingFirstDate();
    return pending?.link === link ? pending : undefined;
  });
  const start = firstDateStart(search, kept);
  // start is worked out again on each render, but this state takes just the first pick; later ones
  // come from the chips.
  const [pick, setPick] = useState(start.pick);
  const preset = firstDatePreset(pick, start.occasion);
  const funnel = useFirstDateFunnel({ active: true, entry: signup ? 'public_button' : 'link' });

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs on mount only
  useEffect(() => focusField(kept ? undefined : pick, 300), []);

  function keep(date: { name: string; eventDate: string }) {
    // The form yields only a name and a day, so the occasion and the relationship have to come
    // from the preset.
    const { eventType, relationship } = preset;
    stashPendingFirstDate({ ...date, eventType, relationship, preset: preset.key, link });
  }

  return (
    <>
      <SEO title="Save a date" description="Save a date to be reminded of." path="/home" noIndex />
      <FirstDateStart
        pickKey={pick?.key}
        onPick={(chosen, chip) => {
          // The stash and the kept draft must go together: with kept still set, the form would
          // begin with the old name and date. The form's key includes the draft's id, so it
          // remounts even if the chip leads to the same preset.
          clearPendingFirstDate();
          setKept(undefined);
          setPick(chosen);
          // The short delay lets the remounted form render before its field is looked up by id.
          focusField(chosen, 50, chip);
        }}
      >
        <DraftForm
          key={`${preset.key} ${kept?.id}`}
          preset={preset}
          kept={kept}
          funnel={funnel}
          onKeep={keep}
          onDone={() =>
            navigate(...signupReturnLink({ link, signup, tags: campaignTagsOf(search) }))
          }
        />
      </FirstDateStart>
    </>
  );
}

type DraftProps = {
  preset: FirstDatePreset;
  kept?: PendingFirstDate;
  funnel: FirstDateFunnel;
  /** Called before the visitor goes to sign up, by whichever way. */
  onKeep: (date: { name: string; eventDate: string }) => void;
  onDone: () => void;
};

function DraftForm({ preset, kept, funnel, onKeep, onDone }: DraftProps) {
  const { eventType } = preset;
  // Props are read here at mount only, so a new preset or draft takes effect through the form's
  // key. The ?? operator keeps a draft's name even if it is an empty string.
  const [date, setDate] = useState({
    name: kept?.name ?? preset.name,
    eventDate: kept?.eventDate ?? '',
  });
  const [error, setError] = useState<string>();

  // Worked out on each render but kept silent until a submit copies its text into the error state.
  const problem = checkFirstDate({ name: date.name, date: date.eventDate, eventType });
  function keep() {
    funnel.submitted();
    onKeep(date);
  }
  // An incomplete date is skipped here without an error, so this way to sign-up isn't held back by
  // the form.
  useSignupPress(() => {
    if (!problem) keep();
  });

  function submit() {
    if (problem) {
      funnel.problem(problem.reason);
      setError(problem.errors.date);
      document.getElementById(quickAddIds.date)?.focus();
      return;
    }
    // The draft has to be stashed before onDone navigates away, because the typed values live only
    // in this component's state.
    keep();
    onDone();
  }

  return (
    <FirstReminderForm
      {...date}
      eventType={eventType}
      preset={preset}
      errors={{ date: error }}
      funnel={funnel}
      onChange={(typed) => {
        // A change may carry just one of the two fields, so it is merged over the current values.
        // Any edit clears the error until the next submit.
        setDate({ ...date, ...typed });
        setError(undefined);
      }}
      onSubmit={submit}
      next={
        <p id="quick-contact-draft-next" className="mt-3 text-sm">
          Next, continue with Google or email, and we save it.
        </p>
      }
    />
  );
}
