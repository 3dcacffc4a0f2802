import currentUserQuery, {
  type AuthenticatedNavigationQuery,
} from '@/app/operations/__generated__/AuthenticatedNavigationQuery.graphql';
import type { CurrentUser } from '@/common/types';
import { fetchQuery } from '@/services/GraphqlClient';
import { userOf } from '@/services/userOf';

/**
 * For after a lost answer, since a code works only once: `null` when nobody is signed in any more, nothing when the
 * service can't say.
 */
export const accountNow = (): Promise<CurrentUser | null | undefined> =>
  fetchQuery<AuthenticatedNavigationQuery>(currentUserQuery).then(userOf, () => undefined);
