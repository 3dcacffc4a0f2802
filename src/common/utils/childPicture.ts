import type { Child } from '@/common/types';

/** The address of the child's own photo; nothing while there is none. */
export function childPicture({ hasFile, multimediaUrls }: Partial<Child>): string | undefined {
  const [first] = (multimediaUrls ?? []) as { url?: string }[];
  return hasFile ? first?.url : undefined;
}
