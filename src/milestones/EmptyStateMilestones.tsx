/*
 * Explains why there are no milestones and offers the journal instead. The age in days is compared
 * with the first milestone's limit, and that one result picks the text and the picture. A
 * premature birth changes the text and adds a disclaimer, but only for a child who is still too
 * young. The component does not check whether milestones exist, so the caller must show it only
 * when there are none.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { ImageIconFiles, ImagesFile } from '@/assets/Images';
import { navigateToJournalEntry } from '@/common/NavigationShortcuts';
import type { Navigation } from '@/common/routes';
import type { Child } from '@/common/types';
import { ageLimits } from '@/common/utils/childAge';
import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { TextConstant } from '@/components/text/TextConstant';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const { LowerAgeText, PrematureAgeText, HigherAgeText } = TextConstant.Milestone;
const { FATHER_CHILD_ART, PARENTS_LOVE_ART } = ImagesFile.General;

type Props = { childAgeInDays: number; child: Partial<Child> };

/** Why a child has no milestones, and the way to the journal in their place. */
export function EmptyStateMilestones({ childAgeInDays, child }: Props) {
  const navigation = useNavigation<Navigation>();
  // Follows the window, so the picture's holder is resized when the phone turns: at a height of
  // 800 it gets 360.
  const { height } = useWindowDimensions();
  // The limit itself is not too young: a child of exactly that many days gets the text for older
  // children.
  const isTooYoung = childAgeInDays < ageLimits.firstMilestone;
  // The child may be incomplete, and `!!` turns a missing flag into false. A premature child past
  // the limit counts as not adjusted and gets the ordinary text for older children.
  const isAdjusted = isTooYoung && !!child.isBirthPremature;

  // Only the adjusted text contains the child's first name, so `isSensitive` is set for that one
  // alone.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.LARGE} style={styles.text} isSensitive={isAdjusted}>
        {isAdjusted ? `${child.firstName}${PrematureAgeText}` : isTooYoung ? LowerAgeText : HigherAgeText}
      </DefaultText>
      <Touchable
        accessibilityRole="link"
        accessibilityLabel="Add Video Journal"
        onPress={() => navigateToJournalEntry(navigation)}
        style={styles.link}
      >
        <Picture source={ImageIconFiles.RIGHT_ARROW} resizeMode="contain" style={styles.arrow} />
        <DefaultText size={FONT_SIZE.LARGE} color={Colors.themeGreen}>
          Add Video Journal
        </DefaultText>
      </Touchable>
      <View style={[styles.holder, { height: height * 0.45 }]}>
        <Picture
          source={isTooYoung ? FATHER_CHILD_ART : PARENTS_LOVE_ART}
          resizeMode="contain"
          style={styles.picture}
        />
      </View>
      {isAdjusted && (
        <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL}>
          {TextConstant.Disclaimer.premature}
        </DefaultText>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { padding: 24, gap: 16 },
  text: { lineHeight: 24 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, alignSelf: 'flex-start' },
  arrow: { width: 30, height: 30 },
  holder: { width: '80%', alignSelf: 'center' },
  picture: { width: '100%', height: '100%' },
});
