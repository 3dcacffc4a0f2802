/*
 * Holds the GraphQL operations for screenings, interviews, reports and the requests that follow
 * from them. Callers such as useMchat import the artifacts generated under the operations' names,
 * not these constants, so renaming an operation moves its artifact and its types. The selections
 * shape those types: a field dropped here disappears for each reader. Lists given as `edges` and
 * `node` have to be unwrapped, and several operations take a plain `$id` whose meaning differs
 * from one to the next.
 */
import { graphql } from '@/services/graphql';

/**
 * Fetches the child with the villagers and all past assessments in one go, so it is much heavier
 * than the queries for a single screening. The connections are asked for without paging arguments.
 * Nodes of `followupAssessments` carry a `riskScore`, those of `followupAssessments2` don't;
 * beside the latter, only the `followupRiskScore` of the assessment itself is selected.
 */
export const childQuery = graphql`
  query APIsChildQuery($id: ID!) {
    child(id: $id) {
      id
      firstName
      lastName
      firstAssessmentDate
      endDateFirstAssessment
      dob
      createdAt
      gender
      relation
      address
      weight
      isBirthPremature
      hasFile
      isArchived
      birthPrematureWeek
      activeAssessment
      isLowBirthWeight
      zipcode
      listChildThumbnailSmallUrl
      uploadChildPicUrl
      listChildPicUrl
      listChildThumbnailLargeUrl
      listChildThumbnailMedUrl
      multimediaUrls
      isParentsAsd
      parentAsdRelation
      races
      isSiblingAsd
      villagers {
        edges {
          node {
            id
            kind
            isActive
            user {
              id
              firstName
              lastName
              email
            }
          }
        }
      }
      assessments {
        edges {
          node {
            id
            status
            updatedAt
            createdAt
            kind
            riskLevel
            riskScore
            needRescreening
            nextScreeningDate
            nextScreeningEndDate
            screeningAtStart
            screeningAtEnd
            hasFailed
            failedAreas
            isInAapGuidelines
            isDaycareRequested
            assessmentForm
            assessmentAgeGroup
            followupStatus
            followupRiskScore
            followupRiskLevel
            question {
              ageMax
              id
            }
            swycScores {
              edges {
                node {
                  score
                  maxScore
                  swycSection
                  needsReview
                  passValue
                  label
                  swycSubScore {
                    score
                    label
                    maxScore
                    swycSubSection
                    passValue
                    needsReview
                    id
                  }
                  id
                }
              }
            }
            villager {
              relation
              user {
                id
                firstName
                lastName
              }
              id
            }
            responses {
              edges {
                node {
                  score
                  question {
                    asqArea
                    id
                  }
                  id
                }
              }
            }
            followupAssessments {
              edges {
                node {
                  id
                  status
                  updatedAt
                  riskScore
                }
              }
            }
            followupAssessments2 {
              edges {
                node {
                  id
                  status
                  updatedAt
                }
              }
            }
          }
        }
      }
    }
  }
`;

/**
 * `$id` is the child's, not a screening's. The field has no selection below it, so it arrives as
 * one value whose inner shape GraphQL doesn't type. ScreeningAPIs.ts asks for the same field under
 * another operation name, as Relay needs these to be unique.
 */
export const screeningAvlQuery = graphql`
  query APIsScreeningAvlQuery($id: ID!) {
    showAssessmentButtons(childId: $id)
  }
`;

/**
 * Returns the id alone; whatever else a screen needs of the new screening has to be fetched with
 * it, for instance through APIsScreeningDetailsQuery.
 */
export const createScreeningMutation = graphql`
  mutation APIsCreateScreeningMutation($input: CreateAssessmentInput!) {
    createAssessment(input: $input) {
      assessment {
        id
      }
    }
  }
`;

/**
 * The first request of useMchat. `question` is where the screening stands, and only its id is
 * selected: the text comes from APIsQuestionQuery. Without a question, useMchat treats the
 * screening as having none to ask. The child's gender is needed here already, as it decides the
 * wording of each item.
 */
export const screeningDetailsQuery = graphql`
  query APIsScreeningDetailsQuery($id: ID!) {
    assessment(id: $id) {
      id
      child {
        id
        gender
        firstName
      }
      question {
        id
      }
      asqArea
      kind
      swycSection
      status
      riskScore
      riskLevel
      assessmentForm
      assessmentAgeGroup
    }
  }
`;

/**
 * Takes no variables, so the number doesn't depend on the screening or the child. useMchat divides
 * the position by it for the progress and can go on without it.
 */
export const questionCountQuery = graphql`
  query APIsQuestionCountQuery {
    questionCount
  }
`;

/**
 * Loads one item by its own id, both for the next question and on the way back. `position` does
 * two jobs in useMchat: it gives the progress, and 0 takes away the way back. `subText` may be
 * empty, in which case the screen leaves its line out.
 */
export const questionsQuery = graphql`
  query APIsQuestionQuery($id: ID!) {
    question(id: $id) {
      id
      text
      subText
      position
      videoUrl
    }
  }
`;

/**
 * Serves both directions in useMchat. After an answer only `nextQuestionId` is read, and its
 * absence means the last item was answered. After a step back `response` is read instead: its
 * question is the one to return to, and its `text` is the answer to mark.
 */
export const createResponseMutation = graphql`
  mutation APIsCreateResponseMutation($input: CreateResponseInput!) {
    createResponse(input: $input) {
      response {
        id
        text
        question {
          id
          text
          subText
          position
          videoUrl
        }
      }
      nextQuestionId
    }
  }
`;

/**
 * `$id` is the assessment's. Like the availability, the sections come as one value without a
 * selection.
 */
export const swycSectionQuery = graphql`
  query APIsAssessmentSectionQuery($id: ID!) {
    allSection(assessmentId: $id)
  }
`;

/**
 * `$swycSection` is nullable, so the query is valid without a section, while the assessment is
 * required. The options come with each question, so the answers can be drawn without another
 * request; `isMultipleAnswer` says whether several of them can go together.
 */
export const querySWYCQuestions = graphql`
  query APIsAssessmentQuery($id: ID!, $swycSection: Int) {
    questions(assessmentId: $id, swycSection: $swycSection) {
      id
      text
      isMultipleAnswer
      subText
      videoUrl
      options {
        edges {
          node {
            id
            value
            label
          }
        }
      }
    }
  }
`;

/**
 * Reads the saved answers of an assessment, for one section if `$sectionId` is given. Each node in
 * `swycOptions` is a record around the option and has an id of its own: to find the chosen one
 * among the options of APIsAssessmentQuery, compare `option.id`, not the id of the node.
 */
export const responseSectionQuery = graphql`
  query APIsAssessmentSwycResponseQuery($assessmentId: ID!, $sectionId: Int) {
    getAllResponse(assessmentId: $assessmentId, sectionId: $sectionId) {
      question {
        id
        isMultipleAnswer
        text
      }
      moreNotes {
        id
        text
      }
      swycOptions {
        edges {
          node {
            id
            option {
              id
              value
              label
            }
          }
        }
      }
      id
    }
  }
`;

/**
 * useMchat sends this with the id of the finished screening once the parent has agreed to begin.
 * The id that comes back is the interview's, and FollowupQuestion is opened with it; without it
 * useMchat reports the reply as unusable.
 */
export const createFollowupMutation = graphql`
  mutation APIsCreateFollowupMutation($input: CreateFollowupAssessment2Input!) {
    createFollowupAssessment2(input: $input) {
      followupAssessment2 {
        id
        status
      }
    }
  }
`;

/**
 * Has the same input, field and selection as APIsCreateFollowupMutation, but its own name and so
 * its own artifact: a change to one doesn't reach the other.
 */
export const mutationFollowup = graphql`
  mutation APIsFollowupAssessmentMutation($input: CreateFollowupAssessment2Input!) {
    createFollowupAssessment2(input: $input) {
      followupAssessment2 {
        id
        status
      }
    }
  }
`;

/**
 * `$id` is the interview's, not the screening's. One request brings three things: the screening it
 * belongs to, the child with the villagers, and the current level with its questions.
 * `followupLevel.question` is the question of the screening that the level goes into, while
 * `followupQuestions` are the ones asked about it, each with its `options`.
 */
export const assessmentFollowupBaseQuery = graphql`
  query APIsAssessmentFollowupBaseQuery($id: ID!) {
    followupAssessment2(id: $id) {
      id
      status
      assessment {
        id
        kind
        status
        updatedAt
        riskScore
        riskLevel
        reportStatus
        reportUrl
        nextScreeningDate
        isDaycareRequested
        isMchatDone
        followupRiskScore
        followupRiskLevel
        followupStatus
        child {
          id
          gender
          firstName
          lastName
          isBirthPremature
          birthPrematureWeek
          villagers {
            edges {
              node {
                id
                kind
                relation
                isActive
                user {
                  id
                  firstName
                  lastName
                  email
                }
              }
            }
          }
        }
      }
      followupLevel {
        id
        text
        minYesCount
        position
        followupQuestions {
          edges {
            node {
              id
              text
              options
            }
          }
        }
        question {
          id
          text
          subText
          position
        }
      }
    }
  }
`;

/**
 * `$id` is the interview's, and `$questionId` narrows the answers to one question. Each answer
 * brings its question and that one's level, so answers can be grouped by level without another
 * request.
 */
export const getAllfollowupResponsesQuery = graphql`
  query APIsGetAllfollowupResponsesQuery($id: ID!, $questionId: ID!) {
    followupResponses2(followupAssessment2Id: $id, questionId: $questionId) {
      id
      isYes
      createdAt
      followupQuestion {
        id
        text
        followupLevel {
          text
          id
        }
      }
    }
  }
`;

/**
 * Needs both ids, as the same question can be answered in many assessments. The outer `text`
 * belongs to the response, the inner one to the question.
 */
export const failedQuestionResponseQuery = graphql`
  query APIsFailedQuestionResponseQuery($questionId: ID!, $assessmentId: ID!) {
    mchatFailedQuestionsResponse(questionId: $questionId, assessmentId: $assessmentId) {
      id
      text
      question {
        id
        text
        subText
      }
    }
  }
`;

/**
 * Here `$id` is a level, and the interview goes in `$followupAssessment2Id`; in
 * APIsGetAllfollowupResponsesQuery `$id` is the interview. Both are of type ID, so GraphQL doesn't
 * notice when they are swapped.
 */
export const getAllPrevYesResponsesQuery = graphql`
  query APIsgetAllPrevYesResponsesQuery($id: ID!, $followupAssessment2Id: ID!) {
    getPreviousLevelYesQuestions(followupLevelId: $id, followupAssessment2Id: $followupAssessment2Id) {
      id
      text
      options
      followupLevel {
        question {
          id
          text
        }
        text
        followupQuestions {
          edges {
            node {
              text
              id
            }
          }
        }
        id
      }
    }
  }
`;

/**
 * Saving an answer brings the next level with its questions, so it can be shown without a second
 * request. The selection is smaller than in APIsAssessmentFollowupBaseQuery: `minYesCount`,
 * `position` and the questions' `options` are not part of it.
 */
export const createFollowupResponseMutation = graphql`
  mutation APIsCreateFollowupResponseMutation($input: CreateFollowupResponse2Input!) {
    createFollowupResponse2(input: $input) {
      nextFollowupLevel {
        id
        text
        question {
          id
          text
        }
        followupQuestions {
          edges {
            node {
              id
              text
            }
          }
        }
      }
    }
  }
`;

/**
 * `$id` is a level's. Only ids and texts come back, without the `options` that the interview's own
 * query selects.
 */
export const followupQuestionsQuery = graphql`
  query APIsFollowupQuestionsQuery($id: ID!) {
    followupQuestions2(followupLevelId: $id) {
      id
      text
    }
  }
`;

/**
 * useMchat fetches this after the last answer, and the `Result` type in followupOffer.ts is taken
 * from it. The offer needs `kind`, `riskScore`, `riskLevel` and the child's `firstName` and
 * `gender`, so these have to stay selected even if a report can do without them. The rest covers
 * several kinds of screening at once: areas, SWYC scores with their sub-scores, overall answers
 * and interviews.
 */
export const assessmentQuery = graphql`
  query APIsReportAssessmentQuery($id: ID!) {
    assessment(id: $id) {
      id
      kind
      status
      updatedAt
      createdAt
      riskScore
      riskLevel
      reportStatus
      reportUrl
      nextScreeningDate
      isDaycareRequested
      isMchatDone
      followupRiskScore
      followupRiskLevel
      followupStatus
      assessmentAgeGroup
      assessmentForm
      failedAreas
      child {
        id
        firstName
        lastName
        dob
        gender
        address
        county
        state
        weight
        birthPrematureWeek
        isBirthPremature
        kind
        villagers {
          edges {
            node {
              id
              kind
              relation
              isActive
              user {
                id
                firstName
                lastName
                email
              }
            }
          }
        }
      }
      followupAssessments {
        edges {
          node {
            id
            status
            riskScore
            updatedAt
          }
        }
      }
      followupAssessments2 {
        edges {
          node {
            id
            status
            updatedAt
          }
        }
      }
      question {
        ageMax
        id
      }
      responses {
        edges {
          node {
            score
            question {
              asqArea
              id
              swycSection
              swycSubSection
            }
            id
          }
        }
      }
      overallResponses {
        edges {
          node {
            overall {
              indicatorOf
              id
            }
            text
            option
            id
          }
        }
      }
      swycScores {
        edges {
          node {
            score
            maxScore
            swycSection
            needsReview
            passValue
            label
            swycSubScore {
              score
              label
              maxScore
              swycSubSection
              passValue
              needsReview
              id
            }
            id
          }
        }
      }
      villager {
        id
        kind
        relation
        user {
          id
          firstName
          lastName
          email
        }
      }
    }
  }
`;

/**
 * Needs the child; `$zipcode` is nullable and can be left out. Latitude and longitude come with
 * each centre, next to its contact details.
 */
export const earlyInterventionQuery = graphql`
  query APIsEISQuery($id: ID!, $zipcode: String) {
    eiscenters(childId: $id, zipcode: $zipcode) {
      id
      centerId
      address
      applicationLink
      county
      state
      eligibilityCriteria
      name
      emailAddress
      phoneNumber
      link
      latitude
      longitude
    }
  }
`;

/**
 * Only `success` comes back, no file and no address of one, so a caller learns just how the
 * request went.
 */
export const downloadHistoryMutation = graphql`
  mutation APIsRequestForClinicalHistoryMutation($input: RequestForClinicalHistoryInput!) {
    requestForClinicalHistory(input: $input) {
      success
    }
  }
`;

/**
 * Differs from APIsRequestDaycareMutation in the field it calls and in its input type, so the
 * inputs can't be exchanged. The selection below is the same in both.
 */
export const requestReactDaycareMutation = graphql`
  mutation APIsRequestReactDaycareMutation($input: ReactRequestingDaycareInput!) {
    reactRequestDaycare(input: $input) {
      requestedDaycare {
        id
        child {
          id
          firstName
          lastName
        }
        requestedBy {
          id
          firstName
          lastName
        }
      }
    }
  }
`;

/**
 * The created request comes back with the child and whoever asked for it, enough to confirm both
 * by name.
 */
export const requestDaycareMutation = graphql`
  mutation APIsRequestDaycareMutation($input: RequestingDaycareInput!) {
    requestDaycare(input: $input) {
      requestedDaycare {
        id
        child {
          id
          firstName
          lastName
        }
        requestedBy {
          id
          firstName
          lastName
        }
      }
    }
  }
`;
