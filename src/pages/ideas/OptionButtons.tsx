import { onFirstClick } from './onFirstClick.ts';
import type { Option } from './options.ts';

type Props<Row> = {
  options: readonly Row[];
  onChoose: (option: Row) => void;
  /** Given where the buttons show which one is chosen. */
  isChosen?: (option: Row) => boolean;
  /** The accessible name, where it says more than the label. */
  nameOf?: (option: Row) => string;
};

/** The answers to one question, as a grid of large buttons. */
export function OptionButtons<
  Row extends Pick<Option, 'label'> & { icon?: string; desc?: string },
>({ options, onChoose, isChosen, nameOf }: Props<Row>) {
  const onPhones = options.some(({ desc }) => desc) ? 'grid-cols-1' : 'grid-cols-2';
  return (
    <div className={`grid gap-2.5 ${onPhones} ${options.length > 4 ? 'sm:grid-cols-3' : ''}`}>
      {options.map((option) => (
        <button
          key={option.label}
          type="button"
          aria-label={nameOf?.(option)}
          aria-pressed={isChosen?.(option)}
          onClick={onFirstClick(() => onChoose(option))}
          className="min-h-13 rounded-control border border-edge bg-white p-2 font-medium wrap-anywhere transition-colors hover:border-ink aria-pressed:border-ink aria-pressed:bg-moon"
        >
          {option.icon && <span className="block text-xl">{option.icon}</span>}
          {/* A zero-width space lets "Sympathy/support" wrap at its slash. */}
          {option.label.replace(/\/\b/, '/\u200b')}
          {option.desc && (
            <span className="block text-sm font-normal text-ink-soft"> {option.desc}</span>
          )}
        </button>
      ))}
    </div>
  );
}
