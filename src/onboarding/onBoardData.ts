/**
 * Describes the steps of the personalisation as plain data, from which the screens' texts also
 * take some of their questions. A step that asks carries a question and its options; one that only
 * tells has an empty question and no options. Two small builders make both kinds, number the
 * options and leave them unselected. The record's type demands one member for each step number.
 */
export type OnBoardOption = { id: number; value: string; selected: boolean };

/**
 * The builders below fill every field, so a step that only tells has the same shape as one that
 * asks, and readers need no check for missing fields.
 */
export type OnBoardStep = {
  /** Empty on the steps that only tell something. */
  ques: string;
  /**
   * More than one may be selected as far as this type goes; an empty list is valid.
   */
  options: OnBoardOption[];
  /**
   * Starts at 1 and repeats the number in the member's key. The compiler doesn't compare the two,
   * so they have to be changed together.
   */
  sequence: number;
  /** The step's name for the service; steps 1, 7 and 9 have another route name. */
  screenName: string;
};

/**
 * OnBoardAnswers derives its keys from this union, so a number added here is a compile error until
 * onBoardData has the step.
 */
export type StepNumber = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12 | 13 | 14 | 15 | 16 | 17 | 18;

/** The answers of the personalisation, one member a step. */
export type OnBoardAnswers = Record<`screen${StepNumber}`, OnBoardStep>;

function question(sequence: StepNumber, screenName: string, ques: string, values: string[]): OnBoardStep {
  // Step 2 gives its options the ids 21 to 28, and step 17 begins at 171. Ids stay unique across
  // steps up to ten options each; an eleventh in step 2 would be 31, the first id of step 3.
  const options = values.map((value, index) => ({ id: sequence * 10 + index + 1, value, selected: false }));
  return { ques, options, sequence, screenName };
}

/**
 * Goes through question so that both kinds are built in one place.
 */
const information = (sequence: StepNumber, screenName: string) => question(sequence, screenName, '', []);

/** The steps as they stand before the parent has answered any. */
export const onBoardData: OnBoardAnswers = {
  screen1: question(1, 'OnBoardingPersonalization', 'Are you invited to Rarerodud Vadezo by your child’s clinic?', [
    'Yes',
    'No',
  ]),
  screen2: question(2, 'WhatBringToQM', 'What brings you to Rarerodud Vadezo?', [
    'Track milestones & development',
    'Understand my child’s development',
    'Enhance my child’s development',
    'I need help with a specific concern',
    'Looking for ideas to play with my baby',
    'Want parenting guidance',
    'Sync care with caregivers and physician',
    'Log observations & save photos',
  ]),
  screen3: question(3, 'WhichBestDescribeYou', 'Which best describes you?', [
    'I’m new to child development',
    'I know a lot about child development',
  ]),
  screen4: question(4, 'DidYouKnow', 'Did you know?', ['Yes', 'No']),
  screen5: information(5, 'BabyPercent'),
  screen6: information(6, 'ThousandActivity'),
  screen7: question(7, 'DevelopmentDelays', 'How many children have developmental delays?', [
    '20%',
    '10%',
    '5%',
    'I don’t know',
  ]),
  screen8: information(8, 'DevelopmentDelayAnswer'),
  screen9: question(9, 'MilestoneWeekly', 'Is it important to track milestones weekly?', ['Yes', 'No']),
  screen10: information(10, 'MilesStoneWeeklyAnswer'),
  screen11: information(11, 'RarerodudCovered'),
  screen12: information(12, 'TypicalDevelopment'),
  screen13: information(13, 'OnBoardingSmartDetection'),
  screen14: information(14, 'DevTrendOnboard'),
  screen15: information(15, 'Testimonial'),
  screen16: information(16, 'ShareWithPhysician'),
  screen17: question(17, 'NotificationBestResults', 'Best results with notifications', [
    'Turn On Notifications',
    'Not right now',
  ]),
  screen18: information(18, 'PersonalPlan'),
};
