/*
 * Shows either a button to mark an activity as tried or a note that it is completed. The two flags
 * from the parent decide which, and nothing is remembered here: after a press the button stays
 * until the parent passes other flags.
 */
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { SaveButton } from '@/components/button/SaveButton';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { widthPixel } from '@/theme/normalize';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  /** The activity is tried. */
  isSelected: boolean;
  /** Its videos are on their way. */
  inProg: boolean;
  onMarkAsDone?: () => void;
};

/** The foot of a sheet with an activity's full text. */
export function FooterContent({ isSelected, inProg, onMarkAsDone }: Props) {
  // An activity may count as tried while its videos are still being sent. With both flags true the
  // button stays and shows the progress; the note comes only when `inProg` is false again.
  if (isSelected && !inProg) {
    return (
      <View style={styles.band}>
        <DefaultText type={FONT_TYPE.BOLD} size={FONT_SIZE.LARGE} color={Colors.themeGreen}>
          Completed!
        </DefaultText>
        <Picture source={ImageIconFiles.THUMPS_UP} resizeMode="contain" style={styles.thumb} />
      </View>
    );
  }
  return (
    <View style={styles.button}>
      <SaveButton text="Tried it!" inProg={inProg} onPress={onMarkAsDone} />
    </View>
  );
}

/**
 * One scaled size for both sides, so the picture's box is square.
 */
const thumb = widthPixel(22);

const styles = StyleSheet.create({
  band: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 14,
    backgroundColor: Colors.white,
  },
  thumb: { width: thumb, height: thumb },
  button: { width: '95%', alignSelf: 'center' },
});
