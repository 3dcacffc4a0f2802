/*
 * Shows one section's questions and carries the parent from one to the next. A tap makes a new
 * page through `withTap` and hands it to `setPage`, so the answers live in the hook, while this
 * component keeps what belongs to the view: the measured places and the marked question. "Next"
 * submits once `firstUnanswered` finds no gap, and otherwise scrolls to it.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Enums } from '@/common/Enums';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { AboveKeyboard } from '@/components/form/AboveKeyboard';
import { DefaultText } from '@/components/text/DefaultText';
import { pauseTouches } from '@/platform/touchPause';
import { useReducedMotion } from '@/platform/useReducedMotion';
import { Completed } from '@/screening/questions/Completed';
import {
  completedPercent,
  firstUnanswered,
  type Option,
  type Question,
  withNote,
  withTap,
} from '@/screening/swyc/page';
import { QuestionItem } from '@/screening/swyc/QuestionItem';
import { SwycQuestionHeader } from '@/screening/swyc/SwycQuestionHeader';
import type { useSwyc } from '@/screening/swyc/useSwyc';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

const reviewNotice =
  'Children develop quickly at this age, so please review thoroughly. Our recommendations and referrals to follow on resources are based on your responses.';

type Swyc = ReturnType<typeof useSwyc>;
type Props = Pick<Swyc, 'sequence' | 'isSaving' | 'setPage' | 'submit'> & {
  screening: NonNullable<Swyc['screening']>;
  isModify?: boolean;
};

/** One page of the questionnaire. */
export function SWYCQuestions({ screening, sequence, isSaving, setPage, submit, isModify }: Props) {
  const { section, questions, page } = screening;
  // Anything but an explicit false counts as a wish for less motion, and scrolling then jumps.
  const isCalm = useReducedMotion() !== false;
  const list = useRef<ScrollView>(null);
  // The top of each question by index, filled in by `onLayout`. It is a ref because a new
  // measurement needs no render.
  const places = useRef<number[]>([]);
  // Index of the question marked as left out, or -1 for none.
  const [missing, setMissing] = useState(-1);

  const scrollToItemByIndex = (index: number) => {
    // After the last question there is no place: with three questions, index 3 finds nothing and
    // the list stays put.
    if (places.current[index] === undefined) return;
    // What moves under the thumb takes no second tap.
    pauseTouches();
    list.current?.scrollTo({ y: places.current[index], animated: !isCalm });
  };

  const onOptionSelect = (question: Question, option: Option, index: number) => {
    // The check below needs this new page, since `page` still holds the state before the tap.
    const next = withTap(page, section, question, option);
    setMissing(-1);
    setPage(next);
    // Moves on after a finished single choice. Tapping the chosen option again empties the answer,
    // and an open note waits for its text, so in both cases the list stays.
    const isSettled =
      !question.isMultipleAnswer && next.chosen[question.id]?.length && !next.notes[question.id]?.isShown;
    if (isSettled) scrollToItemByIndex(index + 1);
  };

  const onSubmit = () => {
    // Marks one gap at a time: with indexes 1 and 4 empty, 1 is marked first, and 4 on the next
    // press after 1 is answered.
    const unanswered = firstUnanswered(questions, page);
    setMissing(unanswered);
    if (unanswered < 0) submit();
    else scrollToItemByIndex(unanswered);
  };

  return (
    <AboveKeyboard style={styles.page}>
      <Completed percent={completedPercent(section, sequence)} isSaving={isSaving}>
        {isModify && section === Enums.SWYCSection.DEVELOPMENTAL && (
          <DefaultText type={FONT_TYPE.REGULAR} style={styles.review}>
            {reviewNotice}
          </DefaultText>
        )}
      </Completed>
      <ScrollView ref={list} automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
        <View style={styles.edge}>
          <SwycQuestionHeader swycSection={section} />
        </View>
        {questions.map((question, index) => (
          <QuestionItem
            key={question.id}
            question={question}
            page={page}
            isMissing={index === missing}
            disabled={isSaving}
            onTap={option => onOptionSelect(question, option, index)}
            onNote={text => setPage(withNote(page, question.id, text))}
            onLayout={({ nativeEvent }) => {
              // Measured again when the layout changes, for example when a note opens above and
              // pushes this question down.
              places.current[index] = nativeEvent.layout.y;
            }}
          />
        ))}
        <View style={[styles.edge, styles.end]}>
          <ButtonPrimary text="Next" disabled={isSaving} onPress={onSubmit} />
        </View>
      </ScrollView>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  review: { paddingHorizontal: 16, paddingBottom: 12, lineHeight: 20 },
  edge: { padding: 16 },
  end: { paddingBottom: 40 },
});
