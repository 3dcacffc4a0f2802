/*
 * Puts three pages under a row of tabs and opens on Results. The upload status is drawn as part of
 * the tab bar, so it stays in place below the tabs whichever page is shown. Pages are lazy: one is
 * first rendered when the parent goes to it.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { StyleSheet, View } from 'react-native';

import type { SmartDetectionTabs } from '@/common/routes';
import { CustomTabBar } from '@/components/navigation/CustomTabBar';
import { restingPage } from '@/components/navigation/restingPage';
import { TabBand } from '@/components/navigation/TabBand';
import { tabPages } from '@/platform/tabPages';
import { SmartMilestoneVideosTab } from '@/smartdetection/detections/SmartMilestoneVideosTab';
import { SmartPastTab } from '@/smartdetection/reels/SmartPastTab';
import { SmartCurrentTab } from '@/smartdetection/results/SmartCurrentTab';
import { UploadStatus } from '@/smartdetection/upload/UploadStatus';
import { Colors } from '@/theme/Colors';

/**
 * Typed by SmartDetectionTabs, so a screen name below that isn't one of its routes fails to
 * compile.
 */
const Tab = createMaterialTopTabNavigator<SmartDetectionTabs>();

/** The Smart Detection tab: what was seen in the videos of the selected child. */
export function SmartDetectionHome() {
  // With backBehavior "none", going back doesn't step through the tabs visited before but is left
  // to the navigator around them. Swiping and animation both follow tabPages.slide and so are on
  // or off together.
  return (
    <View style={styles.page}>
      <Tab.Navigator
        backBehavior="none"
        initialRouteName="Results"
        tabBar={props => (
          <>
            <TabBand>
              <CustomTabBar {...props} tabContain={styles.tabs} tabItemContain={styles.tab} />
            </TabBand>
            <UploadStatus />
          </>
        )}
        screenOptions={page => ({
          lazy: true,
          swipeEnabled: tabPages.slide,
          animationEnabled: tabPages.slide,
          sceneStyle: [styles.page, restingPage(page)],
        })}
      >
        <Tab.Screen name="Results" component={SmartCurrentTab} />
        <Tab.Screen name="Past Reels" component={SmartPastTab} />
        <Tab.Screen name="All Detections" component={SmartMilestoneVideosTab} />
      </Tab.Navigator>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  tabs: { justifyContent: 'space-between' },
  /** As wide as its label, so that the longest one isn't cut off. */
  tab: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', paddingHorizontal: 14 },
});
