/** Moves the focus into a group of buttons, typically because the pressed one is gone. */
export function focusFirstButton(group: Element | null | undefined, options?: FocusOptions) {
  group?.querySelector('button')?.focus(options);
}
