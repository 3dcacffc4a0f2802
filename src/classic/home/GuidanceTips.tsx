/*
 * Shows the first few parenting tips for the child as a carousel. Tips and age group are loaded
 * separately, so the cards appear with an empty age group when only that one is late or fails.
 * Each card cuts its text to three lines and holds its own sheet for the whole of it, while
 * another link leads to all tips.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { cardStyles } from '@/classic/home/cardStyles';
import { currentAgeGroup } from '@/classic/home/currentAgeGroup';
import { Enums } from '@/common/Enums';
import { navigateToTips } from '@/common/NavigationShortcuts';
import type { Navigation } from '@/common/routes';
import { CardCarousel } from '@/components/carousel/CardCarousel';
import { LoadFailed } from '@/components/loading/LoadFailed';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { DefaultText } from '@/components/text/DefaultText';
import { ReadMoreText } from '@/components/text/ReadMoreText';
import getAgeGroupsForTipsQuery, {
  type APIsDashboardGetAgeGroupsForTipsQuery,
} from '@/library/operations/__generated__/APIsDashboardGetAgeGroupsForTipsQuery.graphql';
import parentingTipsQuery, {
  type APIsDashboardParentingTipsQuery,
} from '@/library/operations/__generated__/APIsDashboardParentingTipsQuery.graphql';
import { fetchQuery } from '@/services/GraphqlClient';
import { useChildData } from '@/store/useChildData';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * Both components below come from this one module, which is loaded only once although each asks
 * for it.
 */
const library = () => import('@/library/screens');
const CardHeader = lazyScreen(
  () => library().then(m => m.CardHeader),
  () => null,
);
const ReadFullText = lazyScreen(
  () => library().then(m => m.ReadFullText),
  () => null,
);

const SHOWN = 3;
/**
 * Heads the card and is handed to the opened text as well.
 */
const type = 'Guidance/Tips';

type Tip = NonNullable<NonNullable<APIsDashboardParentingTipsQuery['response']['parentingTip']>[number]>;

async function load(childId: string) {
  const { parentingTip } = await fetchQuery<APIsDashboardParentingTipsQuery>(parentingTipsQuery, { childId });
  // Drops null entries, and an absent list becomes empty: a tip, a null and a tip leave two tips.
  return parentingTip?.flatMap(tip => tip ?? []) ?? [];
}

async function loadAgeGroup(childId: string) {
  const answer = await fetchQuery<APIsDashboardGetAgeGroupsForTipsQuery>(getAgeGroupsForTipsQuery, { childId });
  return currentAgeGroup(answer.tipsAgeGroups);
}

/** A few tips for the child's age, and the way to all. */
export function GuidanceTips() {
  // The default makes waiting and having no tips look the same to the check below: neither draws
  // anything.
  const { data: tips = [], failure, reload } = useChildData(load);
  // They are worth reading without it.
  const { data: ageGroup = '' } = useChildData(loadAgeGroup);

  // A failure shows only while there are no tips, so those already there are not replaced by the
  // error.
  if (tips.length === 0) return failure ? <LoadFailed what="the tips" failure={failure} onRetry={reload} /> : null;
  // Of eight tips the first three appear, of two both.
  return (
    <CardCarousel
      entries={tips.slice(0, SHOWN)}
      renderItem={({ item }) => <TipCard item={item} ageGroup={ageGroup} />}
    />
  );
}

function TipCard({ item, ageGroup }: { item: Tip; ageGroup: string }) {
  const navigation = useNavigation<Navigation>();
  // Belongs to one card, so opening its text leaves the other sheets closed.
  const [isOpen, setOpen] = useState(false);
  // A tip without a category takes the first choice; an unknown index gives an empty heading.
  const category = Enums.ParentTipsCategory.CHOICES[item.category ?? 0] ?? '';
  const text = item.title ?? '';

  return (
    <View style={[cardStyles.card, styles.card]}>
      <CardHeader title={type} item={item} type="tips" />
      <DefaultText size={FONT_SIZE.LARGE} accessibilityRole="header">
        {category}
      </DefaultText>
      <View style={cardStyles.fills}>
        <ReadMoreText lines={3} onReadMore={() => setOpen(true)}>
          {text}
        </ReadMoreText>
      </View>
      <DefaultText size={FONT_SIZE.SMALL}>{`Age Group: ${ageGroup}`}</DefaultText>
      <DefaultText style={[cardStyles.all, styles.all]} onPress={() => navigateToTips(navigation)}>
        View all
      </DefaultText>
      <QMActionSheet open={isOpen} onClose={() => setOpen(false)} noSpace accessibilityLabel={category}>
        <ReadFullText type={type} heading={category} text={text} showCheckBox={false} />
      </QMActionSheet>
    </View>
  );
}

/**
 * The height follows the shared card style in the card's style array and so wins over any height
 * set there.
 */
const styles = StyleSheet.create({ card: { height: 310 }, all: { alignSelf: 'flex-end' } });
