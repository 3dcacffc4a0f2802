import { StyleSheet, View } from 'react-native';

import { answerChoices, isAchieved } from '@/components/milestone/answerMeanings';
import { DefaultText } from '@/components/text/DefaultText';
import { PageTitle } from '@/milestones/research/PageTitle';
import { PoweredByConst } from '@/milestones/research/PoweredByConst';
import { poweredByStyles } from '@/milestones/research/poweredByStyles';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

const texts = PoweredByConst.poweredBy5;

/** Why a milestone takes more than a tick. */
export function PoweredBy5() {
  return (
    <>
      <PageTitle>{texts.title}</PageTitle>
      <DefaultText style={poweredByStyles.paragraph}>
        {texts.context1}
        <DefaultText>{texts.context2}</DefaultText>
        {texts.context3}
      </DefaultText>
      <View aria-hidden style={styles.answers}>
        {answerChoices.map(({ label, value }) => (
          <View key={value} style={[styles.answer, isAchieved(value) && styles.chosen]}>
            <DefaultText type={FONT_TYPE.SEMI_BOLD} color={isAchieved(value) ? Colors.white : Colors.themeGreen}>
              {label}
            </DefaultText>
          </View>
        ))}
      </View>
      <DefaultText style={poweredByStyles.paragraph}>{texts.context4}</DefaultText>
    </>
  );
}

const styles = StyleSheet.create({
  /** As on a milestone, but only to look at. */
  answers: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginVertical: 32 },
  answer: {
    flexGrow: 1,
    alignItems: 'center',
    paddingVertical: 9,
    paddingHorizontal: 8,
    borderWidth: 2,
    borderRadius: 20,
    borderColor: Colors.themeGreen,
  },
  chosen: { backgroundColor: Colors.themeGreen },
});
