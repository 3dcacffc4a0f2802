/*
 * Shows the loading page until there is a screening, then one section with its intro video.
 * `useSwyc` owns the data and the steps; this component hands its way back to the header and the
 * rest to the question page.
 */
import { IntroVideos } from '@/assets/IntroVideos';
import type { ScreeningRoutes, ScreenProps } from '@/common/routes';
import { Opening } from '@/screening/questions/Opening';
import { askToTerminate, useQuestionnaireHeader } from '@/screening/questions/useQuestionnaireHeader';
import { SWYCQuestions } from '@/screening/swyc/SWYCQuestions';
import { useSwyc } from '@/screening/swyc/useSwyc';
import { useIntroVideo } from '@/screening/video/useIntroVideo';
import { VideoModal } from '@/screening/video/VideoModal';

/** The developmental screening, one section a page. */
export function QuestionsBase({ navigation, route }: ScreenProps<ScreeningRoutes, 'SWYCQuestions'>) {
  const { screening, failure, reload, stepBack, ...swyc } = useSwyc(route.params);
  const video = useIntroVideo('has_seen_swyc_video', screening?.section);

  // Before the questions are there, leaving needs no confirmation.
  const onCancel = async () => {
    if (!screening || (await askToTerminate())) navigation.goBack();
  };
  useQuestionnaireHeader({
    title: screening ? `SWYC - ${screening.months} MONTHS` : '',
    onBack: stepBack,
    onCancel: () => void onCancel(),
    screenName: 'SWYC Questionnaire',
  });

  // The hooks above have to run on each render, so this return can't move up.
  if (!screening) return <Opening failure={failure} onRetry={reload} />;

  // The key mounts the question page anew for each section, which clears its missing mark, scroll
  // position and measured places.
  return (
    <>
      <SWYCQuestions key={screening.section} screening={screening} isModify={route.params.isModify} {...swyc} />
      <VideoModal {...video} swycVideo url={IntroVideos.SWYC_INTRO_VIDEO} />
    </>
  );
}
