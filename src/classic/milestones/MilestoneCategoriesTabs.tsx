/*
 * Sorts a child's milestones into top tabs by area and lists each area's milestones as cards, with
 * a disclaimer beneath. Milestones, reached ids and media all arrive as props and are filtered or
 * looked up while rendering, so nothing is fetched or kept in state here. The three callbacks are
 * gathered as `handlers` and handed on unchanged to each card, which leaves it to the parent to
 * change the data and pass it down again.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BehaviourItem } from '@/classic/milestones/BehaviourItem';
import type { Milestone, MilestoneMedium } from '@/classic/milestones/types';
import { Enums } from '@/common/Enums';
import type { Child } from '@/common/types';
import { DefaultText } from '@/components/text/DefaultText';
import { Disclaimer } from '@/components/text/Disclaimer';
import { tabPages } from '@/platform/tabPages';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const { CHOICES, CHOICE_LIST, SOCIAL, AGE_ESSENTIALS } = Enums.BehaviourArea;

/**
 * Created once for the module: made inside the component, it would be a new component type at each
 * render, and React would remount the tabs and lose the open one.
 */
const Tab = createMaterialTopTabNavigator();

type Props = {
  behaviours: readonly Milestone[];
  /** The ids of those that the child has reached */
  responded: ReadonlySet<string>;
  media: readonly MilestoneMedium[];
  currentChild: Child;
  /** The label of the area to open first */
  initialRouteName?: string;
  refreshData: () => void;
  handleUncheck: (milestone: Milestone) => void;
  handleUpdateTimeFrame: (milestone: Milestone) => void;
};

/** One tab an area; a dot marks those with open milestones. */
export function MilestoneCategoriesTabs({
  behaviours,
  responded,
  media,
  currentChild,
  initialRouteName = CHOICES[SOCIAL],
  ...handlers
}: Props) {
  return (
    <Tab.Navigator
      initialRouteName={initialRouteName}
      // The way back leads off the page, not to another tab.
      backBehavior="none"
      screenOptions={({ navigation }) => ({
        lazy: true,
        swipeEnabled: tabPages.slide,
        animationEnabled: tabPages.slide,
        sceneStyle: [styles.scene, !navigation.isFocused() && tabPages.resting],
        tabBarScrollEnabled: true,
        tabBarItemStyle: { width: 'auto' },
        tabBarIndicatorStyle: { height: 3, backgroundColor: Colors.themeGreen },
        tabBarStyle: { borderBottomWidth: 1, borderColor: Colors.themeGreenLight },
      })}
    >
      {CHOICE_LIST.filter(({ value }) => value !== AGE_ESSENTIALS).map(({ label, value }) => {
        // `filter` keeps the order of `behaviours`, so the parent decides how the cards of a tab
        // are sorted. An area without milestones still gets its tab, with only the disclaimer in
        // it.
        const own = behaviours.filter(({ area }) => area === value);
        // A missing `isChecked` counts as open. With the values true and undefined the tab gets a
        // dot; with true alone, or with no milestones at all, it gets none.
        const hasOpen = own.some(({ isChecked }) => !isChecked);
        // The full label is also the route name, so `initialRouteName` has to match it exactly.
        // The content is a render function so that it can read `own`, `responded` and `media` from
        // this scope; a component defined here would remount its list at each render.
        return (
          <Tab.Screen
            key={value}
            name={label}
            options={{
              tabBarAccessibilityLabel: hasOpen ? `${label}, open milestones` : label,
              // Only the visible text is shortened, as from "A and B" to "A & B"; the route name
              // and the accessibility label keep the full wording.
              tabBarLabel: ({ focused }) => (
                <TabLabel text={label.replace(' and ', ' & ')} isFocused={focused} hasDot={hasOpen} />
              ),
            }}
          >
            {() => (
              <ScrollView contentContainerStyle={styles.list}>
                {own.map(item => (
                  <BehaviourItem
                    key={item.id}
                    item={item}
                    isResponded={responded.has(item.id)}
                    ownMedia={media.find(({ behaviour_id, file_kind }) => behaviour_id === item.id && file_kind)}
                    childId={currentChild.id}
                    {...handlers}
                  />
                ))}
                <Disclaimer />
              </ScrollView>
            )}
          </Tab.Screen>
        );
      })}
    </Tab.Navigator>
  );
}

/**
 * The dot has no text of its own; the accessibility label set in the tab's options is what tells a
 * screen reader about open milestones.
 */
function TabLabel({ text, isFocused, hasDot }: { text: string; isFocused: boolean; hasDot: boolean }) {
  return (
    <View style={styles.label}>
      <DefaultText size={FONT_SIZE.LARGE} color={isFocused ? Colors.themeGreen : Colors.textCol}>
        {text}
      </DefaultText>
      {hasDot && <View style={styles.dot} />}
    </View>
  );
}

const styles = StyleSheet.create({
  scene: { backgroundColor: Colors.white },
  list: { gap: 20, padding: 16 },
  label: { flexDirection: 'row', gap: 4 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.themeRed },
});
