/*
 * Puts a heading and a fixed text above the section rows, in the box that reports use for what to
 * do next.
 */
import { View } from 'react-native';

import { DefaultText } from '@/components/text/DefaultText';
import { TextConstant } from '@/components/text/TextConstant';
import { reportStyle } from '@/reports/pieces/reportStyle';
import type { Assessment } from '@/reports/pieces/useAssessment';
import { SectionRows } from '@/reports/swyc/SectionRows';

/**
 * The press handler gets the number of a section and goes straight to the rows; it may be left
 * out.
 */
type Props = { heading: string; result: Assessment; onPress?: (section: number) => void };

export function NextStepBox({ heading, result, onPress }: Props) {
  return (
    <View style={reportStyle.whatTodoNext}>
      <DefaultText style={reportStyle.nameAgeTitle}>{heading}</DefaultText>
      <DefaultText style={reportStyle.whatShouldDoText}>{TextConstant.NextStepBox.content}</DefaultText>
      <View>
        <SectionRows result={result} onPress={onPress} />
      </View>
    </View>
  );
}
