import { picture } from '@/assets/picture';

/** What the full-screen loader shows. */
export const LoaderPictures = {
  BABY_SKATING: picture('baby-skating'),
  LOGO_WHITE_TEXT: picture('logo-white-text'),
};
