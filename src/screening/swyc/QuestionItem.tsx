/*
 * Draws one question of a page: its text, its options as radio buttons or checkboxes, a note field
 * where one is open, and a hint when the question was left out. It changes nothing itself. Taps
 * and typed text go up through the callbacks, and the new state comes back in `page`, looked up by
 * the question's id.
 */
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';

import { TextField } from '@/components/form/TextField';
import { IconComponent } from '@/components/icon/IconComponent';
import { DefaultText } from '@/components/text/DefaultText';
import { AnswerRow } from '@/screening/questions/AnswerRow';
import { ScreeningStyle } from '@/screening/questions/ScreeningStyle';
import { type Option, optionsOf, type Page, type Question } from '@/screening/swyc/page';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { IconType } from '@/theme/StyleMetrics';

/** More options than this stand in rows. */
const IN_ONE_COLUMN = 6;

type Props = {
  question: Question;
  page: Page;
  isMissing: boolean;
  /**
   * Locks the options and the note together, so the page can't change while it is being sent.
   */
  disabled: boolean;
  onTap: (option: Option) => void;
  onNote: (text: string) => void;
  /**
   * Attached to the outermost view, so the reported `y` is the item's place within its parent,
   * which the list scrolls to.
   */
  onLayout: (event: LayoutChangeEvent) => void;
};

export function QuestionItem({ question, page, isMissing, disabled, onTap, onNote, onLayout }: Props) {
  const options = optionsOf(question);
  // Undefined until a tap or a saved answer creates one. Its text can outlive `isShown`: a tap
  // that hides the field keeps what was written, and a later one brings it back.
  const note = page.notes[question.id];
  const text = `${question.text?.charAt(0).toUpperCase()}${question.text?.slice(1)}`;
  const isSingle = !question.isMultipleAnswer;

  // Six single-choice options stand in a column, a seventh turns them into wrapping rows;
  // checkboxes get neither style.
  return (
    <View onLayout={onLayout} style={[styles.question, isMissing && styles.missing]}>
      <DefaultText style={styles.text}>{text}</DefaultText>
      {!isSingle && (
        <DefaultText type={FONT_TYPE.REGULAR} color={Colors.textCol}>
          (please check all that apply)
        </DefaultText>
      )}
      <View
        role={isSingle ? 'radiogroup' : 'group'}
        aria-label={text}
        style={[styles.list, isSingle && (options.length > IN_ONE_COLUMN ? styles.rows : styles.column)]}
      >
        {options.map(option => (
          <AnswerRow
            key={option.id}
            kind={isSingle ? 'radio' : 'checkbox'}
            label={option.label ?? ''}
            isChosen={page.chosen[question.id]?.includes(option.id) ?? false}
            disabled={disabled}
            onPress={() => onTap(option)}
          />
        ))}
      </View>
      {note?.isShown && (
        <TextField
          value={note.text}
          onChangeText={onNote}
          isLocked={disabled}
          multiline
          numberOfLines={4}
          autoCorrect
          isSensitive
          placeholder="Add your concerns…"
        />
      )}
      {isMissing && (
        <View accessibilityLiveRegion="polite" style={styles.notice}>
          <IconComponent type={IconType.FontAwesome} name="info-circle" size={18} color={Colors.themeRed} />
          <DefaultText color={Colors.themeRed}>Please select an option and proceed</DefaultText>
        </View>
      )}
    </View>
  );
}

/**
 * The shared question style is flattened to a plain object so that it can be spread; its bottom
 * margin is dropped because `gap` spaces the parts.
 */
const styles = StyleSheet.create({
  question: { gap: 8, paddingVertical: 12, paddingHorizontal: 16 },
  missing: { backgroundColor: 'rgba(238, 100, 109, 0.11)' },
  text: { ...StyleSheet.flatten(ScreeningStyle.question), marginBottom: 0 },
  list: { gap: 8 },
  column: { alignItems: 'flex-start' },
  rows: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  notice: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
