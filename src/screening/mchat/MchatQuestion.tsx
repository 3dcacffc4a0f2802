/*
 * Draws the item that useMchat holds and hands each press back to it; the screen keeps no answers
 * of its own. Until the first item is loaded, Opening stands in its place and shows a failure with
 * a retry. The header, the answers and the progress all follow the same hook, so they move on
 * together when the next item arrives.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { IntroVideos } from '@/assets/IntroVideos';
import type { ScreeningRoutes, ScreenProps } from '@/common/routes';
import { childAgeInMonths } from '@/common/utils/dates';
import { genderBasedText, isEmpty } from '@/common/utils/text';
import { JustAppeared } from '@/components/screening/JustAppeared';
import { DefaultText } from '@/components/text/DefaultText';
import { useMchat } from '@/screening/mchat/useMchat';
import { Completed } from '@/screening/questions/Completed';
import { CopyrightNotice } from '@/screening/questions/CopyrightNotice';
import { Opening } from '@/screening/questions/Opening';
import { Response } from '@/screening/questions/Response';
import { ScreeningStyle } from '@/screening/questions/ScreeningStyle';
import { askToTerminate, useQuestionnaireHeader } from '@/screening/questions/useQuestionnaireHeader';
import { useIntroVideo } from '@/screening/video/useIntroVideo';
import { VideoModal } from '@/screening/video/VideoModal';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';

/** The autism screening, one question at a time. */
export function MchatQuestion({ navigation, route }: ScreenProps<ScreeningRoutes, 'MchatQuestion'>) {
  const { shown, isFemale, failure, reload, isSaving, percent, answer, stepBack } = useMchat(route.params.assessmentId);
  const dob = useStoreState(state => state.child.dob);
  const video = useIntroVideo('has_seen_mchat_video');

  // With no item on screen there is nothing to lose, so it leaves at once; otherwise the parent
  // has to confirm first.
  const onCancel = async () => {
    if (!shown || (await askToTerminate())) navigation.goBack();
  };
  useQuestionnaireHeader({
    title: `MCHAT-R - ${childAgeInMonths(dob)} MONTHS`,
    onBack: stepBack,
    // `void` drops the promise, as the header's callback expects no result.
    onCancel: () => void onCancel(),
    screenName: 'MCHAT Questionnaire',
  });

  // This return has to stay below all the hooks: React needs the same hooks in the same order on
  // each render.
  if (!shown) return <Opening failure={failure} onRetry={reload} />;

  // `chosen` is set while an answer is being saved and after a step back; a new item comes without
  // it.
  const { item, chosen } = shown;
  // The wording follows the child's gender, and the same text labels the answers below.
  const text = genderBasedText(item.text, isFemale);
  return (
    <View style={styles.page}>
      <Completed percent={percent} isSaving={isSaving} />
      <ScrollView contentContainerStyle={styles.content}>
        <JustAppeared key={item.id} />
        <DefaultText style={ScreeningStyle.question}>{text}</DefaultText>
        {!isEmpty(item.subText) && (
          <DefaultText style={ScreeningStyle.subQuestion}>{genderBasedText(item.subText, isFemale)}</DefaultText>
        )}
        <View style={styles.answers}>
          <Response label={text} selectedValue={chosen} onOptionSelect={answer} disabled={isSaving} />
        </View>
      </ScrollView>
      <CopyrightNotice />
      <VideoModal {...video} mchatVideo url={IntroVideos.MCHAT_R_INTRO_VIDEO} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { flexGrow: 1, padding: 16 },
  /** Always in the same place, where a thumb reaches. */
  answers: { marginTop: 'auto' },
});
