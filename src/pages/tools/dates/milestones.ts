import {
  ANNIVERSARY_GIFT_THEMES,
  RELATIONSHIP_MILESTONES,
} from '../../../content/tools/relationship-calculator.ts';

/** A milestone counts as passed on its own day. */
export function nextRelationshipMilestone(totalDays: number) {
  const next = RELATIONSHIP_MILESTONES.find(({ days }) => days > totalDays);
  return next && { ...next, daysUntil: next.days - totalDays };
}

/** The last ten milestones that are passed or at most 500 days ahead. */
export const milestoneTimeline = (totalDays: number) =>
  RELATIONSHIP_MILESTONES.filter(({ days }) => days <= totalDays + 500).slice(-10);

/** The theme of the latest anniversary that has one. */
export const anniversaryGiftTheme = (years: number) =>
  ANNIVERSARY_GIFT_THEMES.findLast(({ year }) => year <= years);
