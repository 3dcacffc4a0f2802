/*
 * Declares the GraphQL operations behind the dashboard and the library of tips and activities:
 * reads for children, to-do items, tips and activities, and the mutations that change them.
 * Nothing is sent from here, as a caller hands an operation to a fetcher along with its variables.
 * `getTips` takes `APIsDashboardAllTipsQuery` from a generated module whose path holds the
 * operation's name, so renaming that operation also moves that import. Most reads are made for one
 * child and demand its id.
 */
import { graphql } from '@/services/graphql';

/**
 * Takes no variables and selects a bare number, so the reply has no object with an id around it.
 */
export const unreadQuery = graphql`
  query APIsDashboardUnreadCountQuery {
    notificationsCount
  }
`;

/**
 * Takes no child id and returns the whole list. Under `villagers`, the `id` of a node and the `id`
 * of its `user` are two different ids; a caller must pick the one its next request asks for.
 */
export const childrenQuery = graphql`
  query APIsDashboardChildrenQuery {
    children {
      id
      firstName
      lastName
      dob
      gender
      relation
      address
      weight
      isBirthPremature
      hasFile
      birthPrematureWeek
      activeAssessment
      isLowBirthWeight
      listChildThumbnailSmallUrl
      uploadChildPicUrl
      listChildPicUrl
      listChildThumbnailLargeUrl
      listChildThumbnailMedUrl
      multimediaUrls
      isParentsAsd
      parentAsdRelation
      isSiblingAsd
      createdAt
      races
      zipcode
      firstAssessmentDate
      endDateFirstAssessment
      updatedAt
      isArchived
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
    }
  }
`;

/**
 * The field has no selection of its own, which GraphQL allows only for a leaf value. The query
 * therefore says nothing about the shape of a group, and the reader has to know it.
 */
export const getAgeGroupsForTipsQuery = graphql`
  query APIsDashboardGetAgeGroupsForTipsQuery($childId: ID!) {
    tipsAgeGroups(childId: $childId)
  }
`;

export const getAgeGroupsForActivitiesQuery = graphql`
  query APIsDashboardGetAgeGroupsForActivitiesQuery($childId: ID!) {
    devActivitiesAgeGroups(childId: $childId)
  }
`;

/**
 * The reply carries the flag on the villager as `isChildArchived`, while `childrenQuery` reads
 * `isArchived` on the child. Code that updates a loaded child from this reply has to translate
 * between the two.
 */
export const archiveChildMutation = graphql`
  mutation APIsDashboardArchiveChildMutation($input: ArchiveChildInput!) {
    archiveChild(input: $input) {
      villager {
        isChildArchived
        id
      }
    }
  }
`;

export const todoItemsQuery = graphql`
  query APIsDashboardTodoItemsQuery($childId: ID!) {
    items(childId: $childId) {
      id
      title
      body
      kind
      conditionKind
    }
  }
`;

/**
 * `$childId` is used twice: to choose the activities and, in `isFav`, to ask for the bookmark of
 * that same child. `childrenDone` and `childrenDismissed` are connections, so their children sit
 * under `edges` and `node`.
 */
export const activitiesQuery = graphql`
  query APIsDashboardDevelopmentalActivitiesQuery($childId: ID!) {
    developmentalActivities(childId: $childId) {
      ageMin
      ageMax
      id
      title
      body
      category
      isFav(childId: $childId)
      activity
      frequency
      duration
      materials
      description
      proe
      childrenDone {
        edges {
          node {
            firstName
            lastName
            placeId
            villagers {
              edges {
                node {
                  id
                  kind
                  user {
                    id
                    firstName
                    lastName
                  }
                }
              }
            }
            id
          }
        }
      }
      childrenDismissed {
        edges {
          node {
            id
            firstName
            lastName
            hasFile
            institution {
              id
              name
              mobileNumber
            }
          }
        }
      }
    }
  }
`;

export const parentingTipsQuery = graphql`
  query APIsDashboardParentingTipsQuery($childId: ID!) {
    parentingTip(childId: $childId) {
      id
      title
      category
      body
      ageMin
      ageMax
      isFav(childId: $childId)
    }
  }
`;

/**
 * Besides the activity, this returns `fileUploadData` and `memoryUploadData` as leaf values
 * without a selection, which `activityDismissMutation` does not ask for.
 */
export const activityDoneMutation = graphql`
  mutation APIsDashboardActivityDoneMutation($input: ActivityDoneInput!) {
    developmentalActivityDone(input: $input) {
      activity {
        id
        category
        body
        ageMin
        ageMax
      }
      fileUploadData
      memoryUploadData
    }
  }
`;

export const activityDismissMutation = graphql`
  mutation APIsDashboardActivityDismissMutation($input: ActivityDismissInput!) {
    developmentalActivityDismiss(input: $input) {
      activity {
        id
        category
        body
        ageMin
        ageMax
      }
    }
  }
`;

export const todoItemDismissMutation = graphql`
  mutation APIsDashboardtodoItemDismissMutation($input: TodoItemDismissInput!) {
    itemDismiss(input: $input) {
      item {
        id
        title
        body
        kind
        conditionKind
      }
    }
  }
`;

/**
 * Only the child and the two ages are required. A filter left out of the variables is not passed
 * on as an argument, and the three list filters accept several numbers at once.
 */
export const allActivitiesQuery = graphql`
  query APIsDashboardAllActivitiesQuery(
    $childId: ID!
    $ageMin: Int!
    $ageMax: Int!
    $category: Int
    $favOnly: Boolean
    $frequencyFilter: [Int]
    $durationFilter: [Int]
    $proeFilter: [Int]
  ) {
    showAllActivities(
      childId: $childId
      ageMin: $ageMin
      ageMax: $ageMax
      category: $category
      favOnly: $favOnly
      frequencyFilter: $frequencyFilter
      durationFilter: $durationFilter
      proeFilter: $proeFilter
    )
  }
`;

/**
 * `ageMin` and `ageMax` refuse null, which is why `getTips` turns a missing bound into 0. The
 * result is a leaf value, so `getTips` casts it to its own `Tip` type.
 */
export const allTipsQuery = graphql`
  query APIsDashboardAllTipsQuery(
    $childId: ID!
    $ageMin: Int!
    $ageMax: Int!
    $category: Int
    $favOnly: Boolean
    $all: Boolean
  ) {
    showAllTips(childId: $childId, ageMin: $ageMin, ageMax: $ageMax, category: $category, favOnly: $favOnly, all: $all)
  }
`;

/**
 * Returns the child's tips and activities together, whichever of them was changed. The tips come
 * with a `title`, the activities without one.
 */
export const updateFavouritesMutation = graphql`
  mutation APIsDashboardUpdateFavouritesMutation($input: UpdateFavouriteInput!) {
    updateFavourite(input: $input) {
      favourite {
        id
        updatedAt
        createdAt
        child {
          id
          firstName
          lastName
        }
        tips {
          edges {
            node {
              id
              title
              category
              body
              ageMin
              ageMax
            }
          }
        }
        activities {
          edges {
            node {
              id
              category
              body
              ageMin
              ageMax
            }
          }
        }
      }
    }
  }
`;

/**
 * Answers with `success` alone, so a caller gets no fresh activity to put in its list.
 */
export const uncheckActivityMutation = graphql`
  mutation APIsDashboardUncheckActivityMutation($input: UncheckActivityInput!) {
    uncheckDevActivity(input: $input) {
      success
    }
  }
`;

/**
 * The variable is called `id` although it fills the argument `childId`; a caller must pass `{ id
 * }`, unlike with the other queries for a child.
 */
export const ageBracketQuery = graphql`
  query APIsDashboardNewAgeBracketQuery($id: ID!) {
    getBehaviourAgeGroups(childId: $id)
  }
`;

export const addActivitiesMultimedia = graphql`
  mutation APIsDashboardAddActivitiesMultimediaMutation($input: ReactAddActivitiesMultimediaInput!) {
    addActivitiesMultimedia(input: $input) {
      activity {
        id
      }
      fileUploadData
      memoryUploadData
    }
  }
`;

export const deleteActivitiesMultimedia = graphql`
  mutation APIsDashboardDeleteActivitiesMultimediaMutation($input: ReactDeleteActivitiesMultimediaInput!) {
    deleteActivitiesMultimedia(input: $input) {
      success
    }
  }
`;

/**
 * A mutation in spite of its name: it is sent as a write, and the reply holds the user's popup
 * count and date.
 */
export const showSecurityMessage = graphql`
  mutation APIsDashboardShowSecurityMessageMutation($input: ShowSecurityMessageMutationInput!) {
    showSecurityMessage(input: $input) {
      user {
        securityPopupShownCount
        securityPopupToShowDate
        id
      }
    }
  }
`;
