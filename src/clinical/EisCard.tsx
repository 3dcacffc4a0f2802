/*
 * Offers early intervention services through one of two cards that open the same sheet. `EisCard`
 * owns the open state and picks the look; the cards themselves hold no state and report a press
 * through `onPress`. Either way the sheet shows the same form for the child selected in the store,
 * so the two places differ in appearance and not in what follows.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Touchable } from '@/components/button/Touchable';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * Imported dynamically, so the form's code is not bundled into this module's static imports.
 */
const EarlyIntervention = lazyScreen(() => import('@/reports/screens').then(m => m.EarlyIntervention));

/**
 * The props both cards share, which is what makes them interchangeable in `EisCard`. The constant
 * `Card` there does not clash with this type, since types and values have separate names in
 * TypeScript.
 */
type Card = { onPress: () => void };

/** The way to early intervention: "guidance" on the resources page, otherwise on the Screenings tab. */
export function EisCard({ card }: { card?: 'guidance' | 'clinical' }) {
  const child = useStoreState(state => state.child);
  const [isOpen, setOpen] = useState(false);
  // Passed to the sheet and to the form, so either of them can end the visit.
  const close = () => setOpen(false);
  // Leaving out `card` gives the clinical look, as just "guidance" is tested. The capital letter
  // is required: JSX takes a lowercase tag for a built-in element and not for a variable.
  const Card = card === 'guidance' ? ResourcesCard : ClinicalCard;

  return (
    <>
      <Card onPress={() => setOpen(true)} />
      <QMActionSheet open={isOpen} onClose={close} accessibilityLabel="Early Intervention Services">
        <EarlyIntervention child={child} type="generic" onClose={close} />
      </QMActionSheet>
    </>
  );
}

/**
 * Here the row at the bottom takes the press, while the heading and the text around it do not
 * react.
 */
function ClinicalCard({ onPress }: Card) {
  return (
    <View style={styles.clinical}>
      <DefaultText size={FONT_SIZE.LARGE} color={Colors.white} style={styles.band} accessibilityRole="header">
        Early Intervention Services
      </DefaultText>
      <View style={styles.body}>
        <DefaultText type={FONT_TYPE.REGULAR} style={styles.text}>
          {"Concerned about your child's development? Consider"}
          <DefaultText type={FONT_TYPE.BOLD}> Early Intervention Services</DefaultText>
        </DefaultText>
        <Touchable onPress={onPress} accessibilityLabel="Self-Refer to EIS" style={styles.row}>
          <Picture source={ImageIconFiles.EIS} resizeMode="contain" style={styles.icon} />
          <DefaultText color={Colors.themeGreen} style={styles.link}>
            Self-Refer to EIS
          </DefaultText>
          <Picture source={ImageIconFiles.LINE_DOWN} tintColor={Colors.themeGreen} style={styles.arrow} />
        </Touchable>
      </View>
    </View>
  );
}

/**
 * In contrast to the clinical card, the whole surface is the button, picture included.
 */
function ResourcesCard({ onPress }: Card) {
  return (
    <Touchable onPress={onPress} accessibilityLabel="Early Intervention Centers" style={styles.resources}>
      <Picture source={ImageIconFiles.HOSPITAL} style={styles.hospital} />
      <View style={styles.centers}>
        <Picture source={ImageIconFiles.SEARCH_LOGO} style={styles.icon} />
        <DefaultText style={styles.title}>Early Intervention Centers</DefaultText>
      </View>
    </Touchable>
  );
}

/**
 * `overflow: 'hidden'` cuts the band and the picture to the rounded corners. In the resources card
 * the picture wants 180 and the text at least 120, so below 300 of inner width it is the picture
 * that shrinks. The arrow reuses a picture turned by a quarter.
 */
const styles = StyleSheet.create({
  clinical: { overflow: 'hidden', borderWidth: 1, borderColor: Colors.loaderBg, borderRadius: 8 },
  band: { padding: 12, backgroundColor: Colors.loaderBg },
  body: { padding: 12, gap: 8, backgroundColor: Colors.white },
  text: { lineHeight: 20 },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 32, height: 32 },
  link: { flex: 1 },
  arrow: { width: 18, height: 18, transform: [{ rotate: '-90deg' }] },
  resources: {
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    marginBottom: 16,
    borderWidth: 2,
    borderColor: Colors.graphPillGreen,
    borderRadius: 8,
    backgroundColor: '#DDF7F5',
  },
  hospital: { width: 180, height: 100, flexShrink: 1 },
  centers: { flex: 1, minWidth: 120, alignItems: 'center', gap: 6, padding: 8 },
  title: { textAlign: 'center' },
});
