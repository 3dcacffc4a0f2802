/*
 * Flattens areas and their milestones into the rows of a single list. An area gives its header,
 * its open milestones and, if there are achieved ones, a row that folds them in or out. Keys are
 * made from kind and id, so they hold while rows move.
 */
import type { MilestoneItem } from '@/components/milestone/types';
import type { ChecklistSection } from '@/milestones/checklist/checklist';

/** What the checklist draws, one below the other. */
export type ChecklistRow = { key: string } & (
  | { kind: 'area'; section: ChecklistSection }
  | { kind: 'milestone' | 'overdueMilestone'; milestone: MilestoneItem }
  | { kind: 'achieved'; section: ChecklistSection; isOpen: boolean }
  | { kind: 'overdue' }
  | { kind: 'overdueArea'; section: ChecklistSection }
);

/** The areas of the bracket, their achieved milestones folded away. */
export const presentRows = (areas: readonly ChecklistSection[] = [], openAreas: readonly number[]): ChecklistRow[] =>
  areas.flatMap(section => areaRows(section, openAreas.includes(section.category)));

/** What is missing from earlier brackets. */
export function overdueRows(areas: readonly ChecklistSection[] = []): ChecklistRow[] {
  // Areas without overdue milestones get no header, and if none is left there is no heading
  // either, so there is nothing to scroll to.
  const overdue = areas.filter(({ data }) => data?.length);
  if (overdue.length === 0) return [];
  return [
    { key: 'overdue', kind: 'overdue' },
    ...overdue.flatMap((section): ChecklistRow[] => [
      { key: `overdue ${section.category}`, kind: 'overdueArea', section },
      ...cards('overdueMilestone', section.data),
    ]),
  ];
}

function areaRows(section: ChecklistSection, isOpen: boolean): ChecklistRow[] {
  const { category, data, checkedData } = section;
  const rows: ChecklistRow[] = [{ key: `area ${category}`, kind: 'area', section }, ...cards('milestone', data)];
  // An area without achieved milestones has no row to fold, even if it is still among the open
  // ones.
  if (!checkedData?.length) return rows;
  rows.push({ key: `achieved ${category}`, kind: 'achieved', section, isOpen });
  return isOpen ? [...rows, ...cards('milestone', checkedData)] : rows;
}

function cards(kind: 'milestone' | 'overdueMilestone', milestones: readonly MilestoneItem[] = []): ChecklistRow[] {
  // The kind is part of the key, so a milestone in both lists has two different keys. An achieved
  // card has the same kind as an open one and keeps its key when it moves.
  return milestones.map(milestone => ({ key: `${kind} ${milestone.ID}`, kind, milestone }));
}
