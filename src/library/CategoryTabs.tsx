/*
 * Builds a strip of tabs from a list of categories and lets the caller draw the page of each. A
 * category's `label` is the name of its route, while its `value` is the React key and what
 * `initial` is compared with. The text on a tab may differ from the route name through `labelOf`.
 * Pages are lazy, so `children` isn't asked for a page until its tab is first opened.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { restingPage } from '@/components/navigation/restingPage';
import { tabPages } from '@/platform/tabPages';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Category = { label: string; value: number };

type Props = {
  /**
   * Labels must differ from each other, since a navigator refuses two screens of the same name;
   * values must differ as well, being keys.
   */
  categories: readonly Category[];
  /** The `value` of the tab that is open at first. */
  initial: number;
  /** Where a tab reads otherwise than its category. */
  labelOf?: (category: Category) => string;
  /** The line under the tabs. */
  borderColor: string;
  sceneColor?: string;
  children: (category: Category) => ReactNode;
};

/**
 * Made once, outside the component: a navigator created during a render would be a new component
 * type each time, and the open tab would be lost. The categories are known only at run time, hence
 * any string as a route name.
 */
const Tab = createMaterialTopTabNavigator<Record<string, undefined>>();

const ownLabel = ({ label }: Category) => label;

/** A page for each category, under a strip of their names that scrolls sideways. */
export function CategoryTabs({
  categories,
  initial,
  labelOf = ownLabel,
  borderColor,
  sceneColor = Colors.white,
  children,
}: Props) {
  // When no category has the value `initial`, the route name is undefined and the navigator opens
  // the first tab. It is read only at the start, so a later change of `initial` doesn't switch
  // tabs.
  return (
    <Tab.Navigator
      backBehavior="none"
      initialRouteName={categories.find(({ value }) => value === initial)?.label}
      screenOptions={page => ({
        lazy: true,
        swipeEnabled: tabPages.slide,
        animationEnabled: tabPages.slide,
        sceneStyle: [{ backgroundColor: sceneColor }, restingPage(page)],
        tabBarScrollEnabled: true,
        tabBarStyle: [styles.strip, { borderBottomColor: borderColor }],
        tabBarItemStyle: styles.tab,
        tabBarLabelStyle: styles.label,
        tabBarIndicatorStyle: styles.indicator,
        tabBarActiveTintColor: Colors.themeGreen,
        tabBarInactiveTintColor: Colors.textSecondary,
      })}
    >
      {categories.map(category => (
        <Tab.Screen
          key={category.value}
          name={category.label}
          options={{ title: category.label, tabBarLabel: labelOf(category) }}
        >
          {() => children(category)}
        </Tab.Screen>
      ))}
    </Tab.Navigator>
  );
}

const styles = StyleSheet.create({
  strip: { backgroundColor: Colors.white, borderBottomWidth: 1, elevation: 0, boxShadow: 'none' },
  tab: { width: 'auto', minHeight: 44, paddingHorizontal: 12 },
  label: { fontFamily: FONT_TYPE.REGULAR, fontSize: FONT_SIZE.SMALL, textTransform: 'capitalize' },
  indicator: { height: 3, backgroundColor: Colors.themeGreen },
});
