/*
 * Decides by the route's cardId between creating a group card and showing an existing one. An
 * opened card is read through cardStore and kept with any error in one state value, which is unset
 * while the first read runs. A loaded card goes to CardView together with reload, which reads it
 * again after a signing. An error or an empty result leads to the fallback screen.
 */
import { useEffect, useState } from 'react';
import { useNavigate, useParams } from 'react-router';
import { SEO } from '../../../components/head/SEO.tsx';
import { WaxingMoon } from '../../../components/ui/Loading.tsx';
import { PRIMARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import { plainError } from '../../../utils/cloud/plainError.ts';
import type { GroupCard } from '../../../utils/greetings/groupCards.ts';
import { CardView } from './CardView.tsx';
import { CreateCard } from './CreateCard.tsx';
import { cardStore } from './cardStore.ts';

/** A card for one person that anybody with its link can sign. */
export default function GroupCardPage() {
  const { cardId } = useParams();
  // The key makes React mount a new OpenedCard when the id changes, so the state of one card
  // cannot show under the link of another.
  return cardId ? <OpenedCard key={cardId} cardId={cardId} /> : <CreateCard />;
}

const readCard = async (cardId: string) => (await cardStore()).loadGroupCard(cardId);

const centered =
  'sky-dusk grid min-h-[70dvh] place-content-center justify-items-center gap-6 px-gutter py-section text-center';

function OpenedCard({ cardId }: { cardId: string }) {
  const navigate = useNavigate();
  const [loaded, setLoaded] = useState<{ card?: GroupCard | null; error?: string }>();
  useEffect(() => {
    readCard(cardId).then(
      (card) => setLoaded({ card }),
      (error) =>
        setLoaded({ error: plainError(error, { failed: 'The card could not be loaded.' }) }),
    );
  }, [cardId]);

  async function reload() {
    // If this fails, the card stays on screen as it was.
    const card = await readCard(cardId).catch(() => null);
    // A failed or empty reload is dropped here, because storing it would replace a card already on
    // screen with the error view.
    if (card) setLoaded({ card });
  }

  if (loaded?.card) return <CardView cardId={cardId} card={loaded.card} onSigned={reload} />;
  const head = (title: string, description: string) => (
    <SEO title={title} path={`/group-card/${cardId}`} social={{ title, description }} noIndex />
  );
  if (!loaded) {
    return (
      <div className={centered}>
        {head('Loading Group Card', 'Loading a shared greeting card.')}
        <WaxingMoon />
        <p role="status">Loading group card...</p>
      </div>
    );
  }
  // Both a rejected read and a resolved but empty one end here. The second has no error text, so
  // its heading is "Card not found".
  return (
    <div className={centered}>
      {head('Group Card Not Found', 'This group card link is not available.')}
      <span aria-hidden className="moon size-28 text-3xl">
        😕
      </span>
      <h1 className="max-w-xl font-letter text-2xl">{loaded.error ?? 'Card not found'}</h1>
      <button
        type="button"
        className={PRIMARY_BUTTON_CLASS}
        onClick={() => navigate('/group-card')}
      >
        Create a new card
      </button>
    </div>
  );
}
