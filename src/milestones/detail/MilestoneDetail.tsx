/*
 * Puts together the whole page of one milestone for the child selected in the store. The outer
 * component only finds the child and keys the page by its id; the inner one loads the record,
 * waits or reports a failure while there is none, and then lays out the sections. Loading state,
 * the record and the ways to renew it all come from useMilestoneDetail. Sections that change
 * stored data hand back control through reload, except the note, which patches the record in
 * place. Sections without data are left out, and onClose serves both the way back and the lists
 * that lead elsewhere.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Enums } from '@/common/Enums';
import type { Navigation } from '@/common/routes';
import { nodesOf } from '@/common/utils/lists';
import { Touchable } from '@/components/button/Touchable';
import { BackArrow } from '@/components/detail/BackArrow';
import { DetailFrame } from '@/components/detail/DetailFrame';
import { useStatusBarOver } from '@/components/detail/useStatusBarOver';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { getMilestoneTabColor, overdueColors } from '@/components/milestone/areas';
import { DefaultText } from '@/components/text/DefaultText';
import { TextConstant } from '@/components/text/TextConstant';
import { MilestoneAnswer } from '@/milestones/answer/MilestoneAnswer';
import { AchievementDate } from '@/milestones/detail/AchievementDate';
import { AreaChip } from '@/milestones/detail/AreaChip';
import { DetailedActivitiesList } from '@/milestones/detail/DetailedActivitiesList';
import { DetailedArticleList } from '@/milestones/detail/DetailedArticleList';
import { detailTexts } from '@/milestones/detail/detailTexts';
import { ImpactDots } from '@/milestones/detail/ImpactDots';
import { Importance } from '@/milestones/detail/Importance';
import { headerMedia, MediaHeader } from '@/milestones/detail/MediaHeader';
import { MilestoneNote } from '@/milestones/detail/MilestoneNote';
import { MilestoneProgressBar } from '@/milestones/detail/MilestoneProgressBar';
import { TipStrip } from '@/milestones/detail/TipStrip';
import { useMilestoneDetail } from '@/milestones/detail/useMilestoneDetail';
import { PoweredBy } from '@/milestones/research/PoweredBy';
import { PoweredByConst } from '@/milestones/research/PoweredByConst';
import { getColorAccordingToStatus } from '@/milestones/statusColor';
import { DetailedMilestoneVideos } from '@/milestones/videos/DetailedMilestoneVideos';
import { useTouchPause } from '@/platform/useTouchPause';
import { analyticsClient } from '@/services/analyticsClient';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * The child isn't among these: it is read from the store, so the page follows a change of the
 * selected child while behaviourId stays the same.
 */
type Props = {
  navigation: Navigation;
  behaviourId: string;
  onClose: () => void;
};

/** Everything about one milestone of the selected child. */
export function MilestoneDetail(props: Props) {
  // Without a selected child the id is '', and the page is still rendered with it.
  const childId = useStoreState(state => state.child.id) ?? '';
  // Another child gets a page of its own: what was typed for one is never saved for the other.
  return <MilestonePage key={childId} childId={childId} {...props} />;
}

/**
 * All hooks stand above the early return for a missing record, since React needs the same hooks in
 * the same order on each render. A new hook has to go there too.
 */
function MilestonePage({ childId, navigation, behaviourId, onClose }: Props & { childId: string }) {
  const firstName = useStoreState(state => state.child.firstName) ?? '';
  const [isExplained, setExplained] = useState(false);
  const detail = useMilestoneDetail(childId, behaviourId);
  // The record is undefined until there is something to show, and everything after the waiting
  // view relies on its being there.
  const { record, loading, reload, patch } = detail;
  // Empty while there is no record, so that the hook below can be called on each render.
  const media = record ? headerMedia(record) : [];
  // True only while media fill the top of the page. The explainer covers them when it opens, so
  // the flag drops for that time and comes back when it closes.
  useStatusBarOver(media.length > 0 && !isExplained);
  // Off while the waiting view is shown, and on as soon as there is a record.
  useTouchPause(record !== undefined);

  // Depends on the record, not on loading: a reload that keeps the old record leaves the page
  // standing and only sets isBusy. The back arrow is here as well, so that a failed load doesn't
  // trap anyone.
  if (!record) {
    return (
      <View style={styles.waiting}>
        <BackArrow onPress={onClose} />
        <LoadWaiting what="this milestone" failure={detail.failure} onRetry={reload} />
      </View>
    );
  }

  // Clearing the flag hides the explainer and, through the same state, lets the status bar setting
  // follow the media again.
  const closeExplainer = () => {
    analyticsClient.track('Milestone detail: Powered By Rarerodud Vadezo', { type: 'Click' });
    setExplained(false);
  };
  // Colours the answer buttons and the tip strip by area. An overdue milestone swaps it for
  // overdueColors on the buttons only, while the tip strip keeps the area's colour.
  const color = getMilestoneTabColor(record.area);
  const activities = nodesOf(record.allActivities);
  // Drops the gaps in the list, since flatMap flattens an empty array to nothing: [a, null, b]
  // becomes [a, b]. No list at all becomes an empty one, so the length check below works in each
  // case.
  const articles = record.relatedArticles?.flatMap(article => article ?? []) ?? [];

  // The media header is keyed by the number of entries, so adding or removing an upload mounts it
  // afresh at the first card and current can't point past the end. Replacing one file by another
  // keeps the count and thus the position. The question of how often is left out only for a
  // blocked age bracket; a record without an age group still gets it, with an empty object in
  // place of the group.
  return (
    <DetailFrame
      header={media.length > 0 ? height => <MediaHeader key={media.length} media={media} height={height} /> : undefined}
      chip={<AreaChip area={record.area} />}
      isBusy={loading}
      onBack={onClose}
    >
      <View style={styles.summary}>
        <Touchable
          onPress={() => setExplained(true)}
          accessibilityLabel={PoweredByConst.poweredBy1.title}
          style={styles.research}
        >
          <DefaultText type={FONT_TYPE.MEDIUM} size={FONT_SIZE.SMALL} color={Colors.themeGreen1}>
            {PoweredByConst.poweredBy1.title}
          </DefaultText>
          <ImageIconFiles.ROUND_BG_QUE_MARK width={18} height={18} />
        </Touchable>
        <DefaultText accessibilityRole="header" size={FONT_SIZE.XX_LARGE} lines={3} style={styles.title}>
          {record.text}
        </DefaultText>
        <View style={styles.impact}>
          <DefaultText type={FONT_TYPE.REGULAR}>{TextConstant.mileStoneDetailText.Impact}</DefaultText>
          <ImpactDots level={record.clinicalRelevance} />
        </View>
        <AchievementDate childId={childId} record={record} reload={reload} />
        <MilestoneProgressBar
          start={record.percentile25}
          end={record.percentile75}
          completion={record.chronologicalAgeInDays}
          color={getColorAccordingToStatus(record)}
        />
      </View>

      {record.ageGroup?.validAgeBrackets !== Enums.AgeBracketCategory.BLOCKED && (
        <View style={styles.section}>
          <DefaultText accessibilityRole="header" size={FONT_SIZE.X_LARGE}>
            {detailTexts.howOften(firstName)}
          </DefaultText>
          <MilestoneAnswer
            data={record}
            ageGroup={record.ageGroup ?? {}}
            color={record.overdueKind ? overdueColors : color}
            onSaved={reload}
            onlyShowButtons
          />
        </View>
      )}

      {record.info ? (
        <View style={styles.section}>
          <Importance level={record.clinicalRelevance} info={record.info} />
        </View>
      ) : null}

      {activities.length > 0 && (
        <DetailedActivitiesList navigation={navigation} detailedActivities={activities} closeModal={onClose} />
      )}

      <View style={styles.section}>
        <MilestoneNote
          childId={childId}
          behaviourId={behaviourId}
          stored={record.note ?? ''}
          unsent={detail.unsent}
          onSaved={note => patch({ note })}
        />
      </View>

      {record.relatedTips && (
        <TipStrip title={record.relatedTips.title ?? ''} imageUrl={record.relatedTips.imageUrl} color={color} />
      )}

      <DetailedMilestoneVideos
        childId={childId}
        behaviourId={behaviourId}
        milestoneVideoData={record.userUploadedMediaUrlV2 ?? []}
        getMilestoneDetailedData={reload}
      />

      {articles.length > 0 && (
        <DetailedArticleList navigation={navigation} detailedArticles={articles} closeModal={onClose} />
      )}

      <PoweredBy isModalVisible={isExplained} updateModalVisible={closeExplainer} />
    </DetailFrame>
  );
}

/**
 * The waiting view centres its content over the full height, since it stands alone without the
 * frame.
 */
const styles = StyleSheet.create({
  waiting: { flex: 1, justifyContent: 'center' },
  summary: { gap: 16, alignItems: 'center' },
  section: { gap: 12, paddingHorizontal: 16 },
  research: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
    paddingHorizontal: 14,
    borderRadius: 22,
    backgroundColor: Colors.themeGreenLight,
  },
  title: { paddingHorizontal: 24, textAlign: 'center', lineHeight: 31 },
  impact: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
