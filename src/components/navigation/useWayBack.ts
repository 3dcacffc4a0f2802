import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';

import type { Navigation } from '@/common/routes';
import { useLatest } from '@/common/useLatest';
import type { HeaderOptions } from '@/components/navigation/StackHeader';
import { listenToBackButton } from '@/platform/backButton';

/**
 * The header's arrow and the phone's back button both `leave` this screen. While that is undefined they lead one
 * screen back, as everywhere.
 */
export function useWayBack(leave: (() => void) | undefined) {
  const navigation = useNavigation<Navigation>();
  const isOwn = leave !== undefined;
  const latest = useLatest(leave);

  useLayoutEffect(() => {
    const options: HeaderOptions = { onBack: isOwn ? () => latest.current?.() : undefined };
    navigation.setOptions(options);
  }, [navigation, isOwn]);

  useEffect(
    () =>
      listenToBackButton(() => {
        if (!latest.current || !navigation.isFocused()) return false;
        latest.current();
        return true;
      }),
    [navigation],
  );
}
