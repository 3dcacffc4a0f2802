/** What becomes of a video that a family has sent to the detection */
export interface VideoReview {
  id: string;
  childId: string;
  uploadId: string;
  /** until then it is in processing */
  readyAt: string;
  /** what was seen in it, as content/milestones.ts names it; null while it is in processing */
  milestoneIds: string[] | null;
}
