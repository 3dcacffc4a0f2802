/** What the rest of the app opens of this feature. It is loaded as one piece, when the first of it is wanted. */
export { MilestoneTabNavigation } from '@/milestones/MilestoneTabNavigation';
export { MilestoneVideosCarouselList } from '@/milestones/videos/MilestoneVideosCarouselList';
export { MilestoneCard } from '@/milestones/checklist/MilestoneCard';
