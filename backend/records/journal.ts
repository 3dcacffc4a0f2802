import type { Day } from './children';

/** A dated note. Its photos and videos are uploads that belong to it. */
export interface JournalEntry {
  id: string;
  childId: string;
  userId: string;
  date: Day;
  description: string;
  /** kept from the other caregivers */
  isSensitive: boolean;
  isReviewWithPhysician: boolean;
  /** drawn pictures such as /scenes/care_bathtub.svg, in place of photographs */
  scenes: { id: string; path: string }[];
  /** videos that were stored before the entry */
  memories: string[];
  /** first times that it tells of, such as a birthday */
  essentials: { id: string; text: string }[];
  /** how it was, from 1 "Extremely Happy" to 5; null where nobody has said */
  emotions: number | null;
  createdAt: string;
}
