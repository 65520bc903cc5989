const doubleQuotes = /["“”]/g;

/** The first words of a message, for buttons that must say which message they mean. */
export function shortMessageLabel(text: string, limit = 6): string {
  const words = text.replace(doubleQuotes, '').split(/\s+/).filter(Boolean);
  const label = words.slice(0, limit).join(' ');
  return words.length > limit ? `${label}…` : label;
}

/** Ignores differences in quotation marks and white space. */
const normalized = (text: string | null) =>
  (text ?? '').replace(doubleQuotes, '').replace(/[‘’]/g, "'").replace(/\s+/g, ' ').trim();

/**
 * The element near the button that shows the message, or at least its beginning: one marked as a
 * message where there is one, else the smallest that contains the text.
 */
export function findMessageElement(button: Element, text: string): Element | undefined {
  const whole = normalized(text);
  if (!whole) return;
  const wanted = [...new Set([whole, whole.slice(0, 60), whole.slice(0, 24)])];
  let around = button.parentElement;
  for (let level = 0; around && level < 6; level++, around = around.parentElement) {
    const marked = [...around.querySelectorAll('[data-message]')];
    const others = [...around.querySelectorAll('*')].filter(
      (element) => !element.contains(button) && !button.contains(element),
    );
    for (const words of wanted) {
      const hasWords = (element: Element) => normalized(element.textContent).includes(words);
      const found = marked.find(hasWords) ?? smallest(others.filter(hasWords));
      if (found) return found;
    }
  }
}

function smallest(elements: Element[]): Element | undefined {
  const size = (element: Element) => normalized(element.textContent).length;
  return elements.reduce<Element | undefined>(
    (best, element) => (best && size(best) <= size(element) ? best : element),
    undefined,
  );
}

/** Selects the element's text so that the user can copy it; returns whether that worked. */
export function selectElementContents(element: Element | undefined): boolean {
  const selection = window.getSelection();
  if (!element || !selection) return false;
  try {
    const range = document.createRange();
    range.selectNodeContents(element);
    selection.removeAllRanges();
    selection.addRange(range);
    return true;
  } catch {
    return false;
  }
}
