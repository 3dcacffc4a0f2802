import type { Child } from '@/common/types';
import childrenQuery, {
  type APIsDashboardChildrenQuery,
} from '@/library/operations/__generated__/APIsDashboardChildrenQuery.graphql';
import { fetchQuery } from '@/services/GraphqlClient';
import { lost } from '@/services/outcome';
import { requestTexts } from '@/services/requestTexts';

/** The user's children, with the archived ones. */
export async function fetchChildren(): Promise<Child[]> {
  const { children } = await fetchQuery<APIsDashboardChildrenQuery>(childrenQuery);
  // Refused, not empty: the family must not vanish from the phone.
  if (!children) throw lost(requestTexts.unusable);
  return children.filter(child => child !== null) as Child[];
}
