import { Enums } from '@/common/Enums';
import type { Connection, Villager } from '@/common/types';
import { nodesOf } from '@/common/utils/lists';

/** Where a result ought to stand and the service has none */
export const NOT_AVAILABLE = 'Not available';

const { DEVELOPMENTAL, BPSC, PPSC, POSI, FAMILY, EMOTIONAL } = Enums.SWYCSection;

type Edge<Node> = { readonly node?: Node | null } | null | undefined;

type CaregiverSplit<Node> = { dayCare?: Edge<Node>[]; nanny?: Edge<Node>[]; pediatrician?: Edge<Node> };

/** The caregivers who can screen the child, and the first physician; nothing without caregiver data. */
export function getDayCareNannyPediatrician<Node extends Pick<Villager, 'kind'>>(
  child: { readonly villagers?: Connection<Node> | null } | null | undefined,
): CaregiverSplit<Node> {
  const edges = child?.villagers?.edges;
  if (!edges) return {};
  const { DAYCARE, CARE_TAKER, NANNY, PHYSICIAN } = Enums.VillagerKind;
  const ofKind = (...kinds: number[]) => edges.filter(edge => kinds.includes(edge?.node?.kind ?? 0));
  return {
    dayCare: ofKind(DAYCARE),
    // Nannies who joined by invitation have a kind of their own.
    nanny: ofKind(CARE_TAKER, NANNY),
    pediatrician: ofKind(PHYSICIAN)[0],
  };
}

type Judged = { readonly needsReview?: boolean | null };

/** Undefined: where no section was judged nobody can say. One without a verdict among others is one to talk about. */
export function swycPassOf({ swycScores }: { readonly swycScores?: Connection<Judged> | null }): boolean | undefined {
  const scores = nodesOf(swycScores);
  if (scores.every(({ needsReview }) => needsReview == null)) return undefined;
  return scores.every(({ needsReview }) => needsReview === false);
}

type Interviewed = { readonly followupStatus?: unknown; readonly followupRiskLevel?: number | null };

/** Whether an autism screening has a result of its interview, which then counts in place of the first one. */
export const hasFollowupResult = ({ followupStatus, followupRiskLevel }: Interviewed): boolean =>
  Number(followupStatus) === Enums.AssessmentStatus.COMPLETED && followupRiskLevel != null;

type ScoreEdge = { readonly node?: { readonly swycSection?: number | null } | null } | null | undefined;

/** The first score of each section, in the order of the questionnaire. */
export function getSortedScoresBySection<Score extends ScoreEdge>(
  scores: readonly Score[] | null = [],
): NonNullable<Score>[] {
  return Enums.SWYCSection.CHOICE_LIST.filter(({ value }) => value !== Enums.SWYCSection.NOT_APPLICABLE)
    .map(({ value }) => scores?.find(score => score?.node?.swycSection === value))
    .filter(score => score !== undefined && score !== null);
}

const aboutBehaviour =
  'The behavior section asks questions about your child’s emotional and behavioral development. This section is meant to determine if there are emotional or behavioral concerns regarding your child’s development. If concerns are identified, we encourage you to speak with your child’s doctor.';
const aboutFamily =
  'The final section on family includes questions about your family situation, which may impact your child’s overall development. This section is meant to determine if there are family factors which may have an impact on your child’s development. If concerns are identified, we encourage you to speak with your child’s doctor.';

const ABOUT_SECTION: Readonly<Record<number, string | undefined>> = {
  [DEVELOPMENTAL]:
    'The developmental section contains 10 questions about your child’s development. At certain ages, this also includes screening for autism. This section is meant to determine if there are any concerns for developmental delays or other problems. If concerns are identified, we encourage you to speak with your child’s doctor.',
  [BPSC]: aboutBehaviour,
  [PPSC]: aboutBehaviour,
  [POSI]:
    'The parent observation of social interactions developmental section contains 7 questions to asses risk for autism spectrum disorder. If concerns are identified in this section, we encourage you to speak with your child’s doctor for further assessment.',
  [FAMILY]: aboutFamily,
  [EMOTIONAL]: aboutFamily,
};

/** What a section of the report is about; empty for the sections that need no words. */
export function getSwycSectionInfo(section: number): string {
  return ABOUT_SECTION[section] ?? '';
}

/** Of a form */
export const inMonths = (age: number | string | null | undefined) => (age ? `${age} Months` : 'N/A');
