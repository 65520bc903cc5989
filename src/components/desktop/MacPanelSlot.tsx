let slot: HTMLElement | null = null;
const listeners = new Set<() => void>();

export const getMacPanelSlot = () => slot;

export function subscribeMacPanelSlot(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

function register(element: HTMLElement | null) {
  slot = element;
  for (const listener of listeners) listener();
}

/** Marks where a screen wants the Mac notifications panel, which lives in the workspace's layout. */
export function MacPanelSlot() {
  return <div ref={register} />;
}
