import type { ReactElement } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';

import { DefaultText } from '@/components/DefaultText';
import { LoadFailed } from '@/components/LoadFailed';
import { EmptyFavArticleState } from '@/library/EmptyStates';
import { useShrinkingList } from '@/platform/useShrinkingList';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type FavoriteSection<Item> = { title: string; color?: string; data: readonly Item[] };

type Props<Item> = {
  /** By category, those without favorites left out; none before there is an answer. */
  sections?: readonly FavoriteSection<Item>[];
  hasFailed: boolean;
  onRetry: () => void;
  emptyText?: string;
  /** `index` within the section */
  renderItem: (item: Item, index: number) => ReactElement;
};

/** What a family has kept, under the names of the categories. */
export function FavoriteList<Item extends { readonly id: string }>({
  sections,
  hasFailed,
  onRetry,
  emptyText,
  renderItem,
}: Props<Item>) {
  useShrinkingList(sections?.flatMap(({ data }) => data).length);

  if (!sections) return hasFailed ? <LoadFailed what="your favorites" onRetry={onRetry} /> : null;
  if (sections.length === 0) return <EmptyFavArticleState isFav text={emptyText} />;

  return (
    <SectionList
      sections={sections}
      keyExtractor={({ id }) => id}
      showsVerticalScrollIndicator={false}
      stickySectionHeadersEnabled={false}
      contentContainerStyle={styles.list}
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
