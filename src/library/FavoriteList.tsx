/*
 * Shows favorites in sections under coloured headings, or what stands in for them. `sections`
 * decides first: undefined gives the waiting view, an empty list gives the failure or the empty
 * text, and a filled one gives the list. A failure beside filled sections goes above them, so what
 * was loaded before stays readable.
 */
import type { ReactElement } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';

import { LoadFailed } from '@/components/loading/LoadFailed';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { DefaultText } from '@/components/text/DefaultText';
import { EmptyFavArticleState } from '@/library/EmptyStates';
import { useShrinkingList } from '@/platform/useShrinkingList';
import type { Failure } from '@/services/outcome';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * Without `color` the heading is green.
 */
type FavoriteSection<Item> = { title: string; color?: string; data: readonly Item[] };

type Props<Item> = {
  /** By category, those without favorites left out; none before there is an answer. */
  sections?: readonly FavoriteSection<Item>[];
  /**
   * May come together with `sections`, for instance when an earlier answer is still there.
   */
  failure?: Failure;
  onRetry: () => void;
  emptyText?: string;
  /** `index` within the section */
  renderItem: (item: Item, index: number) => ReactElement;
};

/** What a family has kept, under the names of the categories. */
export function FavoriteList<Item extends { readonly id: string }>({
  sections,
  failure,
  onRetry,
  emptyText,
  renderItem,
}: Props<Item>) {
  // Gets the number of items over all sections, so 3 and 2 make 5, and undefined before there is
  // an answer. The call has to stay above the early returns, as hooks must run on each render.
  useShrinkingList(sections?.flatMap(({ data }) => data).length);

  const load = { what: 'your favorites', failure, onRetry };
  if (!sections) return <LoadWaiting {...load} />;
  // Without a failure this is undefined, and `??` below goes on to the empty text. With one, an
  // empty list isn't passed off as a family without favorites.
  const failed = failure && <LoadFailed {...load} />;
  if (sections.length === 0) return failed ?? <EmptyFavArticleState isFav text={emptyText} />;

  return (
    <SectionList
      sections={sections}
      keyExtractor={({ id }) => id}
      showsVerticalScrollIndicator={false}
      stickySectionHeadersEnabled={false}
      contentContainerStyle={styles.list}
      ListHeaderComponent={failed}
      renderSectionHeader={({ section: { title, color = Colors.themeGreen } }) => (
        <View style={[styles.header, { backgroundColor: color }]}>
          <DefaultText size={FONT_SIZE.SMALL} color={Colors.white} accessibilityRole="header">
            {title}
          </DefaultText>
        </View>
      )}
      renderItem={({ item, index }) => renderItem(item, index)}
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingBottom: 32 },
  header: {
    marginTop: 6,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
  },
});
