/*
 * Connects `useAgeGroups`, which supplies the entries and the chosen one, with the box and sheet
 * that show them. Only whether the sheet is open is kept here. A tapped entry goes both to
 * `setChosen`, for the box, and to `onSelectAgeGroup`, for the screen.
 */
import { useState } from 'react';

import { AgeBracketSelectionUi } from '@/components/ageGroups/AgeBracketSelectionUi';
import { type AgeGroupOf, type AgeGroupTag, labelOf } from '@/components/ageGroups/ageGroupTag';
import { type OnMissing, useAgeGroups } from '@/components/ageGroups/useAgeGroups';
import { useStoreState } from '@/store/hooks';

type Props<Tag extends AgeGroupTag> = {
  tag?: Tag;
  /** Gets nothing where the list has no default entry. */
  onSelectAgeGroup: (group?: AgeGroupOf<Tag>) => void;
  onMissing?: OnMissing;
  /** Starts with all ages. */
  isFavTab?: boolean;
};

/**
 * A tag without an entry here, such as 'activity', is labelled 'Age Group'. The spaces after
 * 'Filter by' set it apart from the choice.
 */
const labels: Partial<Record<AgeGroupTag, string>> = {
  article: 'Filter by  ',
  milestone: 'Age',
  smartDetection: 'Age',
};

/** The age-bracket picker of the tips, the articles, the favourites and all detections. */
export function SelectAgeGroup<Tag extends AgeGroupTag = 'activity'>({
  tag = 'activity' as Tag,
  onSelectAgeGroup,
  onMissing,
  isFavTab = false,
}: Props<Tag>) {
  const [isOpen, setOpen] = useState(false);
  // Handed on as `follows`, so another child brings the default entry back.
  const child = useStoreState(state => state.child);
  const { list, chosen, setChosen, failure, reload } = useAgeGroups({
    tag,
    isFavTab,
    follows: child,
    onSelect: onSelectAgeGroup,
    onMissing,
  });

  const options = () =>
    list.map(group => ({
      title: labelOf(group),
      onPress: () => {
        setChosen(group);
        onSelectAgeGroup(group);
      },
    }));

  return (
    <AgeBracketSelectionUi
      label={labels[tag] ?? 'Age Group'}
      ageGroup={labelOf(chosen)}
      showAgeGroups={isOpen}
      setShowAgeGroups={setOpen}
      getOptions={options}
      failure={failure}
      reload={reload}
    />
  );
}
