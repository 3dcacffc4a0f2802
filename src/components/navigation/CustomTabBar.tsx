/*
 * Draws the routes of a top-tab navigator as a row of pills and turns presses into navigation. The
 * navigator's `state` decides which tab is lit, so nothing is remembered here. A press first emits
 * `tabPress`, which a listener can cancel, and then navigates with the parameters meant for a tab
 * chosen by hand.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { type StyleProp, StyleSheet, type ViewStyle, View } from 'react-native';

import type { MilestoneRoutes } from '@/common/routes';
import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

type Props = Pick<MaterialTopTabBarProps, 'state' | 'descriptors' | 'navigation'> & {
  tabContain?: StyleProp<ViewStyle>;
  /**
   * Comes last in each tab's style, so it can override even the fill of the focused tab.
   */
  tabItemContain?: StyleProp<ViewStyle>;
  /** On a white page; otherwise the strip lies on a green one. */
  isOnWhite?: boolean;
};

type Route = MaterialTopTabBarProps['state']['routes'][number];

/** Chosen by hand, the checklist opens at its top and not at the overdue milestones. */
const paramsByHand: Record<string, object | undefined> = {
  Checklist: { overdueScroll: false },
} satisfies Partial<MilestoneRoutes>;

/** The strip of pill-shaped tabs of the top-tab navigators. */
export function CustomTabBar({ state, descriptors, navigation, tabContain, tabItemContain, isOnWhite = false }: Props) {
  // The two colours swap on the focused tab: on a white page it is a green pill with white text,
  // while the others have green text and no fill of their own.
  const [pill, ground] = isOnWhite ? [Colors.themeGreen, Colors.white] : [Colors.white, Colors.themeGreen1];

  const openTab = (route: Route, isFocused: boolean) => {
    // Goes out for the focused tab as well, so that its listeners hear of a repeated press
    // although no navigation follows.
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (isFocused || event.defaultPrevented) return;
    // A route without an entry in `paramsByHand` gets undefined, that is, no parameters.
    navigation.navigate(route.name, paramsByHand[route.name]);
  };

  return (
    <View accessibilityRole="tablist" style={[styles.strip, tabContain]}>
      {state.routes.map((route, index) => {
        const isFocused = state.index === index;
        const label = descriptors[route.key]?.options.tabBarLabel;
        // `tabBarLabel` may also be a function that renders something; then, or when it is
        // missing, the route's name is shown and read out instead.
        const text = typeof label === 'string' ? label : route.name;
        return (
          <Touchable
            key={route.key}
            accessibilityRole="tab"
            aria-selected={isFocused}
            accessibilityLabel={text}
            onPress={() => openTab(route, isFocused)}
            reach={4}
            style={[styles.tab, isFocused && { borderRadius: 26, backgroundColor: pill }, tabItemContain]}
          >
            <DefaultText lines={1} type={FONT_TYPE.MEDIUM} color={isFocused ? ground : pill}>
              {text}
            </DefaultText>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    alignSelf: 'center',
    width: '92%',
    borderRadius: 26,
    backgroundColor: 'rgba(255, 255, 255, 0.20)',
  },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 9.5,
    paddingHorizontal: 19,
  },
});
