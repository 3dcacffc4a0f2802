/** What the rest of the app opens with the signed-in start; the other pages stand in `pages/screens.ts`. */
export { DashborardTabNavigation } from '@/home/tabs/DashborardTabNavigation';
