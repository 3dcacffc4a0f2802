import type { Action } from 'easy-peasy';

import { set } from '@/store/set';

/** What one screen presets for the full library, which applies it when it is opened. */
export interface ActivityLibraryModel {
  /** `Enums.ActivitiesCategory`; NOT_APPLICABLE opens it unfiltered. */
  fullLibraryCat: number | null;
  /** `Enums.PROE` */
  proeFullLibraryFilter: number | null;
  setFullLibraryCat: Action<ActivityLibraryModel, number | null>;
  setProeFullLibraryFilter: Action<ActivityLibraryModel, number | null>;
}

export const activityLibraryModel: ActivityLibraryModel = {
  fullLibraryCat: null,
  proeFullLibraryFilter: null,
  setFullLibraryCat: set('fullLibraryCat'),
  setProeFullLibraryFilter: set('proeFullLibraryFilter'),
};
