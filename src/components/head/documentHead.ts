import { createContext, useContext, useLayoutEffect, useSyncExternalStore } from 'react';
import type { HeadTag } from './tags.ts';

/** Takes the tags while a page is made without a browser. */
export const HeadCollector = createContext<{ tags: HeadTag[] } | undefined>(undefined);

const titleListeners = new Set<() => void>();
let shown = '';
let written: Element[] | undefined;

/** Puts the tags in place of the last page's, or of those that came with the document. */
function showHead(tags: HeadTag[]) {
  const text = JSON.stringify(tags);
  if (text === shown) return;
  shown = text;
  for (const old of written ?? document.head.querySelectorAll('[data-shell]')) old.remove();
  written = tags.map(elementOf);
  document.head.append(...written);
  for (const listener of titleListeners) listener();
}

function elementOf({ element: name, attributes, text }: HeadTag): Element {
  const element = document.createElement(name);
  for (const [key, value] of Object.entries(attributes)) element.setAttribute(key, value);
  if (text) element.textContent = text;
  return element;
}

export function useHead(tags: HeadTag[]) {
  const collector = useContext(HeadCollector);
  if (collector) collector.tags = tags;
  useLayoutEffect(() => showHead(tags));
}

/** The title of the page that is shown, also right after a visitor came to it from another one. */
export function useDocumentTitle(): string {
  const collector = useContext(HeadCollector);
  return useSyncExternalStore(
    (listener) => {
      titleListeners.add(listener);
      return () => titleListeners.delete(listener);
    },
    () => document.title,
    () => collector?.tags.find(({ element }) => element === 'title')?.text ?? '',
  );
}
