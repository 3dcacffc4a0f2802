/*
 * Looks up a form's answers by their value; both helpers leave the list they get unchanged.
 */
import type { PictureSource } from '@/assets/picture';

/** One of the answers that a form offers. */
export type FormOption = { label: string; value: number; imageUrl?: PictureSource };

type Choice = { label: string; value: number };

export const without = (list: readonly Choice[], ...values: number[]): FormOption[] =>
  list.filter(({ value }) => !values.includes(value));

/**
 * A missing value matches no option and gives undefined.
 */
export const optionOf = (options: FormOption[], value?: number | null) =>
  options.find(option => option.value === value);
