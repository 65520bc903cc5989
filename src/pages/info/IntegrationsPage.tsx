/*
 * Shows the integration cards in a grid passed to InfoPage as children, so they come before the
 * blocks of the page's content. A card's status is a key into INTEGRATION_STATUSES, which holds
 * the text to show.
 */
import { TAG_CLASS } from '../../components/ui/styles.ts';
import {
  INTEGRATION_CARDS,
  INTEGRATION_STATUSES,
  type IntegrationCard,
  integrations,
} from '../../content/info/integrations.ts';
import { Actions } from './Actions.tsx';
import { InfoPage } from './InfoPage.tsx';

export default function IntegrationsPage() {
  return (
    <InfoPage content={integrations}>
      <ul className="grid gap-x-14 sm:grid-cols-2">
        {INTEGRATION_CARDS.map((card) => (
          <Integration key={card.name} {...card} />
        ))}
      </ul>
    </InfoPage>
  );
}

function Integration({ name, icon, status, eyebrow, desc, cta, ctaUrl }: IntegrationCard) {
  // The eyebrow does more than add a line: a card that has one spans all columns, gets a tinted
  // box and makes its action primary. Other cards are plain rows with a line below.
  const look = eyebrow
    ? 'sky-dusk col-span-full mb-4 rounded-card p-6 sm:p-10'
    : 'border-b border-line py-7';
  return (
    <li className={`flex flex-col items-start ${look}`}>
      {eyebrow && <p className="mb-2 text-sm font-semibold">{eyebrow}</p>}
      <h2 className="font-letter text-xl">
        <span aria-hidden className="mr-3">
          {icon}
        </span>
        {name}
      </h2>
      <p className={`mt-2 ${TAG_CLASS}`}>{INTEGRATION_STATUSES[status]}</p>
      <p className="mt-3 mb-5 max-w-prose grow">{desc}</p>
      <Actions actions={[{ to: ctaUrl, label: cta, look: eyebrow ? 'primary' : undefined }]} />
    </li>
  );
}
