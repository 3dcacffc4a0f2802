/*
 * Offers the boxes under the results: one for uploading more videos and, if a weakest area is
 * known, one for activities in that area. The first opens a sheet on this same page, the second
 * puts a category in the store and then navigates away. Both boxes are drawn by
 * SmartNextStepsContent; the logic of what a press does stays here.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DashboardTab, HomeShortcutImages } from '@/assets/Images';
import type { Navigation } from '@/common/routes';
import { DefaultText } from '@/components/text/DefaultText';
import { Picture } from '@/platform/Picture';
import { analyticsClient } from '@/services/analyticsClient';
import { SmartNextStepsContent } from '@/smartdetection/results/SmartNextStepsContent';
import { useWeakestArea } from '@/smartdetection/results/useWeakestArea';
import { smartTexts } from '@/smartdetection/smartTexts';
import { SmartUploadSheet } from '@/smartdetection/upload/SmartUploadSheet';
import type { MilestoneAgeGroup } from '@/store/ageGroupModel';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const texts = smartTexts.nextSteps;
/**
 * Shared by both icons, so that the titles beside them start at the same place.
 */
const pictureSize = FONT_SIZE.XXX_LARGE;

/** More videos, and activities for the area in which the child needs them most. */
export function SmartNextSteps({ currentAgeGroup }: { currentAgeGroup?: MilestoneAgeGroup }) {
  const navigation = useNavigation<Navigation>();
  const firstName = useStoreState(state => state.child.firstName) ?? '';
  const presetArea = useStoreActions(actions => actions.setFullLibraryCat);
  // Without a weakest area the activities box is left out, and the upload box stands alone.
  const weakest = useWeakestArea(currentAgeGroup);
  const [isUploading, setUploading] = useState(false);

  // The press is tracked before the sheet opens, so it counts even if nothing is uploaded
  // afterwards.
  const addVideos = () => {
    analyticsClient.track('Smart detection - Video Upload Button Clicked from Current Screen', { type: 'Click' });
    setUploading(true);
  };
  // The category is set before navigating, so that it is already in place when the library opens.
  // Null is passed when there is no category, instead of skipping the call, which would leave an
  // earlier choice standing.
  const openActivities = () => {
    presetArea(weakest?.activityCategory ?? null);
    navigation.navigate('HomeScreenInternalNavigation', { screen: 'AllDevelopmentalActivities' });
  };

  // The sheet is rendered all the time and only its open flag changes.
  return (
    <View style={styles.block}>
      <DefaultText accessibilityRole="header" size={FONT_SIZE.LARGE} color={Colors.themeGreen}>
        {texts.title}
      </DefaultText>
      <SmartNextStepsContent
        title={texts.addVideos}
        icon={<DashboardTab.MOVIE width={pictureSize} height={pictureSize} fill={Colors.themeGreen} />}
        onPressBox={addVideos}
      />
      {weakest && (
        <SmartNextStepsContent
          title={texts.activities(firstName, weakest.label)}
          icon={
            <Picture
              source={HomeShortcutImages.BLOCKS}
              resizeMode="contain"
              style={{ width: pictureSize, height: pictureSize }}
            />
          }
          onPressBox={openActivities}
        />
      )}
      <SmartUploadSheet open={isUploading} onClose={() => setUploading(false)} screenName="current" />
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 12 } });
