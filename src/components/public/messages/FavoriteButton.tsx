/*
 * Shows a heart that is filled while `isFavorite` is true. The button keeps no state, so the
 * parent must update it in `onClick`.
 */
import { Heart } from 'lucide-react';
import { ICON_BUTTON_CLASS } from '../../ui/styles.ts';

type Props = { isFavorite: boolean; title: string; 'aria-label': string; onClick: () => void };

export function FavoriteButton({ isFavorite, ...button }: Props) {
  return (
    <button {...button} type="button" className={`${ICON_BUTTON_CLASS} shrink-0`}>
      <Heart className={`size-5 ${isFavorite ? 'fill-moon' : ''}`} strokeWidth={1.75} aria-hidden />
    </button>
  );
}
