/*
 * Turns a short description of a header into native-stack options. Colours and sizes travel inside
 * those options to `StackHeader`, which reads them back from its props, while the back picture is
 * handed over directly.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import type { TextStyle, ViewStyle } from 'react-native';

import { StackHeader } from '@/components/navigation/StackHeader';
import { isIos } from '@/platform/system';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

export type HeaderRoute = { name: string };

type Look = {
  route: HeaderRoute;
  isShown: boolean;
  background: string;
  tint: string;
  backImage: ReactNode;
  title?: string;
  isUpperCase: boolean;
  styles?: ViewStyle;
  headerTitleStyle?: TextStyle;
};

/** The header that all stacks share. A screen may still replace its title and its slots with `setOptions`. */
export function headerOptions(look: Look): NativeStackNavigationOptions {
  // The caller's styles come last and win over background and height. The height is only a lower
  // bound, since `StackHeader` takes at least the top inset plus 48: with an inset of 59, 100
  // becomes 107.
  const headerStyle: ViewStyle = {
    backgroundColor: look.background,
    height: isIos ? 100 : 84,
    ...look.styles,
  };
  const headerTitleStyle: TextStyle = {
    fontFamily: FONT_TYPE.BOLD,
    fontSize: FONT_SIZE.LARGE,
    textTransform: look.isUpperCase ? 'uppercase' : 'none',
    ...look.headerTitleStyle,
  };
  // The tab bar is where the parent is at home: nothing lies behind it.
  const backImage = look.route.name.includes('Dashboard') ? null : look.backImage;

  return {
    gestureEnabled: false,
    gestureDirection: 'horizontal',
    headerShown: look.isShown,
    headerShadowVisible: false,
    headerTitleAlign: 'center',
    headerTintColor: look.tint,
    headerStyle: headerStyle as NativeStackNavigationOptions['headerStyle'],
    headerTitleStyle: headerTitleStyle as NativeStackNavigationOptions['headerTitleStyle'],
    title: look.title,
    // `backImage` follows the spread props, so the value chosen above is the one drawn. Null
    // leaves the arrow out even where there is a way back.
    header: props => <StackHeader {...props} backImage={backImage} />,
  };
}
