import { useEffect, useState } from 'react';

import type { Faq } from '@/reports/faq/searchFaqItems';
import faqsQuery, { type FAQsQuery } from '@/reports/operations/__generated__/FAQsQuery.graphql';
import { fetchQuery } from '@/services/GraphqlClient';
import { type Failure, failureOf } from '@/services/outcome';

/** They are the same for every child and seldom change: once a visit is enough. */
export function useFaqs(faqType: number) {
  const [faqs, setFaqs] = useState<readonly Faq[]>();
  const [failure, setFailure] = useState<Failure>();
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    let isShown = true;
    fetchQuery<FAQsQuery>(faqsQuery, { faqType }).then(
      answer => isShown && setFaqs(answer.faqs?.flatMap(faq => faq ?? []) ?? []),
      error => isShown && setFailure(failureOf(error)),
    );
    return () => {
      isShown = false;
    };
  }, [faqType, attempt]);

  const reload = () => {
    setFailure(undefined);
    setAttempt(attempt + 1);
  };
  return { faqs, failure, reload };
}
