/*
 * Feeds one checker a series of responses, so that each step starts from the state the previous
 * one left.
 */
import { expect, test, vi } from 'vitest';
import { UpdateChecker } from './updateCheck.ts';

test('a newer version is announced once, and stays known through failures', async () => {
  const [fetch, onNewVersion] = [vi.fn(), vi.fn()];
  const checker = new UpdateChecker({ currentVersion: '1.2.3', feed: '', fetch, onNewVersion });
  // Numeric comparison makes 1.02.3 equal to 1.2.3, and 1.10.0 newer. After two failures 1.10.0 is
  // still known, so seeing it again is no news. The older 0.99.0 clears it.
  const steps: [Response, string | null, string | null][] = [
    [Response.json({ version: '1.02.3' }), null, null],
    [Response.json({ version: '1.10.0' }), '1.10.0', null],
    [Response.json({ version: 'v2.0.0' }), '1.10.0', 'No version in update feed'],
    [new Response(null, { status: 503 }), '1.10.0', 'HTTP 503'],
    [Response.json({ version: '1.10.0' }), '1.10.0', null],
    [Response.json({ version: '0.99.0' }), null, null],
  ];
  for (const [response, version, error] of steps) {
    fetch.mockResolvedValue(response);
    expect(await checker.check()).toMatchObject({ available: version !== null, version, error });
  }
  expect(onNewVersion).toHaveBeenCalledOnce();
});
