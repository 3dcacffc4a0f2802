/*
 * Shows the classic screening picture, centred at a fixed size and scaled to fit without cropping.
 */
import { StyleSheet } from 'react-native';

import { ClassicImages } from '@/classic/pictures';
import { Picture } from '@/platform/Picture';

export const ScreeningImage = () => (
  <Picture source={ClassicImages.SCREENING} resizeMode="contain" style={styles.picture} />
);

const styles = StyleSheet.create({ picture: { alignSelf: 'center', width: 250, height: 330, marginTop: 48 } });
