import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import type { Navigation } from '@/common/routes';
import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { useSelectedChild } from '@/store/useSelectedChild';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

/** In per cent: a child's profile has eleven. */
const SHARE_OF_A_FIELD = 9.09;

type Props = {
  navigation: Navigation;
  /** How many fields of the child's profile are empty. Without any, or where nobody knows, there is nothing to ask. */
  nullCountChild?: number;
};

/** Tells how much of the child's profile is filled in, and leads there. */
export function UpdateProfileBanner({ navigation, nullCountChild }: Props) {
  const child = useSelectedChild();
  if (!child || !nullCountChild) return null;

  const percentage = Math.round(100 - nullCountChild * SHARE_OF_A_FIELD);
  const update = () => navigation.navigate('AddChild', { params: { childData: child, edit: true } });

  return (
    <View style={styles.strip}>
      <DefaultText type={FONT_TYPE.BOLD} color={Colors.white} style={styles.text}>
        {`Child profile is ${percentage}% complete!`}
      </DefaultText>
      <Touchable onPress={update} reach={10} style={styles.update}>
        <DefaultText type={FONT_TYPE.BOLD} color={Colors.white}>
          Update
        </DefaultText>
        <Picture source={ImageIconFiles.BACK_BUTTON_ROUND} tintColor={Colors.white} style={styles.chevron} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: Colors.loaderBg,
  },
  text: { flexShrink: 1 },
  update: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  chevron: { width: 24, height: 24, transform: [{ rotate: '180deg' }] },
});
