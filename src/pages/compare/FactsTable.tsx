/*
 * Turns fact records into a table with one row for each attribute and one column for each service.
 */
import { ResponsiveTable } from '../../components/public/ResponsiveTable.tsx';
import {
  COMPARISON_ATTRIBUTES,
  type Facts,
  OWN_FACTS,
} from '../../content/compare/competitorFacts.ts';

type Props = { label: string; services: (Facts & { name: string })[]; ownNote?: string };

/** Tivalune's facts beside those of other services. */
export function FactsTable({ label, services, ownNote }: Props) {
  // Cells match columns by position only, so Tivalune must come first in both lists and `services`
  // must keep one order.
  return (
    <ResponsiveTable
      label={label}
      columns={[
        { label: 'Tivalune', note: ownNote, highlighted: true },
        ...services.map(({ name }) => ({ label: name })),
      ]}
      rows={COMPARISON_ATTRIBUTES.map(({ key, label }) => ({
        key,
        heading: label,
        cells: [OWN_FACTS, ...services].map((facts) => facts[key]),
      }))}
    />
  );
}
