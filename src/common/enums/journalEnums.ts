/*
 * Numbers and labels for journal entries, memories, emotions and the files uploaded with them,
 * each set built by `choices`.
 */
import { choices } from './choices';

/**
 * `JournalType.DEFAULT` and `ThumbnailImageType.NOT_APPLICABLE` are 0 and count as false in a
 * plain test. In `UploadStatus`, UPLOADED (2) is not the last step: PROCESSING (3) and PROCESSED
 * (4) have numbers of their own.
 */
export const journalEnums = {
  JournalType: choices({ DEFAULT: [0, 'Default'], USER_DEFINED: [1, 'User Defined'] }),
  MemoryCategory: choices({
    RECENT: [1, 'Recent Memories'],
    AGE_BRACKET: [2, 'AgeBracket Memories'],
    FILTER: [3, 'Filter Memories'],
    FIRST: [4, 'First Memories'],
    ALL: [5, 'All Memories'],
  }),
  EmotionKind: choices({
    EXTREMELY_HAPPY: [1, 'Extremely Happy'],
    HAPPY: [2, 'Happy'],
    NEUTRAL: [3, 'Neutral'],
    SAD: [4, 'Sad'],
    EXTREMELY_SAD: [5, 'Extremely Sad'],
  }),
  UploadKind: choices({ IMAGE: [1, 'IMAGE'], VIDEO: [2, 'VIDEO'], YOUTUBE: [3, 'YOUTUBE'] }),
  UploadStatus: choices({
    UPLOADING: [1, 'Uploading'],
    UPLOADED: [2, 'Uploaded'],
    PROCESSING: [3, 'Processing'],
    PROCESSED: [4, 'Processed'],
    ERROR: [5, 'Error'],
  }),
  ThumbnailImageType: choices({
    NOT_APPLICABLE: [0, 'Not Applicable'],
    LARGE: [1, 'large'],
    MEDIUM: [2, 'medium'],
    SMALL: [3, 'small'],
  }),
};
