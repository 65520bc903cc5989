const phases = [
  [0, 'moon-today'],
  [1, 'moon-1'],
  [3, 'moon-3'],
  [7, 'moon-7'],
  [14, 'moon-14'],
  [30, 'moon-30'],
] as const;

/** The moon phase for a date that many days away; dark when it is far off, over or unknown. */
export function moonPhase(daysAway = -1): string {
  const phase = phases.find(([days]) => daysAway >= 0 && daysAway <= days);
  return phase ? `moon ${phase[1]}` : 'moon';
}
