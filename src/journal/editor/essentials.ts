import { ImagesFile } from '@/assets/Images';
import type { PictureSource } from '@/assets/picture';
import type { PickedMedia } from '@/common/types';
import type { Behaviour } from '@/journal/saving/entry';

/** The videos of the age essentials, by kind. */
export type EssentialMedia = Record<
  'birthdayMedia' | 'mealTimeMedia' | 'playDateMedia' | 'meetupMedia',
  readonly PickedMedia[]
>;

type Kind = { word: string; icon: PictureSource; list: keyof EssentialMedia };

const kinds: readonly Kind[] = [
  { word: 'Birth', icon: ImagesFile.Milestone.BIRTH, list: 'birthdayMedia' },
  { word: 'Meal', icon: ImagesFile.Milestone.MEAL, list: 'mealTimeMedia' },
  { word: 'Play', icon: ImagesFile.Milestone.PLAY, list: 'playDateMedia' },
  { word: 'meeting', icon: ImagesFile.Milestone.MEETING, list: 'meetupMedia' },
];

/** By what its text contains; the first that fits. */
export const essentialOf = ({ text = '' }: Behaviour) => kinds.find(({ word }) => text.includes(word));

/** What is stored of the age essentials that an entry tells of. */
export function storedEssentials(behaviours: readonly Behaviour[]): EssentialMedia {
  const videosOf = (list: keyof EssentialMedia) =>
    behaviours
      .filter(behaviour => essentialOf(behaviour)?.list === list)
      .flatMap(({ multimedia_urls: media = [] }) => media)
      .filter(({ url }) => /\.(mp4|mov)/i.test(url));
  return {
    birthdayMedia: videosOf('birthdayMedia'),
    mealTimeMedia: videosOf('mealTimeMedia'),
    playDateMedia: videosOf('playDateMedia'),
    meetupMedia: videosOf('meetupMedia'),
  };
}
