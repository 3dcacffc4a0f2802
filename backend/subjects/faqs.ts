/*
 * Answers the FAQ query with one type's entries; ids count positions in the whole list, so
 * filtering doesn't shift them.
 */
import { faqs as content } from '../content/faqs';
import type { Resolvers } from './context';

export const faqs: Resolvers = {
  Query: {
    faqs: (_, { faqType }: { faqType: number }) =>
      content.flatMap(({ type, ...faq }, index) => (type === faqType ? { id: `FaqType-${index + 1}`, ...faq } : [])),
  },
};
