import { accountEnums } from './enums/accountEnums';
import { careCircleEnums } from './enums/careCircleEnums';
import { childEnums } from './enums/childEnums';
import { feedbackEnums } from './enums/feedbackEnums';
import { homePlanEnums } from './enums/homePlanEnums';
import { journalEnums } from './enums/journalEnums';
import { libraryEnums } from './enums/libraryEnums';
import { milestoneEnums } from './enums/milestoneEnums';
import { notificationEnums } from './enums/notificationEnums';
import { screeningEnums } from './enums/screeningEnums';

/** The service's choice fields, with its names and numbers as it spells them. */
export const Enums = {
  ...accountEnums,
  ...feedbackEnums,
  ...childEnums,
  ...careCircleEnums,
  ...notificationEnums,
  ...milestoneEnums,
  ...screeningEnums,
  ...libraryEnums,
  ...homePlanEnums,
  ...journalEnums,
};
