import { useElapsed } from '../../hooks/useElapsed.ts';
import { reloadPage } from '../../utils/browser/lazyModule.ts';
import { WaxingMoon } from './Loading.tsx';
import { SECONDARY_BUTTON_CLASS } from './styles.ts';

type Props = {
  label: string;
  /** Offers a reload when loading takes long. */
  slowText: string;
  reloadLabel?: string;
  /** Milliseconds until the reload is offered. */
  slowAfter?: number;
};

/** Full-page indicator while a page's code or the session loads. */
export function Waiting({ label, slowText, reloadLabel = 'Reload page', slowAfter = 4000 }: Props) {
  const slow = useElapsed(slowAfter);
  return (
    // The data attribute keeps the prerendered page visible until its code has loaded.
    <div
      data-route-loading=""
      className="grid min-h-[calc(100dvh-4.5rem)] place-content-center justify-items-center px-gutter py-12 text-center"
    >
      <WaxingMoon />
      <p role="status" className="mt-4 text-ink-soft">
        {label}
      </p>
      {slow && (
        <>
          <p className="mt-6 max-w-sm">{slowText}</p>
          <button
            type="button"
            className={`${SECONDARY_BUTTON_CLASS} mt-4`}
            onClick={() => reloadPage({ isPressed: true })}
          >
            {reloadLabel}
          </button>
        </>
      )}
    </div>
  );
}
