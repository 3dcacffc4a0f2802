/*
 * Starts an assessment without answers, adds it to the state and returns that same object, so
 * later changes to it show up in the state too.
 */
import { AssessmentStatus, type Assessment } from '../../records/screenings';
import { newId, type State } from '../../records/state';

export function newAssessment(
  state: State,
  given: Pick<Assessment, 'childId' | 'userId' | 'kind' | 'months' | 'createdAt'>,
): Assessment {
  const assessment: Assessment = {
    id: newId(state, 'AssessmentType'),
    status: AssessmentStatus.inProgress,
    answers: [],
    updatedAt: given.createdAt,
    ...given,
  };
  state.assessments.push(assessment);
  return assessment;
}
