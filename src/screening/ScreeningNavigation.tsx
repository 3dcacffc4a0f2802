/*
 * Builds the native stack of the screenings: the hub, the questionnaires and the reports. It can
 * be mounted under two routes, and the name of that route decides whether the hub shows a header
 * and whether LinkedChild runs. The shouldShowNewUI flag chooses between new and classic screens
 * for the hub and for the MCHAT and SWYC reports; the other screens are the same either way. The
 * status bar style lives in the store and is set again whenever this navigator or a screen within
 * it gets the focus.
 */
import { getFocusedRouteNameFromRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { use } from 'react';

import { FeatureFlags } from '@/common/FeatureFlags';
import type { ChildRoutes, RootRoutes, ScreeningRoutes, ScreenProps } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { ClassicScreens } from '@/components/navigation/classicScreens';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { navOptions } from '@/components/navigation/navOptions';
import { FollowupQuestion } from '@/screening/followup/FollowupQuestion';
import { ScreeningsDashboard } from '@/screening/hub/ScreeningsDashboard';
import { MchatQuestion } from '@/screening/mchat/MchatQuestion';
import { QuestionsBase } from '@/screening/swyc/QuestionsBase';
import { useStoreActions } from '@/store/hooks';
import { useFreshChildren } from '@/store/useFreshChildren';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * The three lazy screens share one dynamic import. A module stays loaded once it has been
 * evaluated, so opening a second kind of report does not evaluate it again.
 */
const reports = () => import('@/reports/screens');
const MchatDetailedReportNav = lazyScreen(() => reports().then(m => m.MchatDetailedReportNav));
const SwycDetailReportNav = lazyScreen(() => reports().then(m => m.SwycDetailReportNav));
const ASQFullReport = lazyScreen(() => reports().then(m => m.ASQFullReport));

const Stack = createNativeStackNavigator<ScreeningRoutes>();

type Screen = { route: { name: string } };
const white = ({ route }: Screen) => navOptions(route, true, false, '');
const green = ({ route }: Screen) => navOptions(route, true, true, '');
/** In capitals, the hub's titles fill a narrow phone. */
const hub = (route: Screen['route'], isShown: boolean, title = 'Screenings') => {
  // The size comes last in the array, so it overrides the fontSize of navOptions and leaves the
  // rest of its title style in force.
  const options = navOptions(route, isShown, false, title);
  return { ...options, headerTitleStyle: [options.headerTitleStyle, { fontSize: FONT_SIZE.REGULAR }] };
};
/** A report that a notification opens above another one leads back to it. */
const ownReport = ({ params }: { params: { assessmentId: string } }) => params.assessmentId;
/**
 * Matched by route name: a new question screen has to be added here as well as to the stack, or it
 * gets the status bar of the other screens.
 */
const questions = ['MchatQuestion', 'SWYCQuestions', 'FollowupQuestion'];

/**
 * The two stacks that mount this component have different navigation props, so it takes just the
 * route, whose name tells them apart.
 */
type Props = Pick<
  ScreenProps<RootRoutes, 'ScreeningsNavigation'> | ScreenProps<ChildRoutes, 'ClinicalDashBoard'>,
  'route'
>;

/** All that belongs to a screening: the hub, the questions and the reports. */
export function ScreeningNavigation({ route: own }: Props) {
  // Where a link leads to, the header of the stack around it stands over the hub.
  const hasOwnHeader = own.name === 'ScreeningsNavigation';
  const classic = use(ClassicScreens);
  const { shouldShowNewUI } = FeatureFlags;
  const setStatusBarStyle = useStoreActions(actions => actions.setStatusBarStyle);
  const readableOver = (name: string) => setStatusBarStyle(questions.includes(name));
  // getFocusedRouteNameFromRoute gives undefined as long as the nested stack has no state and no
  // screen was asked for in the params. The stack then stands at its initial route, so the
  // fallback must name the same screen as initialRouteName.
  useOnFocus(() => readableOver(getFocusedRouteNameFromRoute(own) ?? 'Screenings'));

  return (
    <>
      {!hasOwnHeader && <LinkedChild />}
      <Stack.Navigator
        initialRouteName="Screenings"
        screenListeners={({ route }) => ({ focus: () => readableOver(route.name) })}
      >
        <Stack.Screen name="Screenings" options={({ route }) => hub(route, hasOwnHeader)}>
          {props =>
            shouldShowNewUI ? (
              <ScreeningsDashboard {...props} leadsHome={hasOwnHeader} />
            ) : (
              <classic.ScreeningsTabNavigation {...props} />
            )
          }
        </Stack.Screen>
        <Stack.Screen
          name="PreviousResults"
          component={classic.PreviousResults}
          options={({ route }) => hub(route, true, 'ALL AUTISM SCREENINGS')}
        />
        <Stack.Screen
          name="PreviousResultsDevelopment"
          component={classic.PreviousResultsDevelopment}
          options={({ route }) => hub(route, true, 'ALL DEVELOPMENT SCREENINGS')}
        />
        <Stack.Screen name="DetailedResult" component={classic.DetailedResult} options={white} />
        {/* Keyed: what was answered in one questionnaire never gets into another. */}
        <Stack.Screen name="MchatQuestion" options={green}>
          {props => <MchatQuestion key={props.route.params.assessmentId} {...props} />}
        </Stack.Screen>
        <Stack.Screen name="SWYCQuestions" options={green}>
          {props => <QuestionsBase key={props.route.params.newAssesId} {...props} />}
        </Stack.Screen>
        <Stack.Screen name="FollowupQuestion" options={green}>
          {props => <FollowupQuestion key={props.route.params.followupId} {...props} />}
        </Stack.Screen>
        <Stack.Screen
          name="MCHATFullReport"
          getId={ownReport}
          component={shouldShowNewUI ? MchatDetailedReportNav : classic.MchatFullReportTabNav}
          options={white}
        />
        <Stack.Screen
          name="SWYCFullReport"
          getId={ownReport}
          component={shouldShowNewUI ? SwycDetailReportNav : classic.SwycFullReportTabNav}
          options={white}
        />
        <Stack.Screen name="ASQFullReport" getId={ownReport} component={ASQFullReport} options={white} />
      </Stack.Navigator>
    </>
  );
}

/** A link opens these screens above a home that has not been seen, and so has chosen no child yet. */
function LinkedChild() {
  // The hook sits in a component of its own because hooks cannot be called conditionally:
  // rendering LinkedChild or not is what switches it on or off. It draws nothing.
  useFreshChildren();
  return null;
}
