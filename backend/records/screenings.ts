export const AssessmentKind = { autism: 1, asq: 2, development: 3 } as const;
export const AssessmentStatus = { inProgress: 1, completed: 2, missed: 6 } as const;
export const RiskLevel = { low: 2, medium: 3, high: 4 } as const;
export const YesNo = { yes: 1, no: 2 } as const;

/** An answer to one question; those of a form carry the chosen options, too */
export interface ScreeningAnswer {
  id: string;
  questionId: string;
  option: number;
  optionIds: string[];
  note: string;
}

export interface Assessment {
  id: string;
  childId: string;
  /** who takes it */
  userId: string;
  kind: number;
  status: number;
  /** the age in months that it is made for */
  months: number;
  answers: ScreeningAnswer[];
  createdAt: string;
  updatedAt: string;
}

export interface InterviewAnswer {
  id: string;
  questionId: string;
  isYes: boolean;
  /** the earlier question that was chosen, where the question asks for one */
  chosenId: string;
  createdAt: string;
}

/** The interview that follows an autism screening of medium risk */
export interface Interview {
  id: string;
  childId: string;
  assessmentId: string;
  status: number;
  /** the level to answer now; null when all is answered */
  levelId: string | null;
  /** the items that still speak for a risk */
  failedItems: string[];
  answers: InterviewAnswer[];
  updatedAt: string;
}
