import { useEffect, useState } from 'react';

import { isAndroid } from '@/platform/system';
import { checkVersion } from '@/platform/versionCheck';

/** On Android its short form tells that the store has a newer version. */
export function useVersionText(): string {
  const [text, setText] = useState('Version 5.2.1');

  useEffect(() => {
    const checkUpdateNeeded = async () => {
      const { isNeeded } = await checkVersion();
      if (isNeeded && isAndroid) setText('v5.2.1');
    };
    checkUpdateNeeded().catch(() => undefined);
  }, []);

  return text;
}
