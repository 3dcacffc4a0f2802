/*
 * Shows an introductory film in a layer and, when the close icon is pressed, records for the
 * signed-in user that it has been seen. The layer closes first; then the mutation goes out, the
 * user is fetched again and the store takes the fresh record, from which `useIntroVideo` reads its
 * flag. A failed mutation ends that chain before the fetch.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { CurrentUser } from '@/common/types';
import { IconComponent } from '@/components/icon/IconComponent';
import { Layer } from '@/components/layer/Layer';
import { QMVideoPlayer } from '@/components/video/QMVideoPlayer';
import type { VideoSource } from '@/components/video/VideoScreen';
import { showAlert } from '@/platform/alert';
import videoModalHelpMutation, {
  type VideoModalHelpMutation,
} from '@/screening/operations/__generated__/VideoModalHelpMutation.graphql';
import videoModalHelpQuery, {
  type VideoModalHelpQuery,
} from '@/screening/operations/__generated__/VideoModalHelpQuery.graphql';
import { fetchQuery, sendMutation } from '@/services/GraphqlClient';
import { userOf } from '@/services/userOf';
import { useStore, useStoreActions, useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE, IconType } from '@/theme/StyleMetrics';

type Instrument = { mchatVideo?: boolean; mchatrfVideo?: boolean; swycVideo?: boolean };
type Props = Instrument & { open: boolean; close: () => void; url: VideoSource };

/** The film that introduces a questionnaire. Who closes it has seen it. */
export function VideoModal({ open, close, url, ...instrument }: Props) {
  const { height } = useWindowDimensions();
  // The handler needs the store itself: `currentUser` below is fixed at the render whose icon was
  // pressed, while `getState()` tells who is signed in once both requests are over.
  const store = useStore();
  const currentUser = useStoreState(state => state.currentUser);
  const setCurrentUser = useStoreActions(actions => actions.setCurrentUser);
  // This stands below the hooks because React needs them to run in the same order at each render,
  // open or not.
  if (!open) return null;

  const handleModalClose = async () => {
    close();
    if (!currentUser) return;
    const { failure } = await sendMutation<VideoModalHelpMutation>(
      videoModalHelpMutation,
      seenBy(currentUser, instrument),
    );
    // Without a connection it is simply offered again.
    if (failure?.fromService) showAlert(JSON.stringify(failure.message));
    // `sendMutation` resolves with its failure instead of throwing, so without this line the user
    // would be fetched after a failed save too.
    if (failure) return;
    // Quietly: the questions are on the screen by now.
    const user = userOf(await fetchQuery<VideoModalHelpQuery>(videoModalHelpQuery).catch(() => ({ me: null })));
    // Nothing of the family may come back after a log-out.
    if (user && store.getState().currentUser?.id === currentUser.id) setCurrentUser(user);
  };

  return (
    <Layer onBack={() => undefined} accessibilityLabel="Introduction">
      <View style={[styles.backdrop, { height: height * 1.1 }]} />
      <View style={styles.middle}>
        <View style={styles.panel}>
          <View style={styles.close}>
            <IconComponent
              type={IconType.MaterialIcons}
              name="close"
              size={FONT_SIZE.XX_LARGE}
              color={Colors.white}
              accessibilityLabel="Close"
              onPress={() => void handleModalClose()}
            />
          </View>
          <QMVideoPlayer url={url} local />
        </View>
      </View>
    </Layer>
  );
}

/**
 * Picks the one flag to send, in a fixed order: with `mchatVideo` and `swycVideo` both set, only
 * `hasSeenMchatVideo` goes out. With none set the film counts as the ASQ one, so a further
 * instrument needs its own branch before that fallback.
 */
function seenBy({ id: userId }: CurrentUser, { mchatVideo, mchatrfVideo, swycVideo }: Instrument) {
  if (mchatVideo) return { userId, hasSeenMchatVideo: true };
  if (mchatrfVideo) return { userId, hasSeenMchatrfVideo: true };
  return swycVideo ? { userId, hasSeenSwycVideo: true } : { userId, hasSeenAsqVideo: true };
}

const styles = StyleSheet.create({
  backdrop: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: Colors.shadow },
  middle: { flex: 1, justifyContent: 'center' },
  panel: { paddingBottom: 12, backgroundColor: Colors.black },
  close: { alignItems: 'flex-end', padding: 12 },
});
