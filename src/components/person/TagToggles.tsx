import { X } from 'lucide-react';
import { focusFirstButton } from '../../utils/browser/focusFirstButton.ts';
import { ICON_BUTTON_CLASS } from '../ui/styles.ts';
import { ToggleChips } from '../ui/ToggleChips.tsx';

type Props = {
  legend?: string;
  /** All available tags. */
  tags: readonly string[];
  chosen: readonly string[];
  onChange: (chosen: string[]) => void;
  disabled?: boolean;
  /** The user's custom tags, which can be removed from the list while they aren't selected. */
  removable?: readonly string[];
  onRemove?: (tag: string) => void;
};

/** Multi-select for a person's tags, kept in the order they were picked. */
export function TagToggles(props: Props) {
  const { tags, chosen, onChange, removable = [], onRemove, ...others } = props;
  return (
    <ToggleChips
      {...others}
      options={tags.map((tag) => ({ value: tag, label: tag }))}
      chosen={chosen}
      onToggle={(tag, wasChosen) =>
        onChange(wasChosen ? chosen.filter((other) => other !== tag) : [...chosen, tag])
      }
      aside={(tag) =>
        removable.includes(tag) &&
        !chosen.includes(tag) && (
          <button
            type="button"
            aria-label={`Remove custom tag ${tag}`}
            className={ICON_BUTTON_CLASS}
            onClick={({ currentTarget }) => {
              // It goes with its tag.
              focusFirstButton(currentTarget.closest('fieldset'));
              onRemove?.(tag);
            }}
          >
            <X className="size-4" strokeWidth={1.75} aria-hidden />
          </button>
        )
      }
    />
  );
}
