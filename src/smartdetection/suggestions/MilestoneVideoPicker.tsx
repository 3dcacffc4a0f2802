import { StyleSheet } from 'react-native';

import { QMAddMoreMediaPicker } from '@/components/QMAddMoreMediaPicker';
import { sendVideos, useOutgoingVideos } from '@/milestones/videos/videoOutbox';

type Props = {
  childId: string;
  milestoneId: string;
  /** An upload has ended: the service knows what has become of it. */
  onEnd: () => void;
};

/** Takes one video of a milestone and sends it at once. One that couldn't be sent waits on the milestone's page. */
export function MilestoneVideoPicker({ childId, milestoneId, onEnd }: Props) {
  const outgoing = useOutgoingVideos(childId, milestoneId, onEnd);
  return (
    <QMAddMoreMediaPicker
      isNewDesignPicker
      isMultimedia={false}
      inProg={outgoing.some(({ isSending }) => isSending)}
      setMedia={file => void sendVideos({ childId, behaviourId: milestoneId, files: [file] })}
      containerStyle={styles.tile}
    />
  );
}

const styles = StyleSheet.create({ tile: { width: 100, height: 100 } });
