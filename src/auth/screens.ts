/** What the rest of the app opens of this feature. It is loaded as one piece, when the first of it is wanted. */
export { BiometricAuthentication } from '@/auth/lock/BiometricAuthentication';
export { Privacy } from '@/auth/lock/Privacy';
export { SettingsForgotPassword } from '@/auth/login/SettingsForgotPassword';
