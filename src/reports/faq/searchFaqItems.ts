/*
 * Finds questions that contain the searched text, ignoring case; answers are not searched.
 */
import type { FAQsQuery } from '@/reports/operations/__generated__/FAQsQuery.graphql';

export type Faq = NonNullable<NonNullable<FAQsQuery['response']['faqs']>[number]>;

/**
 * Entries without a question drop out, whatever the text.
 */
export const searchFaqItems = (faqs: readonly Faq[], text: string): readonly Faq[] =>
  faqs.filter(({ question }) => question?.toLowerCase().includes(text.toLowerCase()));
