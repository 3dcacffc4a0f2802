/*
 * Derives the types of the day's activity and of the profile banner from generated GraphQL
 * responses, stripped of null and undefined, so that they follow the operations' selections.
 */
import type { HomeMainAPIsDailyActivityMutation } from '@/home/operations/__generated__/HomeMainAPIsDailyActivityMutation.graphql';
import type { HomeMainAPIsGetCMSBannerQuery } from '@/home/operations/__generated__/HomeMainAPIsGetCMSBannerQuery.graphql';

type Payload = HomeMainAPIsDailyActivityMutation['response']['dailyActivityRefresh'];
export type DailyActivity = NonNullable<NonNullable<Payload>['activity']>;
export type ProfileBanner = NonNullable<HomeMainAPIsGetCMSBannerQuery['response']['getUserprofileBanner']>;
