/*
 * Runs the same checks on each content page, comparing its data with its own plan, the route table
 * and the public paths. Filtered lists are compared with an empty array, so a failure prints the
 * offending texts or links.
 */
import { describe, expect, test } from 'vitest';
import { isPublicPath } from '../../shell/paths.ts';
import { pages } from '../../shell/routes.ts';
import { files, linksIn, messagesOf, sectionsOf } from './pageTexts.ts';

describe.each(files)('$file', ({ file, page, plan }) => {
  test('is named after a path of the route table', () => {
    expect(file).toContain(`${page.path}.ts`);
    expect(Object.keys(pages)).toContain(page.path);
  });

  test('has messages of the planned length and placeholders, each once', () => {
    const messages = messagesOf(page);
    // Favorites are stored by a message's first 80 characters.
    const beginnings = messages.map((text) => text.slice(0, 80));
    expect(beginnings.filter((text, index) => beginnings.indexOf(text) !== index)).toEqual([]);
    const { min, max } = plan.characters;
    expect(messages.filter(({ length }) => length < min || length > max)).toEqual([]);
    // Fails in both directions: for a bracketed text the plan lacks and for a planned one no
    // message uses. Without matches or planned placeholders, null and undefined both give an empty
    // set.
    expect(new Set(messages.join(' ').match(/\[.*?\]/g))).toEqual(new Set(plan.placeholders));

    const labels = sectionsOf(page).flatMap(({ messages = [] }) =>
      messages.map(([label]) => label),
    );
    expect(new Set(labels).size).toBe(labels.length);
  });

  test('begins with a message that can be sent as it is', () => {
    expect(messagesOf(page)[0]).not.toContain('[');
  });

  test('links only to pages that exist', () => {
    expect(linksIn(page).filter((to) => !isPublicPath(to))).toEqual([]);
  });
});
