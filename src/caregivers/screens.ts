/** What the rest of the app opens of this feature. It is loaded as one piece, when the first of it is wanted. */
export { CaregiversHome } from '@/caregivers/circle/CaregiversHome';
export { CaregiversNavigation } from '@/caregivers/circle/CaregiversNavigation';
export { DataReleaseConsent } from '@/caregivers/invitations/DataReleaseConsent';
export { PhysicianInvite } from '@/caregivers/invitations/PhysicianInvite';
export { Notifications } from '@/caregivers/notifications/Notifications';
