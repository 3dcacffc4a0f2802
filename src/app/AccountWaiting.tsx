/*
 * Shows the loader first and, once `useLate` answers for `PATIENCE`, a page that offers to ask for
 * the user again or to log out. It doesn't close itself: `AuthenticatedNavigation` draws it while
 * there is no user and replaces it as soon as one has arrived.
 */
import { StyleSheet, View } from 'react-native';

import type { AuthHandler } from '@/common/types';
import { useLate } from '@/common/useLate';
import { PillButtonPrimary } from '@/components/button/PillButtonPrimary';
import { Touchable } from '@/components/button/Touchable';
import { Loader } from '@/components/layer/Loader';
import { DefaultText } from '@/components/text/DefaultText';
import { mayLogOut } from '@/services/unsent';
import { useStoreActions } from '@/store/hooks';
import { PATIENCE } from '@/store/useLoader';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';

/** Until it is known who is signed in. A service that stays silent must not hold the parent for a minute. */
export function AccountWaiting({ authHandler }: { authHandler: AuthHandler }) {
  const fetchCurrentUser = useStoreActions(actions => actions.fetchCurrentUser);
  // `authHandler` without arguments takes the sign-out branch in `Navigation`, as that needs both
  // a success and a token to sign in. When `mayLogOut` answers no, the press ends here and the
  // page stays.
  const { press: logOut } = usePress(async () => {
    if (await mayLogOut()) authHandler();
  });

  const isLate = useLate(PATIENCE);
  // This return has to stay below the hooks, which React must meet in the same order at each
  // drawing.
  if (!isLate) return <Loader />;
  return (
    <View style={styles.page}>
      <DefaultText>Your account is taking a while to load.</DefaultText>
      <PillButtonPrimary text="Try Again" bgColor={Colors.themeGreen1} onPress={() => fetchCurrentUser()} />
      <Touchable onPress={logOut} style={styles.logOut}>
        <DefaultText color={Colors.textCol}>Log Out</DefaultText>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 32,
    backgroundColor: Colors.white,
  },
  logOut: { minWidth: 120, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
});
