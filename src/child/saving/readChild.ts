import type { Child } from '@/common/types';
import childQuery, { type APIsChildQuery } from '@/screening/operations/__generated__/APIsChildQuery.graphql';
import { fetchQuery } from '@/services/GraphqlClient';

/** The whole record of a child, as the service has it now. */
export async function readChild(id: string): Promise<Child | null> {
  const { child } = await fetchQuery<APIsChildQuery>(childQuery, { id });
  return child as Child | null;
}
