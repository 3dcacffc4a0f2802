import { cognitiveActivities } from './activities/cognitive';
import { languageActivities } from './activities/language';
import { movementActivities } from './activities/movement';
import { socialActivities } from './activities/social';
import type { Activity } from './activities/types';

const all = { ...socialActivities, ...languageActivities, ...cognitiveActivities, ...movementActivities };

export type ActivityId = keyof typeof all;

export const activities: Record<ActivityId, Activity> = all;
