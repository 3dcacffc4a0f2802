/*
 * Asks the service at each call and hands the children back without storing them.
 */
import type { Child } from '@/common/types';
import childrenQuery, {
  type APIsDashboardChildrenQuery,
} from '@/library/operations/__generated__/APIsDashboardChildrenQuery.graphql';
import { fetchQuery } from '@/services/GraphqlClient';

/** The user's children, with the archived ones. */
export async function fetchChildren(): Promise<Child[]> {
  const { children } = await fetchQuery<APIsDashboardChildrenQuery>(childrenQuery);
  // A missing list becomes an empty one, and null entries are left out.
  return (children ?? []).filter(child => child !== null) as Child[];
}
