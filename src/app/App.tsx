/*
 * Importing this module already installs the crash handlers, creates the store and hands it the
 * remote configuration once its kept state is restored. `App` then draws an empty page until the
 * fonts and the answer about the sign-in are there. After that it shows the navigation inside the
 * store, or the update page alone if the version check asks for one.
 */
import { createStore, StoreProvider } from 'easy-peasy';
import { useEffect, useState } from 'react';
import { LogBox, StyleSheet, View } from 'react-native';

import { installCrashHandlers } from '@/app/crashHandlers';
import { headStart } from '@/app/headStart';
import { Navigation } from '@/app/Navigation';
import { UpdateNeeded } from '@/app/UpdateNeeded';
import { isBetaInstance } from '@/common/utils/appStatus';
import { preparePush } from '@/platform/engagement';
import { startSessionRecording } from '@/platform/sessionRecording';
import { checkVersion, type VersionAnswer } from '@/platform/versionCheck';
import { analyticsClient } from '@/services/analyticsClient';
import { storeModel } from '@/store/StoreModel';
import { Colors } from '@/theme/Colors';
import { useAppFonts } from '@/theme/useAppFonts';

installCrashHandlers();
const store = createStore(storeModel, { name: 'Rarerodud' });
/** Once the store has read what it keeps on the phone, it starts anew: what was set before would be lost. */
const isRestored = store.persist.resolveRehydration().catch(() => undefined);
// The result is taken from the first place of the array, so the order counts. A failed restoring
// has become `undefined` above and doesn't hold the values back.
void Promise.all([headStart.remoteConfig, isRestored]).then(([values]) => store.getActions().setRemoteConfig(values));

const pushChannel = {
  id: isBetaInstance ? 'DemoNotification' : 'ProductionNotificationChannel',
  description: '',
  importance: 1,
  showBadge: true,
};

export function App() {
  const [updateDetails, setUpdateDetails] = useState<VersionAnswer | null>(null);
  // There are three states: `undefined` while nobody knows, then true or false. `Navigation` takes
  // the value only as its first state, so it must not be mounted before the answer.
  const [isSignedIn, setIsSignedIn] = useState<boolean>();
  const hasFonts = useAppFonts();

  useEffect(() => {
    void Promise.all([headStart.isSignedIn, isRestored]).then(([isKnown]) => setIsSignedIn(isKnown));
    if (!isBetaInstance) {
      startSessionRecording();
      analyticsClient.start();
    }
    preparePush(pushChannel);
    if (__DEV__) LogBox.ignoreAllLogs();
    // A check that fails counts as no update, so the parent isn't kept out by a missing
    // connection.
    checkVersion().then(
      answer => answer.isNeeded && setUpdateDetails(answer),
      () => undefined,
    );
  }, []);

  // The test is for `undefined`, because `false` is a full answer that leads on to the signed-out
  // side.
  if (!hasFonts || isSignedIn === undefined) return <View style={styles.page} />;

  return (
    <View style={styles.page}>
      {updateDetails ? (
        <UpdateNeeded updateDetails={updateDetails} />
      ) : (
        <StoreProvider store={store}>
          <Navigation isSignedIn={isSignedIn} />
        </StoreProvider>
      )}
    </View>
  );
}

/** The colour of the picture that the system shows at the start, so that nothing flashes after it. */
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.loaderBg } });
