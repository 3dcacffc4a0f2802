/*
 * Shows one caregiver or open invitation as a card: picture, title, relation and a line on the
 * last use. Two flags of the entry shape it, pending and active, while the variant of the page
 * decides the picture and whether there is a button for more. The card keeps no state: the button
 * passes the entry to the page and asks it to open the sheet. The card's root is handed to
 * `hideFromRecording`, as it shows names and email addresses.
 */
import { StyleSheet, View } from 'react-native';

import { CareCircleImages } from '@/assets/Images';
import { circleTexts } from '@/caregivers/circle/circleTexts';
import { lastUsedText } from '@/caregivers/circle/lastUsed';
import { Enums } from '@/common/Enums';
import { Touchable } from '@/components/button/Touchable';
import { IconComponent } from '@/components/icon/IconComponent';
import { DefaultText } from '@/components/text/DefaultText';
import { hideFromRecording } from '@/platform/hideFromRecording';
import { Picture } from '@/platform/Picture';
import type { CaregiverEntry } from '@/store/fetchCaregivers';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE, IconType } from '@/theme/StyleMetrics';

/** The page on which the card stands. */
export type CardVariant = { isParent?: boolean; isPhysician?: boolean; isDaycare?: boolean; isFamily?: boolean };

type Props = CardVariant & {
  caregiver: CaregiverEntry;
  /** Chooses the caregiver for the sheet. */
  setChildData: (caregiver: CaregiverEntry) => void;
  setShowEditModal: (isShown: boolean) => void;
};

export function CaregiverCard({ caregiver, setChildData, setShowEditModal, ...variant }: Props) {
  const { name, email, is_active: isActive, is_pending: isPending, last_used: lastUsed } = caregiver;
  // An open invitation is shown by the email address, an accepted one by the name; a missing value
  // becomes an empty title, which the button's label also uses.
  const title = (isPending ? email : name) ?? '';

  // The entry is chosen before the sheet is asked for, because the page finds the sheet's content
  // through the chosen entry.
  const openSheet = () => {
    setChildData(caregiver);
    setShowEditModal(true);
  };

  // Pending and archived entries are both dimmed, but just the archived one changes its background
  // and its last line. A pending entry that is active therefore keeps the last-used line. The
  // relation is left out while pending, and on the physicians' page there is no button for more.
  return (
    <View ref={hideFromRecording} style={[styles.card, !isActive && styles.archivedCard]}>
      <View style={styles.row}>
        <Picture
          source={pictureOf(caregiver, variant)}
          resizeMode="contain"
          style={[styles.picture, (isPending || !isActive) && styles.dimmed]}
        />
        <View style={[styles.text, (isPending || !isActive) && styles.dimmed]}>
          <DefaultText lines={3} size={FONT_SIZE.LARGE}>
            {title}
          </DefaultText>
          {!isPending && <DefaultText color={Colors.themeGreen}>{relationOf(caregiver)}</DefaultText>}
        </View>
        {!variant.isPhysician && (
          <Touchable onPress={openSheet} accessibilityLabel={`More for ${title}`} style={styles.more}>
            <IconComponent type={IconType.Entypo} name="dots-three-vertical" size={18} color={Colors.textCol} />
          </Touchable>
        )}
      </View>
      <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL} color={Colors.textCol}>
        {isActive ? lastUsedText(lastUsed) : circleTexts.archived}
      </DefaultText>
    </View>
  );
}

/**
 * The first flag that is set wins, and without any of the three the family picture is used, so
 * `isFamily` needs no test. A clinic's own logo counts on the physicians' page alone.
 */
function pictureOf({ clinic_logo: logo }: CaregiverEntry, { isParent, isPhysician, isDaycare }: CardVariant) {
  if (isParent) return CareCircleImages.PARENTS;
  if (isPhysician) return logo ? { uri: logo } : CareCircleImages.CLINIC;
  return isDaycare ? CareCircleImages.DAYCARE : CareCircleImages.FAMILY;
}

/**
 * A physician is labelled with the text for a clinic instead of the label in `CHOICES`. A missing
 * relation is looked up as 0, and a number without a label gives an empty text.
 */
function relationOf({ relation }: CaregiverEntry): string {
  // The wider type admits that a number may have no label, which makes the fallback below
  // necessary to the type checker.
  const labels: Readonly<Record<number, string | undefined>> = Enums.Relation.CHOICES;
  return relation === Enums.Relation.PHYSICIAN ? circleTexts.clinic : (labels[relation ?? 0] ?? '');
}

/**
 * In `more`, an icon of 18 centred in 44 has 13 free on each side; the margin of -12 takes back
 * nearly all of it, so the dots line up with the card's padding while the touch area stays large.
 * The last two digits of `archivedCard`'s colour are its opacity, about half.
 */
const styles = StyleSheet.create({
  card: { gap: 8, padding: 16, borderRadius: 8, backgroundColor: Colors.themeGreenLight },
  archivedCard: { backgroundColor: '#eaf5f680' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 40, height: 40 },
  text: { flex: 1, gap: 4 },
  dimmed: { opacity: 0.5 },
  more: { width: 44, height: 44, marginRight: -12, alignItems: 'center', justifyContent: 'center' },
});
