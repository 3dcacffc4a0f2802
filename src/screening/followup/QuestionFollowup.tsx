/*
 * Draws one level of the follow-up interview from the object that useFollowup returns, and keeps
 * no answers itself. The item and its first answer come on top, then the earlier levels, then the
 * questions to answer now. Changes go back through setAnswers, and Next calls submit. The scroll
 * view is keyed by the level's id, so a new level gets a new view instead of the old scroll
 * position.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Enums } from '@/common/Enums';
import { genderBasedText } from '@/common/utils/text';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { LoadFailed } from '@/components/loading/LoadFailed';
import { JustAppeared } from '@/components/screening/JustAppeared';
import { DefaultText } from '@/components/text/DefaultText';
import { pauseTouches } from '@/platform/touchPause';
import { noAnswers } from '@/screening/followup/levelAnswers';
import { PreviousFollowupLevel } from '@/screening/followup/PreviousFollowupLevel';
import { SubQuestionFollowup } from '@/screening/followup/SubQuestionFollowup';
import type { useFollowup } from '@/screening/followup/useFollowup';
import { CopyrightNotice } from '@/screening/questions/CopyrightNotice';
import { Response } from '@/screening/questions/Response';
import { ScreeningStyle } from '@/screening/questions/ScreeningStyle';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

const instruction =
  'Please answer about how your child usually behaves. If you have seen a behavior a few times, but your child does not usually show it, please answer no. Please select yes or no for every question.';

type Interview = ReturnType<typeof useFollowup>;

/** One level of the interview, below what was said about its item before. */
export function QuestionFollowup({ interview }: { interview: Interview }) {
  const { assessment, level, answers, setAnswers, earlier, isBusy, isReady, submit } = interview;
  const { first, former, choice } = earlier;
  // Answers still loading look like an empty list here; missing, below, tells a failed load from
  // an item without earlier levels.
  const responses = former.said ?? [];
  // A failure counts when it left nothing to show: with answers already there, a failed reload
  // stays silent. If both loads failed, the first one is reported with its own reload, and the
  // other follows once that one has loaded.
  const missing = [first, former].find(({ said, failure }) => failure && said === undefined);
  const isFemale = assessment?.child?.gender === Enums.Gender.FEMALE;
  const item = genderBasedText(level?.question?.text, isFemale);
  const list = useRef<ScrollView>(null);

  /** Below what was said earlier, the new question would begin out of sight. */
  const showQuestion = () => {
    // noAnswers is compared by identity, so another object with the same empty contents does not
    // count. The jump can thus repeat while the content is still growing, but stops with the first
    // change of the answers, when it would pull the page away from the parent.
    if (responses.length === 0 || answers !== noAnswers) return;
    // Comes before the jump, because the jump puts something else under a finger that is about to
    // press.
    pauseTouches();
    list.current?.scrollToEnd({ animated: false });
  };

  return (
    <ScrollView
      key={level?.id}
      ref={list}
      onContentSizeChange={showQuestion}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <JustAppeared key={level?.id} />
      <DefaultText style={styles.title} accessibilityRole="header">
        Follow-up questions to the MCHAT-R
      </DefaultText>
      <DefaultText type={FONT_TYPE.REGULAR} color={Colors.textCol} style={styles.instruction}>
        {instruction}
      </DefaultText>
      <DefaultText style={ScreeningStyle.question}>{item}</DefaultText>
      <Response label={item} selectedValue={first.said} isFollowup />
      {responses.length > 0 && <PreviousFollowupLevel prevFollowupLevel={responses} isFemale={isFemale} />}
      {missing && <LoadFailed what="your earlier answers" failure={missing.failure} onRetry={missing.reload} />}
      {level && (
        <SubQuestionFollowup
          level={level}
          isFemale={isFemale}
          answers={answers}
          setAnswers={setAnswers}
          choice={choice}
          disabled={isBusy}
        />
      )}
      <ButtonPrimary text="Next" disabled={isBusy || !isReady} onPress={submit} />
      <CopyrightNotice />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { padding: 16, gap: 12 },
  title: { textTransform: 'uppercase' },
  instruction: { lineHeight: 20 },
});
