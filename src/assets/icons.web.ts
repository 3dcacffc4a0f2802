/*
 * Hands the generated icons to picture, which from then on draws them inline.
 */
import { pictureIcons } from '@/assets/generated/pictureIcons';
import { bringIcons } from '@/assets/picture.web';

bringIcons(pictureIcons);
