export const FileKind = { picture: 1, video: 2 } as const;

export interface Upload {
  /** a bare number on upload targets, "UploadType-" and the number everywhere else */
  id: string;
  /** the id of the record it belongs to: a child, a journal, a milestone answer … */
  ownerId: string;
  /** the ids of milestone answers that show it as well */
  answerIds?: string[];
  userId: string;
  childId: string | null;
  /** 1 picture, 2 video */
  kind: number;
  fileExt: string;
  /** signs the target's form */
  signature: string;
  /** set when the post has arrived whole */
  file: { path: string; size: number; mime: string } | null;
  /** the client confirmed it: only now does it count */
  isConfirmed: boolean;
  createdAt: string;
}
