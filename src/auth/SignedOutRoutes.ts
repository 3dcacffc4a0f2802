import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

export type SignedOutRoutes = {
  Home: undefined;
  Login: undefined;
  Register: undefined;
  PrivacyTerms: undefined;
  ForgotPassword: undefined;
};

export type SignedOutNavigation = NativeStackNavigationProp<SignedOutRoutes>;

/** The first screen leads to one of these. */
export type EntryProps = { onOpen: (route: 'Register' | 'Login') => void };
