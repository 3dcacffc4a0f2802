import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { ImagesFile } from '@/assets/Images';
import { circleTexts } from '@/caregivers/circle/circleTexts';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

export function EmptyState({ firstName }: { firstName: string }) {
  const size = useWindowDimensions().width * 0.55;
  return (
    <View style={styles.page}>
      <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.LARGE} color={Colors.textSecondary} style={styles.text}>
        {circleTexts.empty(firstName)}
      </DefaultText>
      <Picture source={ImagesFile.General.LONELY_BEAR} resizeMode="contain" style={{ width: size, height: size }} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center' },
  text: { alignSelf: 'stretch', lineHeight: 24, marginBottom: 70 },
});
