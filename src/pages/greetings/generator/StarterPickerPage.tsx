/*
 * Puts the generator card into the workspace, to pick a starter for one reminder. The reminder
 * comes from the query's `for`, which the generator turns into a path; the back link and the
 * card's "Use for the reminder" both lead there.
 */
import { ArrowLeft } from 'lucide-react';
import { Link } from 'react-router';
import { SEO } from '../../../components/head/SEO.tsx';
import { LINK_CLASS, WORKSPACE_PAGE_CLASS } from '../../../components/ui/styles.ts';
import { GeneratorCard } from './GeneratorCard.tsx';
import { useGenerator } from './useGenerator.ts';

/** The generator inside the workspace, where it picks a starter for one reminder. */
export default function StarterPickerPage() {
  // Without a valid date ID, `reminderPath` is undefined: the back link then goes to /home, and
  // the card has no button for using the text.
  const generator = useGenerator();
  return (
    <div className={WORKSPACE_PAGE_CLASS}>
      <SEO
        title="Pick a starter message"
        description="Pick a starter message for your reminder."
        path="/greeting-generator"
        noIndex
      />
      <Link to={generator.reminderPath ?? '/home'} className={LINK_CLASS}>
        <ArrowLeft className="size-5" strokeWidth={1.75} aria-hidden />
        Back to the reminder
      </Link>
      <h1 className="mt-2 font-letter text-3xl">Pick a starter message</h1>
      <p className="mt-2 mb-7 text-ink-soft">
        Get one, then use it for the reminder. You can still change any word there.
      </p>
      <GeneratorCard generator={generator} signedIn inApp />
    </div>
  );
}
