import { showAlert } from '@/platform/alert';
import type { Failure } from '@/services/outcome';

const WHILE = 5000;
let told = { message: '', at: -WHILE };

/** What a page asks for at once mostly fails for one reason, which is said once. */
export function tellFailure({ message }: Failure): void {
  const now = Date.now();
  if (told.message !== message || now - told.at > WHILE) showAlert(message);
  told = { message, at: now };
}
