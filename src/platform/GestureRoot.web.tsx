/*
 * Hands its children on as they are, with no element around them.
 */
import type { ReactNode } from 'react';

export function GestureRoot({ children }: { children: ReactNode }) {
  return children;
}
