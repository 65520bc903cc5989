/**
 * Pairs an id with its label, and turns such options into chips or finds a label by id.
 */
export type Option<Id extends string = string> = { id: Id; label: string };

export const chipsOf = <Id extends string>(options: readonly Option<Id>[]) =>
  options.map(({ id, label }) => ({ value: id, label }));

/**
 * Gives undefined when no option has the id, which React renders as nothing.
 */
export const labelOf = (options: readonly Option[], id: string | undefined) =>
  options.find((option) => option.id === id)?.label;
