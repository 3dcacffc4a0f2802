/*
 * Draws the bottom tab bar from the navigator's state and turns presses into tab changes. The bar
 * lists the routes in their order and hands each item its key, its name and whether it is focused.
 * An item looks up its own label and icon by name and reads the store for its badge. A press goes
 * back up to the bar, which announces it as an event before it changes the tab.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { getTabTitle } from '@/home/tabs/dashboardTabs';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_PIXEL_SIZE } from '@/theme/StyleMetrics';

/**
 * The bar is 90 high unless the bottom inset needs more, since an item takes 66 above that inset.
 * With an inset of 34 the bar is 66 + 34 = 100 high; up to an inset of 24 it stays at 90.
 */
const BAR_HEIGHT = 90;
const ITEM_HEIGHT = 66;

export function DashboardTabBar({ state, navigation }: BottomTabBarProps) {
  const { bottom } = useSafeAreaInsets();

  // The event has to go out before the jump, because a listener may prevent it. It is also sent
  // for the tab that is already open, so listeners hear of that press too, though no jump follows.
  const openTab = (key: string, name: string, isFocused: boolean) => {
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (!isFocused && !defaultPrevented) navigation.dispatch({ type: 'JUMP_TO', payload: { name } });
  };

  return (
    <View
      role="tablist"
      style={[styles.bar, { height: Math.max(BAR_HEIGHT, ITEM_HEIGHT + bottom), paddingBottom: bottom }]}
    >
      {state.routes.map(({ key, name }, index) => (
        <Item key={key} route={key} name={name} isFocused={state.index === index} onOpen={openTab} />
      ))}
    </View>
  );
}

type ItemProps = {
  /** Its key */
  route: string;
  name: string;
  isFocused: boolean;
  onOpen: (route: string, name: string, isFocused: boolean) => void;
};

// Every step anywhere in the app draws the bar again.
const Item = memo(TabItem);

/**
 * The red dot is a plain view without text, so the label read aloud says that there are results to
 * review. The label is trimmed for that purpose only and is drawn as it stands.
 */
function TabItem({ route, name, isFocused, onOpen }: ItemProps) {
  const { label, TabIcon } = getTabTitle(name);
  const hasResults = useStoreState(state => Boolean(state.smartDetectionVideoCount?.show_review_button));
  // The store may have results while another tab is drawn, so the name is checked as well.
  const isBadged = name === 'SmartDetection' && hasResults;

  return (
    <Touchable
      onPress={() => onOpen(route, name, isFocused)}
      accessibilityRole="tab"
      accessibilityLabel={isBadged ? `${label.trim()}, results to review` : label.trim()}
      aria-selected={isFocused}
      style={styles.item}
    >
      <View style={[styles.circle, isFocused && styles.focusedCircle]}>
        <TabIcon width={22} height={22} fill={isFocused ? Colors.white : Colors.themeGreen1} />
        {isBadged && <View style={styles.badge} />}
      </View>
      <DefaultText
        lines={1}
        fits
        type={FONT_TYPE.REGULAR}
        size={FONT_PIXEL_SIZE.X_SMALL}
        color={isFocused ? Colors.themeGreen1 : Colors.textSecondary2}
        style={styles.label}
      >
        {label}
      </DefaultText>
    </Touchable>
  );
}

/**
 * Of an item's 66, the circle takes 40 and the label's margin 6, which leaves 20 for one line of
 * text; a larger circle or margin needs a larger `ITEM_HEIGHT`. The badge is placed from the
 * corner of the circle's 40 by 40 box, 3 from the top and the right, so it lies on the round edge.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 4,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: Colors.white,
    boxShadow: `0 -2px 8px ${Colors.borderLightGray}`,
  },
  // As wide as its label needs: the longest one doesn't fit into a fifth of a small phone.
  item: { flexGrow: 1, flexShrink: 1, height: ITEM_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  circle: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.timelinePostBg,
  },
  focusedCircle: { backgroundColor: Colors.themeGreen1 },
  badge: {
    position: 'absolute',
    top: 3,
    right: 3,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: Colors.themeRed,
  },
  label: { marginTop: 6, textTransform: 'capitalize' },
});
