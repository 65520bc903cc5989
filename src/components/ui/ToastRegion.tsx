import { X } from 'lucide-react';
import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useMemo,
  useRef,
  useState,
} from 'react';
import { useReturnFocus } from '../../hooks/useReturnFocus.ts';

export type ToastNotice = {
  title: string;
  description?: string;
  /** "destructive" for failures. */
  variant?: 'default' | 'destructive';
  /** Keeps it until it is closed or dismissed. */
  stays?: boolean;
  /** Called when the user closes it. */
  onClosed?: () => void;
};

type Shown = ToastNotice & { id: number };

type ShowToast = (notice: ToastNotice) => () => void;

/** In the Mac app, a reminder's region is inside the workspace's. */
const regions: ShowToast[] = [];

/** Shows a notice on whichever page is open now. Check first that nobody else has logged in since. */
export const toastAnywhere: ShowToast = (notice) => regions.at(-1)?.(notice) ?? (() => {});

const ToastContext = createContext({ toast: toastAnywhere });

/**
 * Shows short notices at the bottom of the window:
 * `toast({ title: 'Saved' })`, which returns a function that dismisses it.
 */
export const useToastNotices = () => useContext(ToastContext);

const shownAtOnce = 3;
const shownFor = 6000;
const swipedAway = 80;

export function ToastRegion({ children }: { children?: ReactNode }) {
  const [toasts, setToasts] = useState<Shown[]>([]);
  const value = useMemo(() => {
    let count = 0;
    function toast(notice: ToastNotice) {
      const id = ++count;
      setToasts((now) => [...now, { ...notice, id }].slice(-shownAtOnce));
      return () => setToasts((now) => now.filter((shown) => shown.id !== id));
    }
    return { toast };
  }, []);
  useEffect(() => {
    regions.push(value.toast);
    return () => void regions.splice(regions.indexOf(value.toast), 1);
  }, [value]);
  function close(toast: Shown) {
    setToasts((now) => now.filter((shown) => shown !== toast));
    toast.onClosed?.();
  }
  return (
    <ToastContext value={value}>
      {children}
      {/* At the top while a dialog has its buttons at the bottom. */}
      <section
        aria-label="Notices"
        className="above-bars pointer-events-none fixed inset-x-0 z-50 grid justify-items-center gap-3 px-gutter [body:has([aria-modal])_&]:top-20 [body:has([aria-modal])_&]:bottom-auto"
      >
        {toasts.map((toast) => (
          <Toast key={toast.id} {...toast} onClose={() => close(toast)} />
        ))}
      </section>
    </ToastContext>
  );
}

function Toast({
  title,
  description,
  variant = 'default',
  stays,
  onClose,
}: ToastNotice & { onClose: () => void }) {
  const failed = variant === 'destructive';
  const [held, setHeld] = useState(false);
  const { onFocus, returnFocus } = useReturnFocus();
  const start = useRef<number>(undefined);
  const [shift, setShift] = useState(0);

  // Hover and focus pause the timer.
  const expire = useEffectEvent(onClose);
  useEffect(() => {
    if (held || stays) return;
    const timer = setTimeout(expire, shownFor);
    return () => clearTimeout(timer);
  }, [held, stays]);

  function release() {
    start.current = undefined;
    if (Math.abs(shift) > swipedAway) onClose();
    else setShift(0);
  }
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the button does the same
    <div
      role={failed ? 'alert' : 'status'}
      onPointerDown={({ clientX, pointerType }) => {
        // A mouse selects the text, to copy it.
        if (pointerType !== 'mouse') start.current = clientX;
      }}
      onPointerMove={({ clientX }) => {
        if (start.current !== undefined) setShift(clientX - start.current);
      }}
      onPointerUp={release}
      onPointerCancel={release}
      onPointerEnter={() => setHeld(true)}
      onPointerLeave={() => {
        setHeld(false);
        release();
      }}
      onFocus={(event) => {
        onFocus(event);
        setHeld(true);
      }}
      onBlur={() => setHeld(false)}
      style={{ translate: `${shift}px` }}
      className={`group pointer-events-auto relative flex max-w-md touch-pan-y gap-3 rounded-control py-3.5 pr-12 pl-4 shadow-float ${failed ? 'paper border-2 border-berry text-berry' : 'bg-ink text-white'}`}
    >
      {!failed && <span aria-hidden className="moon moon-today mt-0.5 size-5" />}
      <div className="min-w-0 wrap-anywhere">
        <p className="font-semibold">{title}</p>
        {description && (
          <p className="max-h-60 overflow-y-auto whitespace-pre-line text-sm">{description}</p>
        )}
      </div>
      <button
        type="button"
        toast-close=""
        aria-label="Close"
        className="absolute top-0.5 right-0.5 grid size-11 place-items-center rounded-control focus-visible:opacity-100 group-hover:opacity-100 [@media(hover:hover)]:opacity-0"
        onClick={() => {
          returnFocus();
          onClose();
        }}
      >
        <X className="size-4" strokeWidth={1.75} aria-hidden />
      </button>
    </div>
  );
}
