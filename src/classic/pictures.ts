/*
 * Gathers the pictures for the classic screens under fixed names, each looked up through
 * `picture`.
 */
import { picture } from '@/assets/picture';

export const ClassicImages = {
  SCREENING: picture('screening'),
  SNAPSHOT: picture('todos-done'),
  TOYS: picture('toys'),
  SLEEPING_BABY: picture('baby-asleep'),
  WALKING_BABY: picture('baby-walking'),
  CRAWLING_BABY: picture('baby-crawling'),
};
