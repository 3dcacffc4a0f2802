/*
 * Turns the list of videos into one line of progress: `progressOf` picks the video to report on,
 * and the result goes to a progress bar on iOS or, elsewhere, to a button with a spinner laid over
 * it.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { isIos } from '@/platform/system';
import { ButtonProgressBar } from '@/smartdetection/upload/ButtonProgressBar';
import { progressOf, type SmartUpload } from '@/smartdetection/upload/smartUploads';
import { Colors } from '@/theme/Colors';

/** Stands in the place of the button while videos are on their way. */
export function UploadProgress({ videos }: { videos: readonly SmartUpload[] }) {
  // If the second of three videos is the last to have a percentage, `number` is 2 and the label
  // counts 2/3.
  const { number, percent, isComplete } = progressOf(videos);
  const count = `${number}/${videos.length}`;

  if (isIos) return <ButtonProgressBar percentage={percent} uploadCompleted={isComplete} count={count} />;
  return (
    <View>
      <ButtonPrimary text={`${count} - Uploaded ${percent}%`} />
      <ActivityIndicator color={Colors.white} style={styles.spinner} />
    </View>
  );
}

const styles = StyleSheet.create({ spinner: { position: 'absolute', left: '12%', top: 0, bottom: 0 } });
