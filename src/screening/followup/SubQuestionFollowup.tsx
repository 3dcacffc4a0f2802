/*
 * Draws the questions of a level in one of three forms: a choice among earlier yes answers, rows
 * to tick, or yes and no for a question that stands alone. The answers belong to the caller; a
 * press makes a new object and passes it to setAnswers. Ticks and yes or no go through change,
 * which also checks the number of yes answers, while the choice of an earlier answer skips that
 * check.
 */
import { View } from 'react-native';

import { Enums } from '@/common/Enums';
import { genderBasedText, isEmpty } from '@/common/utils/text';
import { DefaultText } from '@/components/text/DefaultText';
import {
  type Answers,
  asksForEarlierYes,
  hasTooFewYes,
  type Level,
  questionsOf,
  withTick,
} from '@/screening/followup/levelAnswers';
import { type Choice, QuestionWithYesResponse } from '@/screening/followup/QuestionWithYesResponse';
import { tooFew } from '@/screening/followup/useFollowup';
import { AnswerRow } from '@/screening/questions/AnswerRow';
import { Response } from '@/screening/questions/Response';
import { ScreeningStyle } from '@/screening/questions/ScreeningStyle';

type Props = {
  level: Level;
  isFemale: boolean;
  answers: Answers;
  setAnswers: (answers: Answers) => void;
  choice: Choice;
  disabled: boolean;
};

const { YES, NO } = Enums.OptionMCHAT;

/** The level to answer now: one question with yes or no, or several to tick. */
export function SubQuestionFollowup({ level, isFemale, answers, setAnswers, choice, disabled }: Props) {
  const questions = questionsOf(level);
  const words = (text: string | null | undefined) => genderBasedText(text, isFemale);

  const change = (next: Answers) => {
    setAnswers(next);
    // Has to look at next: answers still holds the value from this render, before the press.
    if (hasTooFewYes(next, level)) tooFew();
  };

  return (
    <View style={ScreeningStyle.answers}>
      {!isEmpty(level.text) && <DefaultText style={ScreeningStyle.question}>{words(level.text)}</DefaultText>}
      {questions.map(question => {
        const { id, text } = question;
        // Tested before the number of questions, because such a question can be the only one of
        // its level and would then be drawn with yes and no.
        if (asksForEarlierYes(question)) {
          return (
            <View key={id} style={ScreeningStyle.answers}>
              <DefaultText style={ScreeningStyle.question}>{words(text)}</DefaultText>
              <QuestionWithYesResponse
                choice={choice}
                isFemale={isFemale}
                chosenId={answers.earlierId}
                onChoose={earlierId => setAnswers({ ...answers, earlierId })}
                disabled={disabled}
              />
            </View>
          );
        }
        // Whether a new tick joins the others or replaces them is not decided here: withTick works
        // it out from the level.
        if (questions.length > 1) {
          return (
            <AnswerRow
              key={id}
              kind="checkbox"
              label={words(text)}
              isChosen={answers.yes.includes(id)}
              disabled={disabled}
              onPress={() => change(withTick(answers, level, id))}
            />
          );
        }
        // A no and an open question both leave yes empty. isTouched tells them apart; without it,
        // NO would appear chosen before the parent has pressed anything.
        return (
          <View key={id}>
            <DefaultText style={ScreeningStyle.question}>{words(text)}</DefaultText>
            <Response
              label={words(text)}
              selectedValue={answers.isTouched ? (answers.yes.includes(id) ? YES : NO) : undefined}
              onOptionSelect={value => change({ ...answers, isTouched: true, yes: value === YES ? [id] : [] })}
              disabled={disabled}
            />
          </View>
        );
      })}
    </View>
  );
}
