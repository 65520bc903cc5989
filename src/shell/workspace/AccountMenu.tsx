/*
 * Shows a round button with the user's initial and, below it, a menu with account links and a
 * log-out entry. Two separate states can show the menu: `open`, which comes from `useMenuButton`,
 * and `hovered`, which is kept here. The menu is hidden only while both are false, so its entries
 * go through `leave`, which resets both.
 */
import type { User } from 'firebase/auth';
import { LifeBuoy, LogOut, type LucideIcon, Settings, UserRound } from 'lucide-react';
import { type PointerEvent, useState } from 'react';
import { Link } from 'react-router';
import { MENU_ITEM_CLASS } from '../../components/ui/styles.ts';
import { useMenuButton } from '../../hooks/useMenuButton.ts';

const links: { label: string; to: string; Icon: LucideIcon }[] = [
  { label: 'Account', to: '/account', Icon: UserRound },
  { label: 'Settings', to: '/account?tab=notifications', Icon: Settings },
  { label: 'Support', to: '/contact', Icon: LifeBuoy },
];

const iconProps = { className: 'size-5 shrink-0', strokeWidth: 1.75, 'aria-hidden': true };

type Props = { user: Pick<User, 'displayName' | 'email'>; onLogout: () => void };

export function AccountMenu({ user: { displayName, email }, onLogout }: Props) {
  const { open, close, wrapper, button, menu } = useMenuButton(
    'account-menu-button',
    'account-menu',
  );
  /** Hovering shows the menu without a click. */
  const [hovered, setHovered] = useState(false);
  // Called with true or false while rendering, it returns the handler for entering or leaving. A
  // tap fires pointerenter too; since only a mouse counts, touch and pen leave `hovered` false and
  // the button alone decides.
  const hover = (rests: boolean) => (event: PointerEvent) =>
    setHovered(rests && event.pointerType === 'mouse');
  // Takes the first character: 'ada' gives 'a', shown as 'A'. With `||`, an empty name falls
  // through to the e-mail address just as null does; if that is missing too, the empty string has
  // no first character and '?' is used.
  const [initial = '?'] = displayName || email || '';

  // Calling `close` alone would leave the menu visible under a resting mouse, because `hovered`
  // would still be true.
  function leave({ returnFocus = false } = {}) {
    setHovered(false);
    close({ returnFocus });
  }

  return (
    <div
      {...wrapper}
      className="relative"
      onPointerEnter={hover(true)}
      onPointerLeave={hover(false)}
    >
      <button
        {...button}
        aria-label="Open account menu"
        className="grid size-11 place-items-center rounded-full lg:-mr-1.5"
      >
        <span className="grid size-8 place-items-center rounded-full bg-dew font-letter">
          {initial.toUpperCase()}
        </span>
      </button>
      <div hidden={!open && !hovered} className="absolute right-0 top-full w-48 max-w-[60vw] pt-1">
        <div className="paper rounded-card py-2 shadow-float">
          <div className="border-b border-line px-4 pt-1 pb-3">
            {displayName && <p className="truncate font-semibold">{displayName}</p>}
            <p className={`truncate ${displayName ? 'text-sm text-ink-soft' : ''}`}>{email}</p>
          </div>
          <div {...menu} role="menu" aria-label="Account" className="pt-2">
            {links.map(({ label, to, Icon }) => (
              <Link
                key={label}
                to={to}
                role="menuitem"
                tabIndex={-1}
                className={MENU_ITEM_CLASS}
                onClick={() => leave()}
              >
                <Icon {...iconProps} />
                {label}
              </Link>
            ))}
            <hr className="my-2 border-line" />
            <button
              type="button"
              role="menuitem"
              tabIndex={-1}
              className={MENU_ITEM_CLASS}
              onClick={() => {
                // The menu goes away first, so it doesn't cover anything that `onLogout` brings
                // up.
                leave();
                onLogout();
              }}
            >
              <LogOut {...iconProps} />
              Log out
            </button>
          </div>
        </div>
      </div>
    </div>
  );
}
