import { useRef } from 'react';

import { useOnFocus } from '@/common/useOnFocus';
import { showAlert } from '@/platform/alert';
import { failureOf, lost } from '@/services/outcome';
import { requestTexts } from '@/services/requestTexts';
import { usePress } from '@/store/usePress';

/**
 * Has the service send a one-time code, at once and whenever the parent asks again. `requestCode` resolves with its
 * id.
 */
export function useSentCode(requestCode: () => Promise<string | undefined>) {
  // The message may be there before the answer is: who has typed the code by then waits for its id.
  const latest = useRef(Promise.resolve(''));

  const { press: sendOtp } = usePress(async () => {
    const former = latest.current;
    latest.current = requestCode()
      .then(id => {
        if (!id) throw lost(requestTexts.unusable);
        return id;
      })
      .catch((error: unknown) => {
        showAlert('Error', failureOf(error).message);
        return former;
      });
    await latest.current;
  });
  useOnFocus(() => sendOtp());

  return { sendOtp, otpId: () => latest.current };
}
