/*
 * Frames a step with a bar on top, a scrolling middle and a fixed footer, and lays that frame on
 * either a green gradient or plain white. The look decides the ground, the arrow, the progress bar
 * and the status bar together, so they can't drift apart. The step number sets the progress and,
 * unless told otherwise, the way back.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useOnFocus } from '@/common/useOnFocus';
import type { StepNumber } from '@/onboarding/onBoardData';
import { BackArrowComponent } from '@/onboarding/page/BackArrowComponent';
import { LinearGradientCard } from '@/onboarding/page/LinearGradientCard';
import { ScrollEdge } from '@/onboarding/page/ScrollEdge';
import { StepProgress } from '@/onboarding/page/StepProgress';
import { type RouteBack, routeBefore, type StepNavigation } from '@/onboarding/stepRoutes';
import { useStoreActions } from '@/store/hooks';
import { Colors } from '@/theme/Colors';

type Props = {
  number: StepNumber;
  look: 'green' | 'white';
  /** Where the green's run of colours begins and ends. */
  gradient?: { startY: number; endY: number };
  /**
   * Left out, it is the route before `number`: step 5 leads back to `DidYouKnow`, and step 1 to
   * `AddAnotherChild`.
   */
  back?: RouteBack;
  /** Stays at the bottom while the rest scrolls. */
  footer?: ReactNode;
  children?: ReactNode;
};

/** The frame of every step: the way back and the progress on top, the way on at the bottom. */
export function StepPage({ number, look, gradient, back = routeBefore(number), footer, children }: Props) {
  const navigation = useNavigation<StepNavigation>();
  const { top, bottom } = useSafeAreaInsets();
  const setStatusBarStyle = useStoreActions(actions => actions.setStatusBarStyle);
  const isGreen = look === 'green';
  // The status bar style sits in the shared store, outside this page, so each step has to set its
  // own again when it comes into focus.
  useOnFocus(() => setStatusBarStyle(isGreen));

  // Built once for both looks. The insets are added by hand because the ground itself runs to the
  // edges of the screen.
  const page = (
    <>
      <View style={[styles.bar, { paddingTop: top + 4 }]}>
        <BackArrowComponent navigation={navigation} navigationScreen={back} type={isGreen ? 'White' : 'Black'} />
        <StepProgress number={number} isOnGreen={isGreen} />
      </View>
      <ScrollView
        style={styles.fill}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        alwaysBounceVertical={false}
      >
        {children}
      </ScrollView>
      {/* Only the usual green has reached its last colour at this height. */}
      {!gradient && <ScrollEdge color={isGreen ? Colors.pinegreen : Colors.white} />}
      {footer && <View style={[styles.footer, { paddingBottom: bottom + 20 }]}>{footer}</View>}
    </>
  );
  // Without `gradient` nothing is spread and the card's own defaults hold: the last colour is
  // reached at 0.001 + 0.9969 × 0.599, about 60% of the height, which the fade above the footer
  // relies on.
  return isGreen ? (
    <LinearGradientCard {...gradient}>{page}</LinearGradientCard>
  ) : (
    <View style={styles.white}>{page}</View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  white: { flex: 1, backgroundColor: Colors.white },
  bar: { flexDirection: 'row', alignItems: 'center', paddingLeft: 8, paddingRight: 24, gap: 8 },
  content: { flexGrow: 1, paddingHorizontal: 24, paddingTop: 16, paddingBottom: 16, gap: 16 },
  footer: { paddingHorizontal: 24, paddingTop: 8, gap: 12 },
});
