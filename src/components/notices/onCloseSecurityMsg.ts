import showSecurityMessage, {
  type APIsDashboardShowSecurityMessageMutation,
} from '@/library/operations/__generated__/APIsDashboardShowSecurityMessageMutation.graphql';
import { showAlert } from '@/platform/alert';
import { sendMutation } from '@/services/GraphqlClient';

type Actions = { fetchCurrentUser: () => void; setSessionTimeout: (isLocked: boolean) => void };

/** At these showings the service changes what it asks of the user. */
const TURNS = [3, 6];

/** The service counts how often the notice on the lock was seen. */
export async function onCloseSecurityMsg({ fetchCurrentUser, setSessionTimeout }: Actions): Promise<void> {
  const { data, failure } = await sendMutation<APIsDashboardShowSecurityMessageMutation>(showSecurityMessage, {});
  if (failure) {
    if (failure.fromService) showAlert('Error', failure.message);
    return;
  }
  if (!TURNS.includes(data.showSecurityMessage?.user?.securityPopupShownCount ?? 0)) return;
  fetchCurrentUser();
  setSessionTimeout(false);
}
