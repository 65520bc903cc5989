/*
 * Renders the list of suggested collections. On the first render it gathers the viewed paths,
 * whether favorites exist and the current month, and keeps the resulting picks in state. Each pick
 * carries the reason that chose it, which supplies the caption, the icon and half of the list key.
 */
import { CalendarDays, Heart, type LucideIcon, TrendingUp } from 'lucide-react';
import { useState } from 'react';
import { stored } from '../../../utils/browser/storage.ts';
import {
  PROFILE_STORAGE_KEYS,
  readProfile,
  trackRecommendationClick,
} from '../../../utils/site/browsingProfile.ts';
import { COLLECTION_GRID_CLASS, CollectionLink } from './CollectionLink.tsx';
import { getPersonalizedRecommendations, REASONS } from './recommendations.ts';

/**
 * Partial, because 'content-based' has no icon; such a pick shows its reason text alone.
 */
const markers: Partial<Record<keyof typeof REASONS, LucideIcon>> = {
  collaborative: Heart,
  seasonal: CalendarDays,
  popular: TrendingUp,
};

const favorites = stored(PROFILE_STORAGE_KEYS.favorites, 'local', {
  read: (found) => (Array.isArray(found) ? found : undefined),
});

/** Collections picked from what this browser has viewed. The picks don't change while shown. */
export function RecommendedForYou() {
  // The initializer runs once per mount, so views recorded later can't reshuffle the list.
  // getMonth() counts from 0: July gives 6 and becomes 7.
  const [picks] = useState(() =>
    getPersonalizedRecommendations({
      viewedPaths: readProfile().recentlyViewed.map(({ path }) => path),
      hasFavorites: Boolean(favorites.get()?.length),
      month: new Date().getMonth() + 1,
    }),
  );
  return (
    <section aria-labelledby="recommended">
      <h2 id="recommended" className="font-letter text-2xl">
        Recommended for You
      </h2>
      <ul className={COLLECTION_GRID_CLASS}>
        {picks.map(({ id, type, path, emoji, title, tones }) => {
          // Capitalized, because JSX takes a lowercase name for an HTML tag.
          const Marker = markers[type];
          return (
            <CollectionLink
              key={`${type} ${id}`}
              to={path}
              onClick={() => trackRecommendationClick(id)}
              emoji={emoji}
              title={title}
              tags={tones.slice(0, 2)}
              text={
                <span className="flex items-center gap-1.5">
                  {Marker && <Marker className="size-4" strokeWidth={1.75} aria-hidden />}
                  {REASONS[type]}
                </span>
              }
            />
          );
        })}
      </ul>
    </section>
  );
}
