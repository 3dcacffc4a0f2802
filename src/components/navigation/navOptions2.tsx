/*
 * Fills in defaults for a header described by named options, picks its colours and arrow, and
 * passes the rest on to `headerOptions`.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { TextStyle, ViewStyle } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { headerOptions, type HeaderRoute } from '@/components/navigation/headerOptions';
import { Colors } from '@/theme/Colors';

type Options = {
  route: HeaderRoute;
  headerVisible?: boolean;
  isDark?: boolean;
  /**
   * Left out, it becomes an empty string, for which `StackHeader` draws no title. Undefined would
   * bring up the route's name instead.
   */
  title?: string;
  isUpperCase?: boolean;
  /** Laid over the header's own style, as is `headerTitleStyle` over the title's. */
  styles?: ViewStyle;
  headerTitleStyle?: TextStyle;
};

/** The light or dark header of the current screens. */
export function navOptions2({
  route,
  headerVisible = true,
  isDark = false,
  title = '',
  isUpperCase = false,
  styles,
  headerTitleStyle,
}: Options): NativeStackNavigationOptions {
  // The pictures are components here, and JSX needs the capital letter to treat the variable as
  // one. The arrow gets no tint, so its colour depends on this choice.
  const BackArrow = isDark ? ImageIconFiles.ARROW_BACK_WHITE : ImageIconFiles.ARROW_BACK_BLACK;
  return headerOptions({
    route,
    isShown: headerVisible,
    background: isDark ? Colors.themeGreen1 : Colors.white,
    tint: isDark ? Colors.white : Colors.themeGreen1,
    backImage: <BackArrow />,
    title,
    isUpperCase,
    styles,
    headerTitleStyle,
  });
}
