/*
 * Builds the picture addresses for today's plan from the configured file bucket, once, when the
 * module is first loaded.
 */
import { config } from '@/common/config';

const todaysPlan = `${config.fileBucket}/today_plan`;

export const imageUrls = {
  todayPlanImageUrl: {
    swycScreening: `${todaysPlan}/swycScrening.png`,
    mchatScreening: `${todaysPlan}/mchatScreening.png`,
    checkMilestone: `${todaysPlan}/milestone.png`,
    automaticDetectMilestone: `${todaysPlan}/smartDetection.png`,
    journal: `${todaysPlan}/journal.png`,
  },
} as const;
