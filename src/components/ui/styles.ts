/** Shared class lists, for elements too simple to need a component. */

const button =
  'inline-flex items-center justify-center gap-2 rounded-control font-semibold transition-colors aria-disabled:opacity-50';
/**
 * The sizes are kept apart from the colours, so that a button combines one of each; two sizes in
 * one list would compete.
 */
const normal = 'min-h-11 px-5 py-2';
const large = 'min-h-13 px-7 py-2 text-lg max-sm:w-full';
const pine = 'bg-pine text-white hover:bg-pine-deep';

/**
 * Tailwind finds class names by scanning the source, so the joined parts must each hold complete
 * names.
 */
export const PRIMARY_BUTTON_CLASS = `${button} ${normal} ${pine}`;
export const LARGE_PRIMARY_BUTTON_CLASS = `${button} ${large} ${pine}`;
export const SECONDARY_BUTTON_CLASS = `${button} ${normal} bg-soft text-ink hover:bg-moon-pale`;
/** Every button that deletes. */
export const DANGER_BUTTON_CLASS = `${button} ${normal} bg-soft text-berry hover:bg-moon-pale`;
/**
 * Has no disabled look of its own; `Modal` adds one for its close button.
 */
export const ICON_BUTTON_CLASS =
  'inline-grid size-11 place-items-center rounded-full text-ink transition-colors hover:bg-moon-pale';

/**
 * The minimum height gives a link that stands alone a 44-pixel target. Within a sentence it would
 * push the lines apart, so `TEXT_LINK_CLASS` has none.
 */
export const LINK_CLASS =
  'inline-flex min-h-11 items-center gap-2 font-semibold text-pine underline decoration-pine/35 underline-offset-4 transition-colors hover:decoration-pine';
/** A link inside a sentence. */
export const TEXT_LINK_CLASS =
  'font-medium text-pine underline decoration-pine/35 underline-offset-4 hover:decoration-pine';
export const CARD_CLASS = 'paper rounded-card border border-line p-5 sm:p-6';

const tag = 'rounded-full px-2.5 py-0.5 text-xs';
export const TAG_CLASS = `${tag} bg-mist`;
export const HIGHLIGHTED_TAG_CLASS = `${tag} bg-moon`;

/**
 * The border's width belongs to the shared part and only its colour differs, so a chip keeps its
 * size when it is selected.
 */
const chip =
  'inline-flex min-h-11 min-w-11 shrink-0 items-center justify-center gap-2 rounded-full border px-4 font-medium text-ink aria-disabled:opacity-30';
export const SELECTED_CHIP_CLASS = `${chip} border-ink bg-moon`;
export const CHIP_CLASS = `${chip} border-edge bg-white transition-colors hover:border-ink`;

/**
 * Also used for the legend of `ToggleChips`. `FieldFrame` replaces it when a label has an `aside`
 * beside it.
 */
export const LABEL_CLASS = 'mb-1.5 block text-sm font-semibold';
/**
 * The error border depends on the `aria-invalid` attribute that `FieldFrame` hands over, so a
 * control has to pass that on as well as the class. Password and select fields append a wider
 * `pr-*` for their icons; it wins over `px-3.5` because Tailwind puts single-side padding later in
 * the stylesheet.
 */
export const FIELD_CLASS =
  'block min-h-12 w-full rounded-control border border-edge bg-white px-3.5 py-2.5 text-base text-ink placeholder:text-ink-soft hover:border-ink aria-invalid:border-2 aria-invalid:border-berry';

/** A row of a menu, for buttons and links alike. */
export const MENU_ITEM_CLASS =
  'flex min-h-11 w-full items-center gap-3 px-4 text-left transition-colors hover:bg-moon-pale focus-visible:rounded-control focus-visible:bg-moon-pale focus-visible:-outline-offset-3 disabled:opacity-50';

/** Width and padding of a workspace screen. */
export const WORKSPACE_PAGE_CLASS = 'mx-auto max-w-6xl px-gutter pt-6 pb-section sm:pt-14';
