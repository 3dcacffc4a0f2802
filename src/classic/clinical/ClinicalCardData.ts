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

/** The ages at which a child's height and weight are entered. */
export const growthChartList = [
  { id: '1', age: '0-3 Days', isClicked: false },
  { id: '2', age: '3-5 Days', isClicked: false },
  { id: '3', age: '1 Months', isClicked: false },
  { id: '4', age: '2 Months', isClicked: false },
  { id: '5', age: '4 Months', isClicked: false },
  { id: '6', age: '6 Months', isClicked: false },
  { id: '7', age: '9 Months', isClicked: false },
  { id: '8', age: '12 Months', isClicked: false },
] as const;
