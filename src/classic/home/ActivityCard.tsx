/*
 * Shows one activity with its category, a shortened text and a box to tick once it has been tried.
 * The tried state comes from WithCardActivity; it ticks the box and closes the sheet that reading
 * on has opened. After a tick the card stays for three seconds and then calls onLeave, which lets
 * the parent take it out of the carousel. A ticked box cannot be unticked here.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles, ImagesFile } from '@/assets/Images';
import { cardStyles } from '@/classic/home/cardStyles';
import { QMSTATICTEXTS } from '@/common/Constants';
import { Enums } from '@/common/Enums';
import { Touchable } from '@/components/button/Touchable';
import { ImageIcon } from '@/components/icon/ImageIcon';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { DefaultText } from '@/components/text/DefaultText';
import { ReadMoreText } from '@/components/text/ReadMoreText';
import type { APIsDashboardDevelopmentalActivitiesQuery } from '@/library/operations/__generated__/APIsDashboardDevelopmentalActivitiesQuery.graphql';
import { showAlert } from '@/platform/alert';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const nothing = () => null;
/**
 * Imported on demand; the module is loaded once, so the three components below share it.
 */
const library = () => import('@/library/screens');
const CardHeader = lazyScreen(() => library().then(m => m.CardHeader), nothing);
const ActivitySheet = lazyScreen(() => library().then(m => m.ActivitySheet), nothing);
const WithCardActivity = lazyScreen(() => library().then(m => m.WithCardActivity), nothing);

/** How long the parent sees that the activity is ticked */
const FAREWELL = 3000;
/**
 * Goes to the wrapper and to the sheet, so a try bears the same name from either.
 */
const eventName = 'Activity: Tried it';

const { SOCIAL_EMOTIONAL, MOVEMENT, LANGUAGE, COGNITIVE, CHOICES } = Enums.ActivitiesCategory;
const { activityAlerts } = QMSTATICTEXTS.homeScreenAlerts;
const explanations = {
  [SOCIAL_EMOTIONAL]: activityAlerts.socialEmotional,
  [MOVEMENT]: activityAlerts.movement,
  [LANGUAGE]: activityAlerts.language,
  [COGNITIVE]: activityAlerts.cognitive,
};

/**
 * Unwraps the generated response type twice, since both the list and its entries can be null.
 */
type Activity = NonNullable<
  NonNullable<APIsDashboardDevelopmentalActivitiesQuery['response']['developmentalActivities']>[number]
>;
type Props = { item: Activity; ageGroup: string; onLeave: () => void; onViewAll: () => void };

export function ActivityCard({ item, ageGroup, onLeave, onViewAll }: Props) {
  // Records only that the parent asked to read on; the sheet also needs the activity to be
  // untried, so a tick closes it.
  const [isOpen, setOpen] = useState(false);
  // No category falls back to the first choice, and an index outside the list to an empty heading.
  const category = CHOICES[item.category ?? 0] ?? '';
  // The cast hides that the lookup can fail: for a null category or one without an explanation the
  // result is undefined, hence the check before the icon.
  const about = explanations[item.category as keyof typeof explanations];

  return (
    <View style={[cardStyles.card, styles.card]}>
      <CardHeader title="Activities" item={item} type="activity" />
      <View style={styles.category}>
        <DefaultText size={FONT_SIZE.LARGE} accessibilityRole="header">
          {category}
        </DefaultText>
        {about && (
          <ImageIcon
            source={ImageIconFiles.INFO}
            size={18}
            accessibilityLabel={`About: ${category}`}
            onPress={() => showAlert(about.heading, about.body, [{ text: about.buttonText }])}
          />
        )}
      </View>
      <View style={cardStyles.fills}>
        <ReadMoreText lines={3} hasMore onReadMore={() => setOpen(true)}>
          {item.activity ?? ''}
        </ReadMoreText>
      </View>
      <DefaultText size={FONT_SIZE.SMALL}>{`Age Group: ${ageGroup}`}</DefaultText>
      <View style={cardStyles.row}>
        <WithCardActivity item={item} eventName={eventName}>
          {({ isTried, isSending, onMarkAsDone }) => (
            <>
              <TriedIt isTried={isTried} isSending={isSending} onPress={onMarkAsDone} onLeave={onLeave} />
              <ActivitySheet
                activity={item}
                ageGroup={ageGroup}
                open={isOpen && !isTried}
                onClose={() => setOpen(false)}
                eventName={eventName}
              />
            </>
          )}
        </WithCardActivity>
        <DefaultText style={cardStyles.all} onPress={onViewAll}>
          View All
        </DefaultText>
      </View>
    </View>
  );
}

type TriedProps = { isTried: boolean; isSending: boolean; onPress: () => void; onLeave: () => void };

function TriedIt({ isTried, isSending, onPress, onLeave }: TriedProps) {
  // Calls the newest onLeave without making it a dependency of the effect. The parent passes a new
  // function at each render, and as a dependency it would restart the three seconds every time.
  const leave = useEffectEvent(onLeave);
  useEffect(() => {
    if (!isTried) return undefined;
    const timer = setTimeout(() => leave(), FAREWELL);
    // If the mark is withdrawn or the card goes within that time, the timer is dropped: refused
    // after one second, the card stays.
    return () => clearTimeout(timer);
  }, [isTried]);

  const press = () => {
    // The upload is checked first, so a press during it explains the wait even when the box is
    // ticked; otherwise a press on a ticked box does nothing.
    if (isSending) showAlert('Please Wait', 'The Media Upload Is Still In Progress');
    else if (!isTried) onPress();
  };

  return (
    <Touchable
      onPress={press}
      accessibilityRole="checkbox"
      accessibilityLabel="Tried it"
      aria-checked={isTried}
      style={[styles.tried, isTried && styles.ticked]}
    >
      <Picture
        source={isTried ? ImagesFile.Milestone.CHECKBOX_CHECK : ImagesFile.Milestone.CHECKBOX_UNCHECK}
        tintColor={isTried ? Colors.white : Colors.themeGreen}
        style={styles.box}
      />
      <DefaultText color={isTried ? Colors.white : Colors.themeGreen}>Tried it</DefaultText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { height: 320 },
  category: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tried: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: Colors.themeGreen,
    borderRadius: 4,
  },
  ticked: { backgroundColor: Colors.themeGreen },
  box: { width: 20, height: 20 },
});
