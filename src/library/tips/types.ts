/** A tip as the service lists it. */
export type Tip = {
  readonly id: string;
  /** All of its text */
  readonly title: string;
  /** `Enums.ParentTipsCategory` */
  readonly category: number;
  readonly image?: string | null;
  readonly is_fav?: boolean | null;
};
