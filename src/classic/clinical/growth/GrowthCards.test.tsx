// @vitest-environment jsdom
import { act, type ComponentProps } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, test, vi } from 'vitest';

import { HeightGrowthChart, WeightGrowthChart } from '@/classic/clinical/growth/GrowthCards';
import type { LineChart } from '@/classic/clinical/growth/LineChart';

/**
 * `vi.mock` is moved above the imports, so what its factory uses has to be hoisted as well. The
 * object holds the props of the latest drawing.
 */
const chart = vi.hoisted(() => ({ props: {} as ComponentProps<typeof LineChart> }));
vi.mock('@/classic/clinical/growth/LineChart', () => ({
  LineChart: (props: ComponentProps<typeof LineChart>) => void (chart.props = props),
}));

// Tells React that updates are wrapped in `act` here; without it React warns about the
// environment.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

/**
 * The page is not attached to the document. React listens at the root's container, so a click that
 * bubbles still arrives.
 */
async function draw(Card: typeof HeightGrowthChart) {
  const page = document.createElement('div');
  await act(async () => createRoot(page).render(<Card navigation={{} as never} />));
  return {
    press: (text: string) =>
      act(async () =>
        [...page.querySelectorAll('[role="button"]')]
          .find(({ textContent }) => textContent === text)!
          .dispatchEvent(new MouseEvent('click', { bubbles: true })),
      ),
    // The switch is there only while measures are shown, not percentiles.
    flipUnit: () => act(async () => page.querySelector<HTMLElement>('[role="switch"]')!.click()),
    tap: (point: number) => act(async () => chart.props.onPress(point)),
  };
}

test('the height card opens with its last value, and tells how much was added since the point before', async () => {
  const { press, flipUnit, tap } = await draw(HeightGrowthChart);
  // The last of six points is called at once: 32 after 22 makes +10.
  expect(chart.props.callout).toEqual({ point: 5, text: '32', increase: '+10', isBelow: true });
  await tap(1);
  expect(chart.props.callout).toMatchObject({ text: '15', increase: '+10', isBelow: false });
  await tap(0);
  expect(chart.props.callout).toMatchObject({ text: '5', increase: '' });

  await flipUnit();
  expect(chart.props.unit).toBe('cm');
  expect(chart.props.values.at(-1)).toBe(32);
  await press('Percentile');
  expect(chart.props).toMatchObject({ unit: '%', callout: undefined });
  await press('Height');
  expect(chart.props).toMatchObject({ unit: 'cm', callout: undefined });
});

// No point is called at first. The fourth point has 25 after 22, hence +3, and a second tap on it
// clears the callout.
test('the weight card shows a value once its point is tapped, until it is tapped again', async () => {
  const { tap } = await draw(WeightGrowthChart);
  expect(chart.props.callout).toBeUndefined();
  await tap(3);
  expect(chart.props.callout).toMatchObject({ text: '25', increase: '+3', isBelow: false });
  await tap(3);
  expect(chart.props.callout).toBeUndefined();
});
