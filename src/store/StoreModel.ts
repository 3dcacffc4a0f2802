import { persist } from 'easy-peasy';

import { storage } from '@/platform/storage';
import { activityLibraryModel, type ActivityLibraryModel } from '@/store/activityLibraryModel';
import { ageGroupModel, type AgeGroupModel } from '@/store/ageGroupModel';
import { authModel, type AuthModel } from '@/store/authModel';
import { clinicalTeamModel, type ClinicalTeamModel } from '@/store/clinicalTeamModel';
import { getStartedModel, type GetStartedModel } from '@/store/getStartedModel';
import { loaderModel, statusBarModel, type LoaderModel, type StatusBarModel } from '@/store/interfaceModels';
import { notificationModel, type NotificationModel } from '@/store/notificationModel';
import { smartDetectionModel, type SmartDetectionModel } from '@/store/smartDetectionModel';
import { swycModel, type SwycModel } from '@/store/swycModel';
import { todaysPlanModel, type TodaysPlanModel } from '@/store/todaysPlanModel';

export interface StoreModel
  extends AuthModel,
    StatusBarModel,
    LoaderModel,
    NotificationModel,
    AgeGroupModel,
    SmartDetectionModel,
    ActivityLibraryModel,
    ClinicalTeamModel,
    TodaysPlanModel,
    GetStartedModel {
  swyc: SwycModel;
}

const persistedStorage = {
  getItem: async (key: string) => JSON.parse((await storage.getItem(key)) ?? 'null'),
  setItem: (key: string, data: unknown) => storage.setItem(key, JSON.stringify(data)),
  removeItem: (key: string) => storage.removeItem(key),
};

export const storeModel: StoreModel = {
  ...authModel,
  ...statusBarModel,
  ...loaderModel,
  swyc: persist(swycModel, { storage: persistedStorage }),
  ...notificationModel,
  ...ageGroupModel,
  ...smartDetectionModel,
  ...activityLibraryModel,
  ...clinicalTeamModel,
  ...todaysPlanModel,
  ...getStartedModel,
};
