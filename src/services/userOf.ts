import type { CurrentUser } from '@/common/types';

/** The service writes the user's record as a text; there is none when nobody is signed in any more. */
export const userOf = ({ me }: { readonly me?: string | null }): CurrentUser | null => (me ? JSON.parse(me) : null);
