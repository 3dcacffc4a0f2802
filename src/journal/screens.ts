import { ComingLater } from '@/components/ComingLater';

/** What the rest of the app opens of this feature. It is loaded as one piece, when the first of it is wanted. */
export { JournalTimeline } from '@/journal/JournalTimeline';
export const JournalEntry = ComingLater;
export const EditJournal = ComingLater;
export const JournalByDays = ComingLater;
