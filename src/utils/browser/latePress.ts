/** An action to run once more, on the visitor's next press. */
export type Offer = { label: string; accept: () => void };

let isLate = false;
let show = (_offer: Offer) => {};

/** Presses a button for a visitor who did so before the app had started. */
export function pressLate(button: HTMLElement) {
  isLate = true;
  button.click();
  isLate = false;
}

/**
 * Runs what browsers allow only right after a press, such as copying. After a late press, a browser
 * that refuses makes it wait for another one.
 */
export async function rightAfterPress<Result>(
  label: string,
  run: () => Promise<Result>,
): Promise<Result> {
  const wasLate = isLate;
  try {
    return await run();
  } catch (error) {
    const refused = error instanceof DOMException && error.name === 'NotAllowedError';
    if (!wasLate || !refused) throw error;
    return new Promise((resolve, reject) => {
      show({ label, accept: () => run().then(resolve, reject) });
    });
  }
}

/** Sets what shows an offer. */
export function onOffer(listener: typeof show) {
  show = listener;
}
