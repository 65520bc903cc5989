/*
 * Lists the use cases as cards, handed to InfoPage as children and so placed before the content's
 * own blocks. The data comes from static content, and a title serves as the React key, so titles
 * must be unique.
 */
import { Link } from 'react-router';
import { LINK_CLASS } from '../../components/ui/styles.ts';
import { USE_CASES, useCases } from '../../content/info/useCases.ts';
import { InfoPage } from './InfoPage.tsx';

/**
 * The description list grows to fill its card, which keeps the guide links of one row level even
 * when the texts differ in length.
 */
export default function UseCasesPage() {
  return (
    <InfoPage content={useCases}>
      <ul className="grid gap-x-14 gap-y-8 sm:grid-cols-2">
        {USE_CASES.map(({ title, save, remind, guide }) => (
          <li key={title} className="flex flex-col items-start border-b border-line pb-5">
            <h2 className="font-letter text-2xl">{title}</h2>
            <dl className="mt-3 mb-2 grid grow grid-cols-[auto_1fr] content-start gap-x-4 gap-y-2">
              <dt className="font-semibold">Save: </dt>
              <dd>{save}</dd>
              <dt className="font-semibold">Remind me: </dt>
              <dd>{remind}</dd>
            </dl>
            <Link to={guide.to} className={LINK_CLASS}>
              {guide.label}
            </Link>
          </li>
        ))}
      </ul>
    </InfoPage>
  );
}
