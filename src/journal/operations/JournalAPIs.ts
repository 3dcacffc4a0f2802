/*
 * Holds the GraphQL documents for listing, reading, writing and deleting journal entries, their
 * media and the behaviours that go with them. Nothing is sent from here: callers pass a document
 * on together with its variables, and get back just the fields selected in it. Two kinds of post
 * share the listing, and aliases keep their dates and children apart. Some results are selected
 * without any fields, so their shape can't be read from the document and is up to the code that
 * receives them.
 */
import { graphql } from '@/services/graphql';

/**
 * Answers with success alone. Whoever needs the entry as it is after the upload has to read it
 * again.
 */
export const multipleFileUploadSuccessMutation = graphql`
  mutation APIsMultipleFileUploadSuccessMutation($input: UploadSuccessInput!) {
    multipleFileUploadSuccess(input: $input) {
      success
    }
  }
`;

/**
 * One page of a mixed list, in which __typename tells the two kinds of post apart. The aliases are
 * part of the contract with the readers: the date of a JournalType arrives as date, that of a
 * BehaviourDetailType as date_behaviour, and the card picks one or the other by the kind of post.
 * Renaming an alias here leaves such a reader with undefined. Page number and day view must be
 * given, while the dates and the timezone may be left out.
 */
export const journalQuery = graphql`
  query APIsjournalBehaviourUnionListingQuery(
    $id: ID!
    $startDate: Date
    $endDate: Date
    $pageNum: Int!
    $isDayView: Boolean!
    $timezone: String
  ) {
    journalBehaviourUnionListing2(
      childId: $id
      startDate: $startDate
      endDate: $endDate
      pageNum: $pageNum
      isDayView: $isDayView
      timezone: $timezone
    ) {
      __typename
      ... on JournalType {
        id
        date
        description
        emotions
        hasFile
        fileKind
        listJournalFileUrl
        type
        behaviours {
          edges {
            node {
              id
              area
              text
              hasActivity
            }
          }
        }
        allBehaviours {
          edges {
            node {
              id
              area
              text
              hasActivity
            }
          }
        }
        villager {
          id
          relation
          user {
            firstName
            lastName
            id
          }
        }
        journal_child: child {
          id
        }
        thumbnailsUrls
        uploadJournalFileUrls {
          id
          fileExt
          fileUrl
          kind
          videoThumbnail
        }
      }
      ... on BehaviourDetailType {
        date_behaviour: date
        id
        villager {
          id
          relation
          user {
            firstName
            lastName
            id
          }
        }
        behaviour_child: child {
          id
        }
        behaviour {
          id
          area
          text
        }
        hasFile
        fileExt
        fileKind
        behaviourThumbnailsUrls
        uploadBehaviourFileUrls {
          id
          fileExt
          fileUrl
          kind
        }
      }
    }
  }
`;

/**
 * Returns just the id of the deleted entry, enough to take it out of a list that is already
 * loaded.
 */
export const mutationDeleteJournal = graphql`
  mutation APIsdeleteJournalMutation($input: DeleteJournalInput!) {
    deleteJournal(input: $input) {
      journal {
        id
      }
    }
  }
`;

/**
 * Adds media to a journal entry without returning its text or its files: besides the id there is
 * only fileUploadData, which is selected whole, as in the two mutations that create and update an
 * entry.
 */
export const mutationUpdateJournalMedia = graphql`
  mutation APIsReactAddJournalMultimediaMutation($input: ReactAddJournalMultimediaInput!) {
    reactAddJournalMultimedia(input: $input) {
      fileUploadData
      journal {
        id
      }
    }
  }
`;

/**
 * The answer names neither the files nor their entry, so the caller has to remember which entry it
 * was working on.
 */
export const mutationMediaDelete = graphql`
  mutation APIsReactDeleteMultimediaMutation($input: ReactDeleteMultimediaInput!) {
    reactDeleteMultimedia(input: $input) {
      success
    }
  }
`;

/**
 * The new id is at journal.id, beside fileUploadData and not inside it. Unlike the update below,
 * this asks for no emotions and no behaviours.
 */
export const createJournalEntry = graphql`
  mutation APIsCreateJournalEntryMutation($input: CreateJournalInput!) {
    createJournal(input: $input) {
      journal {
        id
        uploadJournalFileUrl
        listJournalFileUrl
        date
        description
        isSensitive
        isReviewWithPhysician
        child {
          id
          firstName
          lastName
        }
        villager {
          id
          user {
            firstName
            lastName
            id
          }
        }
        institution {
          name
          mobileNumber
          id
        }
      }
      fileUploadData
    }
  }
`;

/**
 * Behaviours come back in two connections with different fields: only the nodes of behaviours
 * carry hasActivity and uploadMediaUrl, those of allBehaviours don't. Code that handles both can't
 * count on these two.
 */
export const updateJournalEntry = graphql`
  mutation APIsUpdateJournalEntryMutation($input: UpdateJournalInput!) {
    updateJournal(input: $input) {
      journal {
        id
        uploadJournalFileUrl
        listJournalFileUrl
        emotions
        date
        description
        isSensitive
        isReviewWithPhysician
        behaviours {
          edges {
            node {
              id
              text
              area
              hasActivity
              uploadMediaUrl
              state
              fileKind
              fileExt
              fileUrl
            }
          }
        }
        allBehaviours {
          edges {
            node {
              id
              text
              area
              state
              fileKind
              fileExt
              fileUrl
            }
          }
        }
        child {
          id
          firstName
          lastName
        }
        villager {
          id
          user {
            firstName
            lastName
            id
          }
        }
        institution {
          name
          mobileNumber
          id
        }
      }
      fileUploadData
    }
  }
`;

/**
 * A plain list, without the edges and node around each behaviour that the journal's own
 * connections have, so code that unwraps one doesn't fit the other.
 */
export const getBehavioursForJournal = graphql`
  query APIsGetBehavioursForJournalQuery($childId: ID!) {
    behavioursV2(childId: $childId) {
      id
      text
      fileKind
      fileExt
      fileUrl
      listMediaUrl
      uploadMediaUrl
      area
      hasActivity
    }
  }
`;

/**
 * The whole detail is one value without selected fields. A field that is missing or renamed in it
 * shows up only where the answer is read, not in this document. Both ids are required.
 */
export const getJournalDetails = graphql`
  query APIsGetJournalDetailsQuery($journalId: ID!, $childId: ID!) {
    journalDetailQuery(journalId: $journalId, childId: $childId)
  }
`;

/**
 * Both ends of the week are required here, whereas the paged listing above may go without dates.
 */
export const getWeekBehaviourListing = graphql`
  query APIsGetWeekBehaviourListingQuery($id: ID!, $startDate: Date!, $endDate: Date!) {
    behaviourWeekListing(childId: $id, startDate: $startDate, endDate: $endDate)
  }
`;

/**
 * Month and year go as two whole numbers, not as a Date like the bounds of the week.
 */
export const getMonthBehaviourListing = graphql`
  query APIsGetMonthBehaviourListingQuery($childId: ID!, $month: Int!, $year: Int!) {
    behaviourMonthListing(childId: $childId, month: $month, year: $year)
  }
`;

/**
 * The nodes use the same aliases, behaviour_child and date_behaviour, as the milestones in the
 * paged listing, so that a reader of those fields can serve both. Change them in both places or in
 * neither.
 */
export const getBehaviourResponses = graphql`
  query APIsGetBehaviourResponsesQuery($id: ID!) {
    behaviourResponse(childId: $id) {
      behaviourdetailSet {
        edges {
          node {
            id
            hasFile
            fileKind
            fileExt
            uploadBehaviourFileUrls {
              id
              fileExt
              fileUrl
              kind
            }
            behaviourThumbnailsUrls
            behaviour_child: child {
              id
            }
            date_behaviour: date
            villager {
              id
              relation
              user {
                firstName
                lastName
                id
              }
            }
            behaviour {
              id
              text
              area
            }
          }
        }
      }
      id
    }
  }
`;
