/*
 * Numbers and labels for milestones: their areas, tabs, states, age brackets and ways of
 * detection. The sets are built by `choices`, and two of them take their area names from
 * `areaLabels`, because colours are looked up by that text.
 */
import { areaLabels } from './areaLabels';
import { choices } from './choices';

/**
 * Shared by both relevance sets below, so a new level here appears in both.
 */
const relevance = choices({ H: [1, 'H'], M: [2, 'M'], L: [3, 'L'] });

/**
 * `BehaviourArea` and `MilestoneUITabs` agree on 1 to 4 only: 5 is Age Essentials in the one and
 * Overdue in the other, and 0 exists only among the tabs. `MilestoneKind` writes its own labels,
 * two of which differ: "Language/Communication" is not the "Language" of `areaLabels`, so it finds
 * no colour in `getTabColor`. `AgeBracketCategory` and `AgeBracketChronology` share 1 to 3, but 4
 * and 5 have a label only in the first.
 */
export const milestoneEnums = {
  BehaviourArea: choices({
    SOCIAL: [1, areaLabels.SOCIAL],
    LANGUAGE: [2, areaLabels.LANGUAGE],
    COGNITIVE: [3, areaLabels.COGNITIVE],
    MOVEMENT: [4, areaLabels.MOVEMENT],
    AGE_ESSENTIALS: [5, 'Age Essentials'],
  }),
  MilestoneUITabs: choices({
    OVERVIEW: [0, 'Overview'],
    SOCIAL: [1, areaLabels.SOCIAL],
    LANGUAGE: [2, areaLabels.LANGUAGE],
    COGNITIVE: [3, areaLabels.COGNITIVE],
    MOVEMENT: [4, areaLabels.MOVEMENT],
    OVERDUE: [5, 'Overdue'],
  }),
  MilestoneKind: choices({
    SOCIAL: [1, 'Social and Emotional'],
    LANGUAGE: [2, 'Language/Communication'],
    COGNITIVE: [3, 'Cognitive'],
    PHYSICAL: [4, 'Physical Development'],
  }),
  BehaviourStatus: choices({
    NOT_YET: [1, 'Not yet'],
    SOMETIMES: [2, 'Sometimes'],
    FREQUENTLY: [3, 'Frequently'],
  }),
  BehaviourState: choices({
    LEFTOVER: [1, 'Leftover'],
    CURRENT: [2, 'Current'],
    AGE_ESSENTIALS: [3, 'Age Essentials'],
    FUTURE: [4, 'Future'],
  }),
  BehaviourOverdueStatus: choices({
    NOT_AVAILABLE: [0, 'Not Available'],
    OVERDUE_SOMETIMES: [1, 'Overdue Sometimes'],
    OVERDUE_UNCHECKED: [2, 'Overdue Unchecked'],
    OVERDUE_CHECKED_OFF: [3, 'Overdue Checked Off'],
  }),
  BehaviourWindow: choices({ EARLY: [1, 'Early'], IN_WINDOW: [2, 'In Window'], DELAYED: [3, 'Delayed'] }),
  AgeBracketCategory: choices({
    PAST: [1, 'Past'],
    PRESENT: [2, 'Present'],
    FUTURE: [3, 'Future'],
    BLOCKED: [4, 'Blocked'],
    PREVIOUS: [5, 'Previous Age Bracket at Joining'],
  }),
  AgeBracketChronology: choices({ PAST: [1, 'Past'], PRESENT: [2, 'Present'], FUTURE: [3, 'Future'] }),
  ClinicalPercentageRelevance: relevance,
  ClinicalRelevance: relevance,
  DetectionMethod: choices({
    UNDETECTED: [0, 'Undetected'],
    MANUAL: [1, 'Manual'],
    SUPER_ANNOTATE: [2, 'Super Annotate'],
  }),
  SuperAnnotateUploadStatus: choices({
    NOT_STARTED: [1, 'Not Started'],
    PROCESSING: [2, 'Processing'],
    PROCESSED: [3, 'Processed'],
    ERROR: [4, 'Error'],
  }),
  BehaviourFileKind: choices({ IMAGE: [1, 'Image'], VIDEO: [2, 'Video'] }),
};
