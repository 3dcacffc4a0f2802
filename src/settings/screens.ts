/** What the rest of the app opens of this feature. It is loaded as one piece, soon after the signed-in start. */
export { SettingsNavigation } from '@/settings/SettingsNavigation';
