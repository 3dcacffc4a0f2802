import { config } from '@/common/config';

/** Pages of the operator's website. */
export const links = {
  terms_Conditions: `${config.websites.own}/terms`,
  privacy_Policy: `${config.websites.own}/privacy`,
  giveaway: `${config.websites.own}/giveaway`,
} as const;
