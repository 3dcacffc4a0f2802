/*
 * Turns the list of categories into labels and values, keeping its order for the tiles and the
 * favorites' sections.
 */
import { Enums } from '@/common/Enums';

const { ParentTipsCategory } = Enums;

export const tipCategories = ParentTipsCategory.CHOICE_LIST.map(({ label, value }) => ({ label: label ?? '', value }));

/** Where there is little room. */
export const shortLabel = ({ label, value }: { label: string; value: number }) =>
  value === ParentTipsCategory.LANGUAGE_AND_COMMUNICATION ? 'Language' : label;
