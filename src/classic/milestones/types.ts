/** A milestone as the classic lists get it. */
export type Milestone = {
  id: string;
  /** Where the record names its milestone by another id than its own */
  behaviour_id?: string;
  text: string;
  /** `Enums.BehaviourArea` */
  area: number;
  /** `Enums.BehaviourState` */
  state?: number | string | null;
  isChecked?: boolean;
  hasActivity?: boolean;
  activities?: readonly string[] | null;
  fileKind?: number | null;
  fileExt?: string | null;
  fileUrl?: string | null;
};

export type MilestoneMedium = { behaviour_id: string; file_kind?: number | null; file_url?: string | null };

export const milestoneIdOf = ({ id, behaviour_id }: Pick<Milestone, 'id' | 'behaviour_id'>) => behaviour_id ?? id;
