/** What the rest of the app opens of this feature. It is loaded as one piece, when the first of it is wanted. */
export { ScreeningNavigation } from '@/screening/ScreeningNavigation';
export { forgetStoredPages } from '@/screening/swyc/drafts';
