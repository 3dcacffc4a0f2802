import { StyleSheet } from 'react-native';

import type { PickedMedia } from '@/common/types';
import { forgetVideo, sendVideos, useOutgoingVideos } from '@/components/milestone/videoOutbox';
import { QMAddMoreMediaPicker } from '@/components/picker/QMAddMoreMediaPicker';

type Props = { childId: string; milestoneId: string };

/** Takes one video of a milestone and sends it at once. One that couldn't be sent waits on the milestone's page. */
export function MilestoneVideoPicker({ childId, milestoneId }: Props) {
  const outgoing = useOutgoingVideos(childId, milestoneId);

  const send = async (file: PickedMedia) => {
    const isSent = await sendVideos({ childId, behaviourId: milestoneId, files: [file] });
    // Otherwise a former try that failed would go out as well, from the milestone's page.
    if (isSent) outgoing.filter(({ isSending }) => !isSending).forEach(forgetVideo);
  };

  return (
    <QMAddMoreMediaPicker
      isNewDesignPicker
      isMultimedia={false}
      inProg={outgoing.some(({ isSending }) => isSending)}
      setMedia={file => void send(file)}
      containerStyle={styles.tile}
    />
  );
}

const styles = StyleSheet.create({ tile: { width: 100, height: 100 } });
