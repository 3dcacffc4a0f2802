/*
 * Frames the follow-up interview that useFollowup loads by the followupId of the route, adding the
 * header, the intro video and the way out. Until there is a level, Opening stands in and offers a
 * retry; then QuestionFollowup gets the whole interview object. Cancelling in the header and going
 * back both end in onFollowupExit, so the parent meets the same question either way.
 */
import { IntroVideos } from '@/assets/IntroVideos';
import { Enums } from '@/common/Enums';
import type { ScreeningRoutes, ScreenProps } from '@/common/routes';
import { childAgeInMonths } from '@/common/utils/dates';
import { useWayBack } from '@/components/navigation/useWayBack';
import { showAlert } from '@/platform/alert';
import { QuestionFollowup } from '@/screening/followup/QuestionFollowup';
import { useFollowup } from '@/screening/followup/useFollowup';
import { Opening } from '@/screening/questions/Opening';
import { useQuestionnaireHeader } from '@/screening/questions/useQuestionnaireHeader';
import { useIntroVideo } from '@/screening/video/useIntroVideo';
import { VideoModal } from '@/screening/video/VideoModal';
import { useStoreState } from '@/store/hooks';

/** The interview after an autism screening of medium risk. */
export function FollowupQuestion({ navigation, route }: ScreenProps<ScreeningRoutes, 'FollowupQuestion'>) {
  const interview = useFollowup(route.params.followupId);
  const dob = useStoreState(state => state.child.dob);
  const video = useIntroVideo('has_seen_mchatrf_video');

  // With pop, navigate returns to the hub that is already in the stack and removes the screens
  // above it, instead of pushing a second hub.
  const leave = () => navigation.navigate('Screenings', { screen: Enums.AssessmentOptions.AUTISM }, { pop: true });

  const onFollowupExit = () => {
    // Without an assessment there is no score to base the message on, so the screen is left at
    // once.
    if (!interview.assessment) leave();
    else
      showAlert('MCHAT-R/F Required', reasonToStay(interview.assessment.riskScore), [{ text: 'ok', onPress: leave }]);
  };
  useQuestionnaireHeader({
    title: `MCHAT-R/F - ${childAgeInMonths(dob)} MONTHS`,
    onCancel: onFollowupExit,
    screenName: 'Follow-up Questionnaire',
  });
  // One screen back lies the last question of the screening: another answer there would discard the interview.
  useWayBack(onFollowupExit);

  // This early return must stay below the hooks, which React needs in the same order at every
  // render.
  if (!interview.level) return <Opening failure={interview.failure} onRetry={interview.reload} />;
  return (
    <>
      <QuestionFollowup interview={interview} />
      <VideoModal {...video} mchatrfVideo url={IntroVideos.MCHAT_RF_INTRO_VIDEO} />
    </>
  );
}

function reasonToStay(riskScore: number | null | undefined): string {
  const name = Enums.AssessmentKind.CHOICES[Enums.AssessmentKind.MCHAT];
  // A score of 3 or more is named in the message; 2, 0 or a missing score gets the general reason.
  return riskScore && riskScore >= 3
    ? `Because your child scored ${riskScore} on the ${name}, we strongly recommend that you complete this follow-up ${name}/F to gain a better picture of concerns.`
    : `Completing the ${name}/F as a follow-up to the ${name} helps us eliminate false-positive results. We ask that you please complete the screening to obtain the most accurate assessment.`;
}
