/*
 * Puts a page's tags into the document head and lets components read the current title. `useHead`
 * hands the tags to a collector if one is provided, and its layout effect passes them to
 * `showHead`, which swaps the elements and then notifies the title's subscribers. The state is
 * module-wide, so the last tags shown win.
 */
import { createContext, useContext, useLayoutEffect, useSyncExternalStore } from 'react';
import type { HeadTag } from './tags.ts';

/** Collects the tags during prerendering. */
export const HeadCollector = createContext<{ tags: HeadTag[] } | undefined>(undefined);

const titleListeners = new Set<() => void>();
let shown = '';
/**
 * Undefined until the first write, which removes the elements marked `data-shell` instead.
 */
let written: Element[] | undefined;

/** Replaces the previous page's tags, or the prerendered ones. */
function showHead(tags: HeadTag[]) {
  const text = JSON.stringify(tags);
  // The effect in `useHead` has no dependency list, so unchanged tags arrive here after re-renders
  // and must not touch the DOM.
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

/** The current page's title, correct even right after a client-side navigation. */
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
