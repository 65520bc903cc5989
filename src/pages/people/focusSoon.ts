/** Once the screen has been drawn anew, focuses the first of these elements that is there. */
export function focusSoon(...ids: (string | false | undefined)[]) {
  setTimeout(() => {
    const elements = ids.map((id) => id && document.getElementById(id));
    const first = elements.find((element) => element);
    if (first) first.focus({ preventScroll: first.matches('h2') });
  });
}
