import { peopleCountText } from '../personFacts.ts';

/** Why rows or lines were not imported. */
export function Reasons({ reasons = [] }: { reasons?: string[] }) {
  if (reasons.length === 0) return null;
  return (
    <ul className="mt-2 max-h-64 list-disc space-y-1 overflow-y-auto pl-5 wrap-anywhere">
      {reasons.map((reason) => (
        <li key={reason}>{reason}</li>
      ))}
    </ul>
  );
}

/** Says how many people came without reminders, as in a file that somebody else has exported. */
export const WithoutReminders = ({ count = 0 }: { count?: number }) =>
  count > 0 && (
    <p role="status" className="text-sm">
      {peopleCountText(count)} came without reminders.
    </p>
  );
