/*
 * Sets up the stack of screens for signed-out users. The first screen and the login come with this
 * module, while registration, terms and password reset are loaded on demand. Login and
 * registration are rendered through functions, because they need the authHandler that a plain
 * component entry would not receive.
 */
import { useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';

import { EntryScreen } from '@/auth/entry/EntryScreen';
import { useArrival } from '@/auth/entry/useArrival';
import { Login } from '@/auth/login/Login';
import type { SignedOutNavigation, SignedOutRoutes } from '@/common/routes';
import type { AuthHandler } from '@/common/types';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { navOptions } from '@/components/navigation/navOptions';
import { aboveSystemBar } from '@/platform/edges';
import { useStoreState } from '@/store/hooks';

/**
 * Kept as a function of its own because the lazy screen and the early fetch share it; the module
 * itself is loaded once.
 */
const loadRegister = () => import('@/auth/register/AutoLoginRegister').then(m => m.AutoLoginRegister);
const AutoLoginRegister = lazyScreen(loadRegister);
const PrivacyTerms = lazyScreen(() => import('@/auth/register/PrivacyTerms').then(m => m.PrivacyTerms));
const ForgotPassword = lazyScreen(() => import('@/auth/login/ForgotPassword').then(m => m.ForgotPassword));

/**
 * Made outside the component: a new stack on each render would lose the open screen.
 */
const Stack = createNativeStackNavigator<SignedOutRoutes>();

/** Everything a signed-out user meets. It opens where the sign-out that led here has asked for. */
export function UnauthenticatedNavigation({ authHandler }: { authHandler: AuthHandler }) {
  // The navigator reads its initial route only when it mounts; a later change in the store moves
  // nobody.
  const initialHomeRoute = useStoreState(state => state.initialHomeRoute);

  // Fetched while the parent reads the first screen, so that the next one opens at once.
  useEffect(() => {
    // A failed early fetch is swallowed, or it would surface as an unhandled rejection.
    const timer = setTimeout(() => loadRegister().catch(() => undefined), 2000);
    // Whoever leaves within two seconds does not set off the fetch.
    return () => clearTimeout(timer);
  }, []);

  return (
    <Stack.Navigator initialRouteName={initialHomeRoute}>
      <Stack.Screen name="Home" component={Home} options={({ route }) => navOptions(route, false, false, '')} />
      <Stack.Screen name="Login" options={({ route }) => navOptions(route, true, true, '')}>
        {() => <Login authHandler={authHandler} />}
      </Stack.Screen>
      <Stack.Screen name="Register" options={({ route }) => navOptions(route, true, true, '')}>
        {() => <AutoLoginRegister authHandler={authHandler} />}
      </Stack.Screen>
      <Stack.Screen
        name="PrivacyTerms"
        component={PrivacyTerms}
        options={({ route }) => navOptions(route, true, false, 'Terms & Conditions')}
        layout={aboveSystemBar}
      />
      <Stack.Screen
        name="ForgotPassword"
        component={ForgotPassword}
        options={({ route }) => navOptions(route, true, true, '')}
      />
    </Stack.Navigator>
  );
}

/**
 * Lives inside the navigator, which useNavigation needs. It calls useArrival itself, so the
 * arrival is handled whichever screen EntryScreen picks, even while that still shows the loader.
 */
function Home() {
  const navigation = useNavigation<SignedOutNavigation>();
  useArrival();
  return <EntryScreen onOpen={route => navigation.navigate(route)} />;
}
