import { useEffect } from 'react';

import { type Question, QuestionBox } from '@/reports/pieces/QuestionBox';
import { useStoreActions } from '@/store/hooks';
import { Colors } from '@/theme/Colors';

type Props = { questionData: Question; titleColor?: string };

/** A question in a sheet that makes more room for the keyboard while the answer is open. */
export function QuestionBoxItem({ questionData, titleColor = Colors.themeGreen }: Props) {
  const setKeyboardVerticalOffset = useStoreActions(actions => actions.setKeyboardVerticalOffset);

  // The flag outlives the sheet: left set, it would shift the next one.
  useEffect(
    () => () => {
      setKeyboardVerticalOffset(false);
    },
    [setKeyboardVerticalOffset],
  );

  return <QuestionBox questionData={questionData} titleColor={titleColor} setIsOpen={setKeyboardVerticalOffset} />;
}
