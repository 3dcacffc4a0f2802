import type { PictureSource } from '@/assets/picture';

/** One of the answers that a form offers. */
export type FormOption = { label: string; value: number; imageUrl?: PictureSource };

export const optionOf = (options: FormOption[], value?: number | null) =>
  options.find(option => option.value === value);
