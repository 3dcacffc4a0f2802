/*
 * Checks withinLimits right at the edges of both limits, with the alert mocked so that its calls
 * can be compared.
 */
import { expect, test, vi } from 'vitest';

import { withinLimits } from '@/components/picker/mediaLimits';
import { showAlert } from '@/platform/alert';

vi.mock('@/platform/alert', () => ({ showAlert: vi.fn() }));

test('drops what is too large or too long, with one alert each, and keeps the rest in order', () => {
  // 1,074,790,400 bytes are 1025 × 1024 × 1024, so one byte less still counts as 1024 whole
  // megabytes and fits. In the same way 120,999 ms count as 120 seconds, and 121,000 as 121.
  const fits = [
    { name: 'photo', size: 5_000_000 },
    { name: 'just short enough', size: 1, duration: 120_999 },
    { name: 'just small enough', size: 1_074_790_399, duration: 1000 },
    { name: 'of unknown length', size: 1, duration: Infinity },
  ];
  const tooLong = { name: 'too long', size: 1, duration: 121_000 };
  const tooLarge = { name: 'too large', size: 1_074_790_400 };
  expect(withinLimits([fits[0], tooLong, fits[1], tooLarge, fits[2], fits[3]])).toEqual(fits);
  expect(vi.mocked(showAlert).mock.calls).toEqual(
    Array(2).fill([
      'File Size Limit 1 GB',
      'We recommend that your video length be no longer than 2 minutes. Please trim your video and re-upload.',
    ]),
  );
});
