/*
 * Checks account fields one value at a time: a rule returns the message to show, or undefined when
 * the value passes.
 */
import { BannedPassList } from '@/common/bannedPasswords';
import { ValidationMessages } from '@/common/ValidationMessages';
import { ValidationPatterns } from '@/common/ValidationPatterns';
import { required } from '@/components/form/fieldRules';
import type { Rule } from '@/components/form/useFields';

export const nameRule = required(ValidationMessages.REQUIRED);

/**
 * The pattern is tried only on a value that is filled in.
 */
export const emailRule: Rule = value =>
  nameRule(value) ?? (ValidationPatterns.EMAIL.test(value) ? undefined : ValidationMessages.EMAIL_ADDRESS);

export const newPasswordRule: Rule = value => {
  // Comes first so that "qwerty" is called common, not short. The match is exact, capitals
  // included.
  if (BannedPassList.includes(value)) return ValidationMessages.BANNED_PASSWORD_ERROR_MESSAGE;
  if (!value) return ValidationMessages.REQUIRED;
  return ValidationPatterns.PASSWORD.test(value) ? undefined : ValidationMessages.PASSWORD_ERROR_MESSAGE;
};
