/** What the rest of the app opens of this feature. It is loaded as one piece, when the first of it is wanted. */
export { MonthDetailedJournalView, WeekDetailedJournalView } from '@/journal/days/DetailedJournalViews';
export { EditJournal, JournalEntry } from '@/journal/editor/JournalEntry';
export { FAB } from '@/journal/FAB';
export { logEntry } from '@/journal/saving/logEntry';
export { sendEntryFiles } from '@/journal/saving/sendEntryFiles';
export { sendKeptEntries } from '@/journal/saving/sendKeptEntries';
export { JournalTimeline } from '@/journal/timeline/JournalTimeline';
