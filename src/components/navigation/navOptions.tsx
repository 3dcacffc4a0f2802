/*
 * Picks the colours and the round back picture for a header and leaves the assembling to
 * `headerOptions`. Both functions give the same result; the second merely insists on a title.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { ImageIconFiles } from '@/assets/Images';
import { chevronArrowStyles } from '@/components/navigation/chevronArrowStyles';
import { headerOptions, type HeaderRoute } from '@/components/navigation/headerOptions';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';

/** The light or green header, titled with the route's name unless `navOptions` gives it a title. */
export function navigationOptions(
  route: HeaderRoute,
  headerShown: boolean,
  green: boolean,
  title?: string,
): NativeStackNavigationOptions {
  // One colour serves both the title and the arrow, so the two cannot drift apart.
  const tint = green ? Colors.white : Colors.themeGreen;
  // The capitals are a text style: a title "Profile" is drawn as "PROFILE", while `options.title`
  // keeps its spelling.
  return headerOptions({
    route,
    isShown: headerShown,
    background: green ? Colors.themeGreen : Colors.white,
    tint,
    backImage: (
      <Picture source={ImageIconFiles.BACK_BUTTON_ROUND} style={chevronArrowStyles.backArrow} tintColor={tint} />
    ),
    title,
    isUpperCase: true,
  });
}

export function navOptions(route: HeaderRoute, headerShown: boolean, green: boolean, title: string) {
  return navigationOptions(route, headerShown, green, title);
}
