/*
 * Holds the query that fetches the questions and answers of one FAQ type.
 */
import { graphql } from '@/services/graphql';

export const faqsQuery = graphql`
  query FAQsQuery($faqType: Int!) {
    faqs(faqType: $faqType) {
      id
      question
      answer
    }
  }
`;
