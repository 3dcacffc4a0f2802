import type { Rule } from '@/components/form/useFields';

/** A typed blank is a slip of the thumb. Only the first one goes, so a pasted sentence stays visibly wrong. */
export const withoutBlank = (text: string) => text.replace(' ', '');

export const required =
  (message: string): Rule =>
  value =>
    value ? undefined : message;
