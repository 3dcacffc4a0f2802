/*
 * Shows one journal post, either a written entry or a reached milestone, and branches on isEntry
 * wherever the two differ. The media come from useMedia, which starts with what the post brought
 * along and replaces it once they have been read again; the pictures, sharing and the milestone's
 * sheet all work from that same result. The sheet of options closes through the card's own state.
 * Taking back a milestone goes further and flips the list's flag, so that the list loads again.
 */
import dayjs from 'dayjs';
import { memo, use, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { fullName } from '@/common/utils/childNames';
import { Touchable } from '@/components/button/Touchable';
import { IconComponent } from '@/components/icon/IconComponent';
import { ClassicScreens } from '@/components/navigation/classicScreens';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { DefaultText } from '@/components/text/DefaultText';
import { ReadMoreText } from '@/components/text/ReadMoreText';
import { savingTexts } from '@/journal/journalTexts';
import { JournalOptions } from '@/journal/post/JournalOptions';
import {
  iconOf,
  isAgeEssential,
  isEntry,
  mediaOf,
  type Medium,
  type Post,
  type ReachedMilestone,
  spokenNameOf,
  titleOf,
} from '@/journal/post/post';
import { PostMedia } from '@/journal/post/PostMedia';
import { readMedia } from '@/journal/post/readMedia';
import type { SetJournals } from '@/journal/post/SetJournals';
import { useSharePost } from '@/journal/post/useSharePost';
import { useIsSending, useMediaChanges } from '@/journal/saving/entryFiles';
import { selfContained } from '@/platform/longLists';
import { Picture } from '@/platform/Picture';
import { failureOf } from '@/services/outcome';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE, IconType } from '@/theme/StyleMetrics';

/**
 * The card is memoised, so these are compared by identity. A new post object makes it render again
 * and also drops the media that were read for the former one.
 */
type Props = {
  journal: Post;
  setJournals: SetJournals;
  /** The list's own flag: each change asks it to load again. */
  refresh: boolean;
  /**
   * The value itself means nothing, only that it differs from the last: the card passes !refresh,
   * so false becomes true and the next time true becomes false.
   */
  setRefresh: (refresh: boolean) => void;
};

/** One post of the journal: who wrote it and when, its photos and videos, and what can be done with it. */
export const IndividualJournalCard = memo(function IndividualJournalCard({
  journal,
  setJournals,
  refresh,
  setRefresh,
}: Props) {
  const [isSheetOpen, setSheetOpen] = useState(false);
  // Never goes back to false: after the first press the sheet stays mounted, and from then on only
  // isSheetOpen shows and hides it.
  const [isAsked, setAsked] = useState(false);
  const { media, hasFile, isSending, refreshIndividualItem } = useMedia(journal);
  const onShareJournalEntry = useSharePost(journal, media, hasFile);
  // Goes into the spoken labels, so that a screen reader can tell the options button of one card
  // from that of the next.
  const name = spokenNameOf(journal);
  const icon = iconOf(journal);
  // The listing query delivers a milestone's date under the alias date_behaviour.
  const date = isEntry(journal) ? journal.date : journal.date_behaviour;

  // Both changes land in one render, so at the first press the sheet is mounted already open.
  const openSheet = () => {
    setAsked(true);
    setSheetOpen(true);
  };

  return (
    <View style={[styles.card, selfContained]}>
      <View style={styles.heading}>
        {icon && <Picture source={icon} resizeMode="contain" style={styles.icon} />}
        <View style={styles.titles}>
          <DefaultText size={FONT_SIZE.LARGE} accessibilityRole="header">
            {titleOf(journal)}
          </DefaultText>
          {journal.villager && (
            <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL} color={Colors.textCol}>
              {`${dayjs(date).format('MMM DD, YYYY')} | ${fullName(journal.villager.user)}`}
            </DefaultText>
          )}
        </View>
        <Touchable onPress={openSheet} accessibilityLabel={`Options: ${name}`} reach={10}>
          <IconComponent
            type={IconType.MaterialIcons}
            name="more-vert"
            size={FONT_SIZE.XX_LARGE}
            color={Colors.textCol}
          />
        </Touchable>
      </View>
      {!isEntry(journal) && <DefaultText style={styles.text}>{journal.behaviour?.text}</DefaultText>}
      {isSending && (
        <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL} color={Colors.textCol} style={styles.text}>
          {savingTexts.filesOnWay}
        </DefaultText>
      )}
      {hasFile && media.length > 0 && <PostMedia name={name} media={media} onShare={onShareJournalEntry} />}
      {isEntry(journal) && journal.description ? (
        <View style={styles.text}>
          <ReadMoreText lines={2}>{journal.description}</ReadMoreText>
        </View>
      ) : null}
      {/* Of hundreds of cards only few are ever asked for their options. */}
      {isAsked && (
        <QMActionSheet open={isSheetOpen} onClose={() => setSheetOpen(false)} accessibilityLabel={`Options: ${name}`}>
          {isEntry(journal) ? (
            <JournalOptions
              close={() => setSheetOpen(false)}
              journalData={journal}
              share={onShareJournalEntry}
              setJournals={setJournals}
              refreshIndividualItem={refreshIndividualItem}
            />
          ) : (
            <MilestoneOptions
              post={journal}
              media={media}
              close={() => setSheetOpen(false)}
              refreshIndividualItem={refreshIndividualItem}
              onUnchecked={() => setRefresh(!refresh)}
            />
          )}
        </QMActionSheet>
      )}
    </View>
  );
});

type MilestoneProps = {
  post: ReachedMilestone;
  media: readonly Medium[];
  close: () => void;
  /**
   * The id is handed on to the reading of media, together with the post that the card shows.
   */
  refreshIndividualItem: (behaviourId: string) => void;
  /**
   * Called after the sheet has been closed, to have the list load again.
   */
  onUnchecked: () => void;
};

/** Of a milestone: its videos, and the way to take it back. */
function MilestoneOptions({ post, media, close, refreshIndividualItem, onUnchecked }: MilestoneProps) {
  const { MilestoneSheet, UncheckReasonModal } = use(ClassicScreens);
  const childId = useStoreState(state => state.child.id) ?? '';
  const [isUnchecking, setUnchecking] = useState(false);
  const { behaviour } = post;
  // Has to stay below the hooks, which must run in the same order on each render. From here on the
  // behaviour is known to exist, for the modal as well as for the sheet.
  if (!behaviour) return null;

  // The question for the reason takes the place of the milestone's sheet inside the same action
  // sheet.
  if (isUnchecking) {
    const onClose = () => {
      close();
      onUnchecked();
    };
    return <UncheckReasonModal behaviour={behaviour} childId={childId} onClose={onClose} />;
  }
  // The behaviour is put in again after the spread because the check above has narrowed only the
  // variable, not the field of post.
  return (
    <MilestoneSheet
      behaviourData={{ ...post, behaviour }}
      journalCurrentData={media}
      childId={childId}
      isAgeEssential={isAgeEssential(post)}
      onClose={close}
      handleUncheck={() => setUnchecking(true)}
      refreshIndividualItem={refreshIndividualItem}
    />
  );
}

/** The post's own photos and videos, until they have been read again, as after an upload. */
function useMedia(post: Post) {
  const childId = useStoreState(state => state.child.id) ?? '';
  // Remembers the post for which the media were read, since the answer holds only for that object.
  const [fresh, setFresh] = useState<{ post: Post; media: readonly Medium[]; hasFile: boolean }>();
  const own = { media: mediaOf(post), hasFile: Boolean(post.hasFile) };
  // Compares the object, not the id. When the list delivers the same post anew, its own media
  // count again until the next reading; an answer that arrives late for a former object isn't
  // shown either.
  const { media, hasFile } = fresh?.post === post ? fresh : own;

  const refreshIndividualItem = async (id: string) => {
    // A failed reading ends as undefined, so the card goes on showing the media it had.
    const read = await readMedia(post, id, childId).catch(error => void failureOf(error));
    if (read) setFresh({ post, ...read });
  };

  const isSending = useIsSending(post.id);
  const changes = useMediaChanges(post.id);
  // Sees the current post and child without making the child a reason for the effect to run.
  const refresh = useEffectEvent(() => refreshIndividualItem(post.id));
  // Nothing is read while changes is 0, so a list of untouched cards causes no requests. The post
  // is a trigger too: if changes is 1 and the list then loads a new object for this post, the
  // media read before no longer apply and are read once more.
  useEffect(() => {
    if (changes > 0) void refresh();
  }, [changes, post]);

  return { media, hasFile, isSending, refreshIndividualItem };
}

const styles = StyleSheet.create({
  card: { paddingVertical: 16, gap: 12, backgroundColor: Colors.timelinePostBg },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  icon: { width: 28, height: 28 },
  titles: { flex: 1, gap: 2 },
  text: { paddingHorizontal: 16 },
});
