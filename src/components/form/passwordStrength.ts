import { BannedPassList } from '@/common/bannedPasswords';
import { Colors } from '@/theme/Colors';

type StrengthLevel = { label: string; color: string };

/** The weakest first. */
export const strengthLevels: readonly StrengthLevel[] = [
  { label: 'Weak', color: Colors.themeRed },
  { label: 'Fair', color: Colors.passwordFair },
  { label: 'Good', color: Colors.passwordGood },
  { label: 'Strong', color: Colors.themeGreen },
];

const KINDS = [/[a-z]/, /[A-Z]/, /\d/, /[^a-zA-Z\d]/];

/** Characters that neither repeat the one before nor follow it in the alphabet or in counting. */
function surprises(password: string): number {
  const codes = [...password].map(character => character.toLowerCase().codePointAt(0)!);
  return codes.filter((code, index) => index === 0 || Math.abs(code - codes[index - 1]) > 1).length;
}

/** The place in `strengthLevels`: length counts most, then how many kinds of characters there are. */
export function passwordStrength(password: string): number {
  if (password.length < 8 || BannedPassList.includes(password)) return 0;
  const kinds = KINDS.filter(kind => kind.test(password)).length;
  const score = surprises(password) + 2 * kinds;
  if (score < 10) return 0;
  if (score < 13) return 1;
  return score < 18 ? 2 : 3;
}
