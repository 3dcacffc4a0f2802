/*
 * Shows a form that sends the parent's question about the results. The text is owned by the caller
 * and comes in with its setter, so it survives when this form is closed. A submit goes through
 * usePress, whose busy flag locks the field and marks the button while the mutation runs.
 */
import { StyleSheet, View } from 'react-native';

import { Enums } from '@/common/Enums';
import { SaveButton } from '@/components/button/SaveButton';
import { TextField } from '@/components/form/TextField';
import { DefaultText } from '@/components/text/DefaultText';
import askUsAnythingMutation, {
  type HomeAPIsAskUsAnythingMutation,
} from '@/home/operations/__generated__/HomeAPIsAskUsAnythingMutation.graphql';
import { showAlert } from '@/platform/alert';
import { mutate } from '@/services/GraphqlClient';
import { smartTexts } from '@/smartdetection/smartTexts';
import { usePress } from '@/store/usePress';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const texts = smartTexts.ask;

type Props = { question: string; setQuestion: (question: string) => void };

/** A question or a doubt for those who have looked at the videos. */
export function UnsureAboutResults({ question, setQuestion }: Props) {
  const { press: submit, busy } = usePress(() =>
    mutate<HomeAPIsAskUsAnythingMutation>({
      mutation: askUsAnythingMutation,
      input: { questionHelp: question, problemType: Enums.ProblemType.SMART_DETECTION },
      // The question is cleared only on success; onFailure leaves it in place, so that the parent
      // can send it again without retyping.
      onSuccess: () => {
        setQuestion('');
        showAlert(texts.thanks);
      },
      onFailure: message => showAlert(message),
    }),
  );

  // A question of spaces alone keeps the button disabled. Locking the field while busy keeps words
  // typed meanwhile from being wiped when success clears it.
  return (
    <View style={styles.form}>
      <DefaultText accessibilityRole="header" size={FONT_SIZE.LARGE} style={styles.text}>
        {texts.title}
      </DefaultText>
      <DefaultText type={FONT_TYPE.REGULAR} style={styles.text}>
        {texts.text}
      </DefaultText>
      <TextField
        value={question}
        onChangeText={setQuestion}
        isLocked={busy}
        multiline
        numberOfLines={4}
        placeholder={texts.placeholder}
      />
      <SaveButton text={texts.submit} inProg={busy} onPress={submit} disabled={question.trim() === ''} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16, paddingTop: 8, paddingBottom: 40 },
  text: { lineHeight: 22 },
});
