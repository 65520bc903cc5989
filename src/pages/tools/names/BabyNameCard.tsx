/*
 * Shows one baby name as a card that can be opened for more detail. It keeps no state: the parent
 * decides whether the card is open or a favorite, and clicks go back through the two callbacks.
 * The meaning and origin are there in both states, while the traits, popularity and signup link
 * are rendered only when open. The card's id is built from the name, and the page uses it to find
 * and focus the card.
 */
import { FavoriteButton } from '../../../components/public/messages/FavoriteButton.tsx';
import { SessionLink, signupLink } from '../../../components/signup/SessionLink.tsx';
import { ExpandableCard } from '../../../components/tools/ExpandableCard.tsx';
import { SECONDARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import { offer } from '../../../content/tools/baby-names.ts';
import type { BabyNameRecord } from '../../../content/tools/names/babyNames.ts';

const genderSigns = { F: '♀', M: '♂', U: '⚧' };

type Props = {
  record: BabyNameRecord;
  open: boolean;
  onToggle: () => void;
  isFavorite: boolean;
  onToggleFavorite: () => void;
};

export function BabyNameCard({ record, open, onToggle, isFavorite, onToggleFavorite }: Props) {
  // Popularity works like a rank, where lower is more common: 20 still reads "Very common", 21
  // reads "Common".
  const { name, meaning, origin, gender, traits, popularity, element } = record;
  // Names what a click will do, not the current state. The aria-label adds the name, so that the
  // hearts of different cards can be told apart.
  const heartLabel = isFavorite ? 'Remove from favorites' : 'Add to favorites';
  return (
    <ExpandableCard
      id={`name-${name}`}
      emoji={element}
      title={
        <>
          {name} <span className="font-sans text-xl text-ink-soft">{genderSigns[gender]}</span>
        </>
      }
      open={open}
      onToggle={onToggle}
      corner={
        <FavoriteButton
          title={heartLabel}
          aria-label={`${heartLabel}: ${name}`}
          isFavorite={isFavorite}
          onClick={onToggleFavorite}
        />
      }
    >
      <p className="italic">"{meaning}"</p>
      <p className="text-sm text-ink-soft">Origin: {origin}</p>
      {open && (
        <>
          <dl className="mt-4 border-t border-line [&_dt]:mt-3 [&_dt]:text-sm [&_dt]:text-ink-soft">
            <dt>Personality Traits</dt>
            <dd>{traits}</dd>
            <dt>Popularity</dt>
            <dd>{popularity <= 20 ? 'Very common' : 'Common'} (approximate)</dd>
          </dl>
          <SessionLink
            to={signupLink(offer.signup.source)}
            signedInLabel={offer.signup.signedInLabel}
            className={`mt-4 w-full text-center text-sm ${SECONDARY_BUTTON_CLASS}`}
          >
            Never forget {name}'s birthday → Save free
          </SessionLink>
        </>
      )}
    </ExpandableCard>
  );
}
