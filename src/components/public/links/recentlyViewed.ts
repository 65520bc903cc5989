/*
 * Keeps a list of visited pages in local storage and hands a page that list without the page
 * itself. Entries without a string path are dropped on reading, so the later steps can rely on
 * one.
 */
import { useEffect, useState } from 'react';
import { isRecord } from '#rules/untrusted.ts';
import { stored } from '../../../utils/browser/storage.ts';

/** Other code stores visits with extra fields, so only the path is guaranteed. */
type Visit = { path: string; title?: string; [detail: string]: unknown };

const pagesKept = 8;
const pagesShown = 6;

const isVisit = (found: unknown): found is Visit =>
  isRecord(found) && typeof found.path === 'string';
const trimmed = (path: string) => path.replace(/\/+$/, '');

const visits = stored('tivalune_recently_viewed', 'local', {
  read: (found) => (Array.isArray(found) ? found.filter(isVisit) : undefined),
});

/** Records this visit and returns the other recently viewed pages, newest first. */
export function useRecentlyViewed(
  page: { path: string; title: string; emoji?: string } | undefined,
) {
  const [others, setOthers] = useState<Visit[]>([]);
  const { path = '', title, emoji } = page ?? {};

  // Runs after rendering, so the first render returns an empty list. The earlier visits must be
  // read before the new list overwrites them.
  useEffect(() => {
    const key = trimmed(path);
    // Empty when there is no page, and also for '/', which is trimmed to nothing; neither is
    // recorded.
    if (!key) return;
    // Starting with the current page removes its older visit. '/a' and '/a/' count as one, and the
    // first, newest entry wins.
    const seen = new Set([key]);
    const earlier = (visits.get() ?? []).filter((visit) => {
      const isNew = !seen.has(trimmed(visit.path));
      seen.add(trimmed(visit.path));
      return isNew;
    });
    setOthers(earlier.slice(0, pagesShown));
    visits.set([{ path: key, title, emoji, viewedAt: Date.now() }, ...earlier].slice(0, pagesKept));
  }, [path, title, emoji]);

  return others;
}
