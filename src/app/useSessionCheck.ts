import { useEffect, useEffectEvent } from 'react';

import currentUserQuery, {
  type AuthenticatedNavigationQuery,
} from '@/app/operations/__generated__/AuthenticatedNavigationQuery.graphql';
import { listenToRefusals } from '@/services/askService';
import { fetchQuery } from '@/services/GraphqlClient';

const PAUSE = 60_000;

/**
 * The service refuses everything once a session has ended, as when the password was changed elsewhere. So after a
 * refusal it is asked who is signed in, at most once a minute. Who still is may have lost something else.
 */
export function useSessionCheck(onEnded: () => void, onSignedIn: () => void): void {
  const end = useEffectEvent(onEnded);
  const goOn = useEffectEvent(onSignedIn);

  useEffect(() => {
    let isShown = true;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let lastCheck = -Infinity;

    const check = async () => {
      timer = undefined;
      lastCheck = Date.now();
      const answer = await fetchQuery<AuthenticatedNavigationQuery>(currentUserQuery).catch(() => undefined);
      if (!answer || !isShown) return;
      if (answer.me) goOn();
      else end();
    };
    const stopListening = listenToRefusals(() => {
      if (timer === undefined) timer = setTimeout(check, Math.max(0, lastCheck + PAUSE - Date.now()));
    });
    return () => {
      isShown = false;
      stopListening();
      clearTimeout(timer);
    };
  }, []);
}
