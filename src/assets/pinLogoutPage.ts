import { picture } from '@/assets/picture';

/** Stands over the log-out button of the PIN pad. */
export const pin_logout_page = picture('pin-logout');
