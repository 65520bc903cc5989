// @vitest-environment jsdom
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, test, vi } from 'vitest';
import { ToastRegion, toastAnywhere } from './ToastRegion.tsx';

test('a notice finds its region, also once one inside it is gone', () => {
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
  const page = document.createElement('div');
  const root = createRoot(page);
  // Both calls render into the same root, so `false` unmounts the inner region and keeps the outer
  // one. A region registers in an effect, which the first `act` flushes before the notice is sent.
  const show = (isInside: boolean, title: string) => {
    act(() => root.render(<ToastRegion>{isInside && <ToastRegion />}</ToastRegion>));
    act(() => void toastAnywhere({ title }));
    return page.textContent;
  };
  expect(show(true, 'First')).toContain('First');
  expect(show(false, 'Second')).toContain('Second');
});
