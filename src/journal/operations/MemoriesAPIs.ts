/*
 * Holds the GraphQL documents for reading and adding a child's memories, and the type of one
 * memory.
 */
import { graphql } from '@/services/graphql';

/**
 * Only the child is required; age, dates and choice may each be left out.
 */
export const getChildMemoriesQuery = graphql`
  query MemoriesAPIsGetChildMemoriesQuery(
    $childId: ID!
    $ageMin: Int
    $ageMax: Int
    $fromDate: Date
    $toDate: Date
    $choice: Int
  ) {
    getChildMemories(
      childId: $childId
      ageMin: $ageMin
      ageMax: $ageMax
      fromDate: $fromDate
      toDate: $toDate
      choice: $choice
    )
  }
`;

/** A video of the child that the service keeps. */
export type Memory = { id: string; url: string; video_thumbnail?: string | null; memory_age?: number | null };

/**
 * Returns neither id nor url of the new memory.
 */
export const uploadCreatedMemory = graphql`
  mutation MemoriesAPIsUploadCreatedMemoryMutation($input: CreateMemoryInput!) {
    createMemory(input: $input) {
      fileUploadData
    }
  }
`;
