import { config } from '@/common/config';

/** The operator's legal pages. */
export const links = {
  terms_Conditions: `${config.websites.own}/terms`,
  privacy_Policy: `${config.websites.own}/privacy`,
} as const;
