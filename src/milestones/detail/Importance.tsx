/*
 * Shows a titled bar that unfolds to tell how much a milestone matters and why. A single open flag
 * drives the chevron, the expanded state told to assistive technology and the presence of the
 * text. The same level goes to the dots and to the words beside them, so the two can't disagree.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Touchable } from '@/components/button/Touchable';
import { ChevronIcon } from '@/components/icon/ChevronIcon';
import { DefaultText } from '@/components/text/DefaultText';
import { TextConstant } from '@/components/text/TextConstant';
import { ImpactDots } from '@/milestones/detail/ImpactDots';
import { getClinicalRelevanceLevel } from '@/milestones/milestoneHelpers';
import { Picture } from '@/platform/Picture';
import { analyticsClient } from '@/services/analyticsClient';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** Why a milestone matters, for those who want to know. */
export function Importance({ level, info }: { level?: number | null; info: string }) {
  // Begins closed, and begins closed again whenever the component is mounted anew, since the flag
  // lives only here.
  const [isOpen, setOpen] = useState(false);
  const title = TextConstant.mileStoneDetailText.Importance;

  // The event is recorded on closing as well as on opening, so its count is one of presses, not of
  // readers.
  const toggle = () => {
    analyticsClient.track('Milestone detail: Show Importance', { type: 'Click' });
    setOpen(!isOpen);
  };

  // While closed, the content isn't rendered at all rather than hidden, so neither the eye nor a
  // screen reader comes across it.
  return (
    <View style={styles.section}>
      <Touchable onPress={toggle} accessibilityLabel={title} aria-expanded={isOpen} style={styles.header}>
        <Picture source={ImageIconFiles.INFO} resizeMode="contain" tintColor={Colors.black} style={styles.icon} />
        <DefaultText size={FONT_SIZE.LARGE} style={styles.title}>
          {title}
        </DefaultText>
        <ChevronIcon collapsed={!isOpen} color={Colors.textPrimary} />
      </Touchable>
      {isOpen && (
        <View style={styles.content}>
          <View style={styles.level}>
            <ImpactDots level={level} />
            <DefaultText>{getClinicalRelevanceLevel(level).text}</DefaultText>
          </View>
          <DefaultText type={FONT_TYPE.REGULAR} style={styles.info}>
            {info}
          </DefaultText>
        </View>
      )}
    </View>
  );
}

/**
 * The content has no margin at its top because the header, at least 52 high, already keeps it
 * clear of the title; the other three sides keep 12 of green around the white box.
 */
const styles = StyleSheet.create({
  section: { borderRadius: 12, backgroundColor: Colors.themeGreenLight2 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 52, paddingHorizontal: 12 },
  icon: { width: 20, height: 20, transform: [{ rotate: '180deg' }] },
  title: { flex: 1 },
  content: { gap: 12, margin: 12, marginTop: 0, padding: 12, borderRadius: 8, backgroundColor: Colors.white },
  level: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  info: { lineHeight: 21 },
});
