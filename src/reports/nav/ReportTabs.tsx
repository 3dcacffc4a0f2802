/*
 * Lays out a report, the details of its instrument and the questions as three top tabs, with the
 * report in front at the start. The pages come in as render functions, so the caller decides their
 * content and this code just the frame. Being lazy, a page is not rendered before its first visit.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { ReactNode } from 'react';

import { restingPage } from '@/components/navigation/restingPage';
import { tabPages } from '@/platform/tabPages';
import { FAQs } from '@/reports/faq/FAQs';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * Created once for the module. Created during a render, it would be a new component type each
 * time, and React would remount the pages and lose their state.
 */
const Tab = createMaterialTopTabNavigator();

type Props = {
  report: () => ReactNode;
  about: () => ReactNode;
  /** `Enums.FaqTypeChoice` */
  faqType: number;
  /** Told at each visit of the questions. */
  setFromTab?: () => void;
};

/** A report, what is known about its instrument, and the questions that others have asked. */
export function ReportTabs({ report, about, faqType, setFromTab }: Props) {
  // With backBehavior "none" a back action does not step through the tabs but is left to the
  // navigator around them. The pages are children functions and not components, so the fresh
  // closures that a caller passes at each render update a page without remounting it.
  return (
    <Tab.Navigator
      backBehavior="none"
      initialRouteName="OVERVIEW"
      screenOptions={page => ({
        lazy: true,
        swipeEnabled: tabPages.slide,
        animationEnabled: tabPages.slide,
        sceneStyle: [{ backgroundColor: Colors.white }, restingPage(page)],
        tabBarScrollEnabled: true,
        tabBarItemStyle: { width: 'auto' },
        tabBarLabelStyle: { fontFamily: FONT_TYPE.SEMI_BOLD, fontSize: FONT_SIZE.REGULAR, textTransform: 'uppercase' },
        tabBarActiveTintColor: Colors.themeGreen,
        tabBarInactiveTintColor: Colors.textCol,
        tabBarIndicatorStyle: { height: 3, backgroundColor: Colors.themeGreen },
      })}
    >
      <Tab.Screen name="OVERVIEW">{report}</Tab.Screen>
      <Tab.Screen name="Scientific Details">{about}</Tab.Screen>
      <Tab.Screen name="Faq">{() => <FAQs type={faqType} setFromTab={setFromTab} />}</Tab.Screen>
    </Tab.Navigator>
  );
}
