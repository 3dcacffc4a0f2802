import { DefaultText } from '@/components/DefaultText';
import { LoadFailed } from '@/components/LoadFailed';
import type { Failure } from '@/services/outcome';

type Props = { invitation: object | null | undefined; failure?: Failure; onRetry: () => void };

/** In place of an invitation that couldn't be loaded, or that its sender has taken back. */
export function NoInvitation({ invitation, failure, onRetry }: Props) {
  if (invitation) return null;
  if (failure) return <LoadFailed what="this invitation" failure={failure} onRetry={onRetry} />;
  return invitation === null && <DefaultText>This invitation is no longer there.</DefaultText>;
}
