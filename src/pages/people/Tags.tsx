/*
 * Renders a person's tags as a labelled list of chips, or nothing when there are none.
 */
import { TAG_CLASS } from '../../components/ui/styles.ts';

type Props = { tags: readonly string[]; className?: string };

export function Tags({ tags, className = '' }: Props) {
  // Avoids an empty, labelled list.
  if (tags.length === 0) return null;
  return (
    <ul aria-label="Tags" className={`flex flex-wrap gap-1.5 ${className}`}>
      {tags.map((tag) => (
        <li key={tag} className={`${TAG_CLASS} font-medium`}>
          {tag}
        </li>
      ))}
    </ul>
  );
}
