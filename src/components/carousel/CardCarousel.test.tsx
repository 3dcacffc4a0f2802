// @vitest-environment jsdom
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, test } from 'vitest';

import { CardCarousel } from '@/components/carousel/CardCarousel';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

// The label follows moves: reaching the last card makes it Done, going back undoes that. A single
// card has nowhere to move, so it stays at Next.
test.each([
  { count: 3, presses: ['Next'], reads: 'Next' },
  { count: 3, presses: ['Next', 'Next'], reads: 'Done' },
  { count: 3, presses: ['Next', 'Next', 'Back'], reads: 'Next' },
  { count: 3, presses: ['Next', 'Next', 'Back', 'Next'], reads: 'Done' },
  { count: 2, presses: ['Next'], reads: 'Done' },
  { count: 1, presses: [], reads: 'Next' },
])('of $count cards, after $presses the button reads $reads', async ({ count, presses, reads }) => {
  const page = document.createElement('div');
  const entries = Array.from({ length: count }, () => ({}));
  await act(async () => createRoot(page).render(<CardCarousel entries={entries} renderItem={() => null} nextPrev />));
  // Each press has its own `act`, because the label by which the next button is found may change
  // with it.
  for (const name of presses) await act(async () => page.querySelector<HTMLElement>(`[aria-label="${name}"]`)!.click());
  // The forward button is drawn last, after Back and the dots.
  expect([...page.querySelectorAll('[role="button"]')].at(-1)?.textContent).toBe(reads);
});
