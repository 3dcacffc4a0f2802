/** What the rest of the app opens of this feature. It is loaded as one piece, when the first of it is wanted. */
export { ClinicalDashBoard } from '@/clinical/ClinicalDashBoard';
export { EisCard } from '@/clinical/EisCard';
