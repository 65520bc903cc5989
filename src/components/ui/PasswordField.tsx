/*
 * Renders a password input with a button that switches it between hidden and readable text. Label,
 * hint and error come from `FieldFrame`; the remaining props go to the input.
 */
import { Eye, EyeOff } from 'lucide-react';
import { type ComponentProps, useState } from 'react';
import { FieldFrame, type FieldTexts, splitField } from './Field.tsx';
import { ICON_BUTTON_CLASS } from './styles.ts';

/**
 * `type` can't be passed in, because the input's type follows `shown`.
 */
type Props = FieldTexts &
  Omit<ComponentProps<'input'>, 'type'> & {
    /** Called when the password is shown or hidden, so that a second field can follow. */
    onShownChange?: (shown: boolean) => void;
  };

export function PasswordField({ onShownChange, ...props }: Props) {
  const [shown, setShown] = useState(false);
  // `className` ends up in `texts`, so it styles the wrapper and can't replace the input's own
  // classes.
  const { texts, control } = splitField(props);
  const Icon = shown ? EyeOff : Eye;
  return (
    <FieldFrame {...texts}>
      {(frame) => (
        <div className="relative">
          <input
            {...frame}
            {...control}
            type={shown ? 'text' : 'password'}
            className={`${frame.className} pr-12`}
          />
          <button
            type="button"
            tabIndex={-1}
            aria-label={shown ? 'Hide password' : 'Show password'}
            aria-pressed={shown}
            className={`${ICON_BUTTON_CLASS} absolute right-0.5 top-0.5`}
            onClick={() => {
              setShown(!shown);
              // `shown` keeps this render's value after `setShown`, so both lines pass on the same
              // new state.
              onShownChange?.(!shown);
            }}
          >
            <Icon className="size-5" strokeWidth={1.75} aria-hidden />
          </button>
        </div>
      )}
    </FieldFrame>
  );
}
