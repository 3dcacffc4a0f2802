import { useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';

import { EntryScreen } from '@/auth/EntryScreen';
import { Login } from '@/auth/Login';
import type { SignedOutNavigation, SignedOutRoutes } from '@/auth/SignedOutRoutes';
import { useArrival } from '@/auth/useArrival';
import { lazyScreen } from '@/common/lazyScreen';
import { navOptions } from '@/common/navOptions';
import type { AuthHandler } from '@/common/types';
import { useStoreState } from '@/store/hooks';

const loadRegister = () => import('@/auth/AutoLoginRegister').then(m => m.AutoLoginRegister);
const AutoLoginRegister = lazyScreen(loadRegister);
const PrivacyTerms = lazyScreen(() => import('@/auth/PrivacyTerms').then(m => m.PrivacyTerms));
const ForgotPassword = lazyScreen(() => import('@/auth/ForgotPassword').then(m => m.ForgotPassword));

const Stack = createNativeStackNavigator<SignedOutRoutes>();

/** Everything a signed-out user meets. It opens where the sign-out that led here has asked for. */
export function UnauthenticatedNavigation({ authHandler }: { authHandler: AuthHandler }) {
  const initialHomeRoute = useStoreState(state => state.initialHomeRoute);

  // Fetched while the parent reads the first screen, so that the next one opens at once.
  useEffect(() => {
    const timer = setTimeout(() => loadRegister().catch(() => undefined), 2000);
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
      />
      <Stack.Screen
        name="ForgotPassword"
        component={ForgotPassword}
        options={({ route }) => navOptions(route, true, true, '')}
      />
    </Stack.Navigator>
  );
}

function Home() {
  const navigation = useNavigation<SignedOutNavigation>();
  useArrival();
  return <EntryScreen onOpen={route => navigation.navigate(route)} />;
}
