/*
 * Collects a name, a date and an occasion, and keeps them in a pending store while the visitor
 * signs up. What is typed overlays the defaults and is checked on each render, but errors appear
 * only after a failed submit. A valid submit stashes the date, then navigates to sign-up with the
 * link under which it is to be saved. A sign-up press reported by useSignupPress stashes it as
 * well. When the visitor comes back, the first render restores the stash if it belongs to this
 * form.
 */
import { type FormEvent, type ReactNode, useEffect, useRef, useState } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { useSignupPress } from '../../hooks/useSignupPress.ts';
import { IS_PRERENDERING, isEmbeddedView } from '../../utils/browser/environment.ts';
import { checkFirstDate } from '../../utils/firstDate/checkFirstDate.ts';
import {
  FIRST_DATE_OCCASIONS,
  findFirstDatePick,
  firstDateOccasion,
  firstDatePreset,
} from '../../utils/firstDate/firstDatePicks.ts';
import {
  clearPendingFirstDate,
  readPendingFirstDate,
  stashPendingFirstDate,
} from '../../utils/firstDate/pendingFirstDate.ts';
import {
  type CampaignTags,
  saveDateLink,
  signupReturnLink,
} from '../../utils/firstDate/saveDateLink.ts';
import { useFirstDateFunnel } from '../../utils/firstDate/useFirstDateFunnel.ts';
import { SelectField } from '../ui/SelectField.tsx';
import { PRIMARY_BUTTON_CLASS } from '../ui/styles.ts';
import { NameAndDateFields } from './NameAndDateFields.tsx';

type OccasionKey = keyof typeof FIRST_DATE_OCCASIONS;

/**
 * Holds only what was changed or restored; a missing field falls back to its default.
 */
type Typed = { name?: string; eventDate?: string; occasion?: OccasionKey };

const occasionOptions = Object.values(FIRST_DATE_OCCASIONS).map(({ key, eventType }) => ({
  value: key,
  label: eventType,
}));

type Props = {
  /** Names the form's placement for analytics, such as "home_hero". */
  surface: string;
  tags?: CampaignTags;
  title?: string;
  titleAs?: 'h2' | 'p';
  intro?: string;
  defaultName?: string;
  defaultOccasion?: OccasionKey;
  /** Forms further down a page count as seen once they come into view. */
  countWhenVisible?: boolean;
  buttonClassName?: string;
  className?: string;
  /** Rendered beside the button. */
  children?: ReactNode;
};

/** Collects a visitor's first person and date, which are saved after sign-up. */
export function PublicFirstDateForm({
  surface,
  tags,
  title = 'Who do you never want to forget?',
  titleAs: Title = 'h2',
  intro,
  defaultName = '',
  defaultOccasion = 'birthday',
  countWhenVisible = false,
  buttonClassName = PRIMARY_BUTTON_CLASS,
  className = '',
  children,
}: Props) {
  // "home_hero" becomes "home-hero-first-date". The ids of the fields, title and hint are built on
  // it, so a surface may appear only once on a page.
  const id = `${surface.replace(/[^a-z0-9]+/gi, '-')}-first-date`;
  const navigate = useNavigate();
  const embedded = isEmbeddedView(useLocation().search);
  // This link also identifies a stash: the one written by keep() is compared with it on return, so
  // both must be built from the same tags.
  const linkFor = (add: OccasionKey) => saveDateLink({ add, tags, signedIn: true });

  /** What the visitor typed before they went to sign up and came back. */
  const [kept] = useState((): Typed | undefined => {
    const pending = readPendingFirstDate();
    // Accepts a stash only if this form could have written it, for any occasion it offers. Other
    // tags give another link, and the form starts without it.
    if (!pending || !occasionOptions.some(({ value }) => linkFor(value) === pending.link)) return;
    const occasion = firstDateOccasion(pending.eventType)?.key;
    // A form that asks for somebody's date is not for another one's.
    const isTheirs = pending.name === defaultName && occasion === defaultOccasion;
    // With the default "Mom" and birthday, a stash for another name or occasion is ignored.
    // Without a default name, any name is restored.
    if (defaultName && !isTheirs) return;
    return { name: pending.name, eventDate: pending.eventDate, occasion };
  });
  const [typed, setTyped] = useState<Typed>(kept ?? {});
  // Defaults replace only undefined, so a name the visitor has cleared stays empty and does not
  // jump back to the default.
  const { name = defaultName, eventDate = '', occasion = defaultOccasion } = typed;
  const [errors, setErrors] = useState<{ name?: string; date?: string }>({});
  const { ref, seen } = useSeen<HTMLFormElement>(!countWhenVisible);
  const funnel = useFirstDateFunnel({
    active: seen && !embedded && !IS_PRERENDERING,
    entry: 'inline_form',
    surface,
  });

  const { eventType } = FIRST_DATE_OCCASIONS[occasion];
  const problem = checkFirstDate({ name, date: eventDate, eventType });

  /** Keeps the typed date while its visitor signs up. Returns the link under which it is saved. */
  function keep(): string {
    const link = linkFor(occasion);
    const pick = findFirstDatePick(name);
    // A pick without a name counts as no pick, and the preset then rests on the occasion alone.
    const preset = firstDatePreset(pick?.name ? pick : undefined, FIRST_DATE_OCCASIONS[occasion]);
    const { key, relationship } = preset;
    const date = { name, eventDate, eventType, relationship };
    stashPendingFirstDate({ ...date, preset: key, surface, link });
    funnel.submitted();
    return link;
  }
  // Leaving through sign-up keeps a complete date without a submit. An incomplete form clears the
  // stash only if it was restored here, so one left by another form survives.
  useSignupPress(() => {
    if (!problem) keep();
    else if (kept) clearPendingFirstDate(); // Somebody else's name was typed over it, or none.
  });
  // Has to follow the hooks above. An embedded view renders nothing, and its funnel is inactive
  // too.
  if (embedded) return null;

  const change = (values: Typed) => {
    setTyped((now) => ({ ...now, ...values }));
    // Editing the name clears only the name's error. A new date or occasion clears the date's
    // error, since the date is checked together with the event type.
    setErrors((now) => ({
      name: 'name' in values ? undefined : now.name,
      date: 'name' in values ? now.date : undefined,
    }));
  };

  function submit(event: FormEvent) {
    event.preventDefault();
    if (problem) {
      funnel.problem(problem.reason);
      setErrors(problem.errors);
      // If both fields are wrong, the name gets the focus first. The suffixes must match the ids
      // given to NameAndDateFields below.
      document.getElementById(`${id}-${problem.errors.name ? 'name' : 'date'}`)?.focus();
      return;
    }
    // keep() runs while the arguments are being built, so the date is stashed before the page
    // changes.
    navigate(...signupReturnLink({ link: keep(), signup: true, tags }));
  }

  return (
    <form
      ref={ref}
      id={id}
      noValidate
      data-site-footer-cta=""
      aria-labelledby={`${id}-title`}
      className={className}
      onSubmit={submit}
    >
      <Title id={`${id}-title`} className="font-letter text-xl">
        {title}
      </Title>
      {intro && <p className="mt-2">{intro}</p>}
      <div className="mt-4 grid gap-4 sm:grid-cols-[minmax(0,1fr)_minmax(10.5rem,1fr)_minmax(9.5rem,1fr)]">
        <NameAndDateFields
          id={`${id}-name`}
          dateId={`${id}-date`}
          name={name}
          eventDate={eventDate}
          errors={errors}
          placeholder="e.g. Mom"
          funnel={funnel}
          onChange={change}
        />
        <SelectField
          id={`${id}-occasion`}
          label="Occasion"
          value={occasion}
          options={occasionOptions}
          onChange={(chosen) => change({ occasion: chosen })}
        />
      </div>
      <div className="mt-5 flex flex-wrap items-center gap-x-6 gap-y-3">
        <button type="submit" aria-describedby={`${id}-next`} className={buttonClassName}>
          Remind me the day before
        </button>
        {children}
      </div>
      <p id={`${id}-next`} className="mt-3 text-sm">
        Next, sign up with Google or email and we save it. Only you get the reminder.
      </p>
    </form>
  );
}

/** Whether an element has been on screen, or counts as such from the start. */
function useSeen<Element extends HTMLElement>(fromStart: boolean) {
  const ref = useRef<Element>(null);
  const [seen, setSeen] = useState(fromStart);
  useEffect(() => {
    // Nothing is observed when the form counts as seen from the start or renders no element. Once
    // seen is true it never turns back: the cleanup disconnects the observer and the next run
    // stops here.
    if (seen || !ref.current) return;
    const observer = new IntersectionObserver((entries) => {
      if (entries.some(({ isIntersecting }) => isIntersecting)) setSeen(true);
    });
    observer.observe(ref.current);
    return () => observer.disconnect();
  }, [seen]);
  return { ref, seen };
}
