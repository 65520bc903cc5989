/*
 * Renders the note to static HTML and compares its bare text with whole expected sentences. The
 * cases vary two things that choose the wording: whether a month is given, and whether the
 * services have sources.
 */
import { renderToStaticMarkup } from 'react-dom/server';
import { MemoryRouter } from 'react-router';
import { expect, test } from 'vitest';
import { SourceNote } from './SourceNote.tsx';

const birday = { name: 'Birday', sources: ['https://www.birday.test/a', 'https://birday.test/b'] };
const giftster = { name: 'Giftster', sources: ['https://giftster.test'] };
/**
 * Having no `sources` makes this a kind of service, which gets no link.
 */
const form = { name: 'Reminder Form' };

test.each([
  [
    [birday],
    'May 2027',
    'Details about Birday come from its own pages, checked May 2027: birday.test. "Not listed" means their pages don\'t mention it. Features change, so check their site too.',
  ],
  [
    [birday],
    '',
    'Details about Birday can change, so check its own site: birday.test. "Not listed" means that we know of none.',
  ],
  [
    [birday, giftster, form],
    '',
    'Details about Birday can change, so check their own sites: birday.test, giftster.test. Kinds of service, not products: Reminder Form. "Not listed" means that we know of none.',
  ],
  [
    [form],
    '',
    'Services of this kind differ, so check the one you choose. "Not listed" means that we know of none.',
  ],
])('the note for %j, checked "%s"', (services, checked, text) => {
  const html = renderToStaticMarkup(
    <MemoryRouter>
      <SourceNote about="Birday" from="its own pages" checked={checked} services={services} />
    </MemoryRouter>,
  );
  // Only quotes and apostrophes are decoded, so an expected text with an ampersand would need
  // another replacement here.
  expect(
    html
      .replace(/<[^>]*>/g, '')
      .replaceAll('&quot;', '"')
      .replaceAll('&#x27;', "'"),
  ).toBe(text);
});
