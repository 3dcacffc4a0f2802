/*
 * Shows a screening that was missed, with its age group, its date and a text on why screenings
 * matter. It serves both instruments, and the kind decides the wording of the label and the text.
 * The text starts cut to two lines, and the chevron below opens or closes it.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Screening } from '@/classic/screenings/useChildScreenings';
import { Enums } from '@/common/Enums';
import { Touchable } from '@/components/button/Touchable';
import { ChevronIcon } from '@/components/icon/ChevronIcon';
import { IconComponent } from '@/components/icon/IconComponent';
import { ClinicalStyles } from '@/components/screening/ClinicalStyles';
import { DefaultText } from '@/components/text/DefaultText';
import { TextConstant } from '@/components/text/TextConstant';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE, IconType } from '@/theme/StyleMetrics';

const { SwycText, MchatText } = TextConstant.ScreeningCardMissed;
const { MCHAT, CHOICES } = Enums.AssessmentKind;

/** A screening whose time has passed, and why the next one matters. */
export function MissedScreeningCard({
  assessment: { kind, assessmentAgeGroup, createdAt },
}: {
  assessment: Screening;
}) {
  // Belongs to this one card, so in a list each missed screening opens on its own and starts
  // closed.
  const [isExpanded, setExpanded] = useState(false);
  // Whatever is not MCHAT, including a missing kind, takes the other wording.
  const isMchat = kind === MCHAT;

  // The two labels treat the age group differently: MCHAT prints it as it is, the other adds the
  // unit, so a group of 18 reads as 18 Months. A missing kind falls back to entry 0 of CHOICES.
  // Passing undefined as the number of lines lifts the limit of two, and aria-expanded tells
  // screen readers which state the toggle is in.
  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        <IconComponent type={IconType.MaterialIcons} name="error" size={24} color={Colors.themeRed} />
        <DefaultText type={FONT_TYPE.BOLD} size={FONT_SIZE.LARGE}>
          You missed this screening
        </DefaultText>
      </View>
      <View style={ClinicalStyles.flexRow}>
        <DefaultText>
          {isMchat ? `MCHAT: ${assessmentAgeGroup}` : `${CHOICES[kind ?? 0]}: ${assessmentAgeGroup} Months`}
        </DefaultText>
        <DefaultText type={FONT_TYPE.REGULAR}>{dayjs(createdAt).format('DD MMM YYYY')}</DefaultText>
      </View>
      <DefaultText type={FONT_TYPE.REGULAR} lines={isExpanded ? undefined : 2} style={styles.text}>
        {isMchat ? MchatText : SwycText}
      </DefaultText>
      <Touchable
        onPress={() => setExpanded(!isExpanded)}
        accessibilityLabel="Why screenings matter"
        aria-expanded={isExpanded}
        reach={13}
        style={styles.toggle}
      >
        <ChevronIcon collapsed={!isExpanded} color={Colors.textPrimary} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, marginTop: 20, padding: 20, borderRadius: 8, backgroundColor: Colors.themeRedLight },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { lineHeight: 20 },
  toggle: { alignSelf: 'center' },
});
