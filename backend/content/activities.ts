/*
 * Merges the activities of seven topics into one record, whose keys also make up the type of valid
 * ids.
 */
import { homeActivities } from './activities/atHome';
import { cognitiveActivities } from './activities/cognitive';
import { everydayActivities } from './activities/everyday';
import { languageActivities } from './activities/language';
import { movementActivities } from './activities/movement';
import { outdoorActivities } from './activities/outdoors';
import { socialActivities } from './activities/social';
import type { Activity } from './activities/types';

/**
 * Ids must be unique across topics: with equal keys, the later spread replaces the earlier one.
 */
const all = {
  ...socialActivities,
  ...languageActivities,
  ...cognitiveActivities,
  ...movementActivities,
  ...everydayActivities,
  ...outdoorActivities,
  ...homeActivities,
};

export type ActivityId = keyof typeof all;

export const activities: Record<ActivityId, Activity> = all;
