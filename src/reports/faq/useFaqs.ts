import faqsQuery, { type FAQsQuery } from '@/reports/operations/__generated__/FAQsQuery.graphql';
import { fetchQuery } from '@/services/GraphqlClient';
import { useLoaded } from '@/store/useLoaded';

/** They are the same for every child and seldom change: once a visit is enough. */
export const useFaqs = (faqType: number) =>
  useLoaded(
    async () => {
      const { faqs } = await fetchQuery<FAQsQuery>(faqsQuery, { faqType });
      return faqs?.flatMap(faq => faq ?? []) ?? [];
    },
    { key: faqType },
  );
