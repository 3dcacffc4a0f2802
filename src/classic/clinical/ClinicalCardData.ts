import { Enums } from '@/common/Enums';

const { SOCIAL, LANGUAGE, COGNITIVE, MOVEMENT } = Enums.BehaviourArea;

/** The areas by short names, in the order of the map's rows. */
export const milestonesItems = [SOCIAL, LANGUAGE, COGNITIVE, MOVEMENT] as const;
export const milestones: Readonly<Record<number, string | undefined>> = {
  [SOCIAL]: 'Soc/Emo',
  [LANGUAGE]: 'Language',
  [COGNITIVE]: 'Cognitive',
  [MOVEMENT]: 'Movement',
};

export const noMoreMilestones = 'Rarerodud stops tracking milestones at 5 years of age.';
