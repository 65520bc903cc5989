/*
 * Draws a four-part meter for a password and names its strength in a status element for screen
 * readers.
 */
import { passwordStrength } from '../../../utils/account/login/passwordRules.ts';

/**
 * Keys must match the words from `passwordStrength`. `Good` is 3, so parts 1 to 3 are filled and
 * part 4 stays pale.
 */
const parts = { Weak: 1, Fair: 2, Good: 3, Strong: 4 };

export function PasswordStrength({ password }: { password: string }) {
  const strength = passwordStrength(password);
  return (
    <div className="mt-2 flex items-center gap-3 text-sm">
      <span aria-hidden="true" className="grid flex-1 grid-cols-4 gap-1">
        {Object.values(parts).map((part) => (
          <span
            key={part}
            className={`h-1.5 rounded-full ${part <= parts[strength] ? 'bg-pine' : 'bg-line'}`}
          />
        ))}
      </span>
      <span role="status" className="w-14 text-right font-medium">
        <span className="sr-only">Password strength: </span>
        {strength}
      </span>
    </div>
  );
}
