import { NavigationContainer } from '@react-navigation/native';
import { createStore, StoreProvider } from 'easy-peasy';
import { useEffect, useState } from 'react';
import { LogBox } from 'react-native';

import { installCrashHandlers } from '@/app/crashHandlers';
import { linking } from '@/app/deepLinks';
import { Navigation } from '@/app/Navigation';
import { UpdateNeeded } from '@/app/UpdateNeeded';
import { isBetaInstance } from '@/common/utils/appStatus';
import { preparePush } from '@/platform/engagement';
import { GestureRoot } from '@/platform/GestureRoot';
import { startSessionRecording } from '@/platform/sessionRecording';
import { checkVersion, type VersionAnswer } from '@/platform/versionCheck';
import { analyticsClient } from '@/services/analyticsClient';
import { storeModel } from '@/store/StoreModel';
import { useAppFonts } from '@/theme/useAppFonts';

installCrashHandlers();
const store = createStore(storeModel, { name: 'Rarerodud' });

const pushChannel = {
  id: isBetaInstance ? 'DemoNotification' : 'ProductionNotificationChannel',
  description: '',
  importance: 1,
  showBadge: true,
};

export function App() {
  const [updateDetails, setUpdateDetails] = useState<VersionAnswer | null>(null);
  const hasFonts = useAppFonts();

  useEffect(() => {
    if (!isBetaInstance) {
      startSessionRecording();
      analyticsClient.start();
    }
    preparePush(pushChannel);
    LogBox.ignoreAllLogs();
    checkVersion().then(
      answer => answer.isNeeded && setUpdateDetails(answer),
      () => undefined,
    );
  }, []);

  if (!hasFonts) return null;

  return (
    <GestureRoot>
      {updateDetails ? (
        <UpdateNeeded updateDetails={updateDetails} />
      ) : (
        <StoreProvider store={store}>
          <NavigationContainer
            linking={linking}
            documentTitle={{ formatter: () => 'Rarerodud Vadezo' }}
            // A screen above the tab bar leads back to a tab by the tab's name alone.
            navigationInChildEnabled
          >
            <Navigation />
          </NavigationContainer>
        </StoreProvider>
      )}
    </GestureRoot>
  );
}
