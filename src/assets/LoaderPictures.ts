import { picture } from '@/assets/picture';

/** What the full-screen loader shows: apart from the registry, which the first script then needn't hold. */
export const LoaderPictures = {
  BABY_SKATING: picture('baby-skating'),
  LOGO_WHITE_TEXT: picture('logo-white-text'),
};
