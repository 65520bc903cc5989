/*
 * Draws the icon for a date in a list: the occasion picks the symbol, and the days left pick the
 * moon behind it.
 */
import {
  Award,
  Baby,
  Briefcase,
  Cake,
  CalendarDays,
  Flower2,
  Gem,
  Gift,
  GraduationCap,
  HandHeart,
  Heart,
  HeartPulse,
  type LucideIcon,
  PartyPopper,
  Presentation,
  TreePine,
} from 'lucide-react';
import type { OccasionDisplay } from '#rules/occasionDisplay.ts';
import { moonPhase } from './moonPhase.ts';

/**
 * Typed as a full Record, so an occasion key added to the rules fails type checking until it has
 * an icon here.
 */
const icons: Record<OccasionDisplay['key'], LucideIcon> = {
  birthday: Cake,
  workAnniversary: Briefcase,
  anniversary: Heart,
  graduation: GraduationCap,
  wedding: Gem,
  newBaby: Baby,
  getWell: HeartPulse,
  newYear: PartyPopper,
  christmas: TreePine,
  thankYou: HandHeart,
  congratulations: Award,
  sympathy: Flower2,
  valentinesDay: Heart,
  meeting: Presentation,
  holiday: Gift,
  custom: CalendarDays,
};

/**
 * A given className replaces the default size-12, so it must set a size itself.
 */
type Props = { occasion: OccasionDisplay['key']; daysAway?: number; className?: string };

/** A date's list icon: its moon phase with the occasion's icon on top. */
export function OccasionMoon({ occasion, daysAway, className = 'size-12' }: Props) {
  const Icon = icons[occasion];
  return (
    <span aria-hidden className={`${moonPhase(daysAway)} ${className}`}>
      <Icon className="size-5" strokeWidth={1.75} />
    </span>
  );
}
