import { Enums } from '@/common/Enums';
import type { LibraryAgeGroup, MilestoneAgeGroup } from '@/store/ageGroupModel';

/** Which list of age brackets a picker offers. */
export type AgeGroupTag = 'activity' | 'tips' | 'article' | 'milestone' | 'smartDetection';

/** An entry of the list that belongs to the tag. */
export type AgeGroupOf<Tag extends AgeGroupTag> = Tag extends 'milestone' | 'smartDetection'
  ? MilestoneAgeGroup
  : LibraryAgeGroup;

export type AgeGroup = LibraryAgeGroup | MilestoneAgeGroup;

export function labelOf(group?: AgeGroup) {
  if (!group) return '';
  return ('age_group' in group ? group.age_group : group.ageGroup) ?? '';
}

/** The entry that a picker starts with; a list may have none. */
export function defaultAgeGroup(tag: AgeGroupTag, list: readonly AgeGroup[], isFavTab: boolean) {
  if (isFavTab) return list.find(group => group.id === 'all_ages');
  if (tag === 'smartDetection') return list.find(group => group.id === 'all');
  const present = String(Enums.AgeBracketChronology.PRESENT);
  return list.find(group =>
    'chronology' in group ? group.chronology === present : 'current' in group && group.current,
  );
}
