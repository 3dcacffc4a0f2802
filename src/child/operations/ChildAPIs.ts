/*
 * Declares the two mutations that save a child; saveChild sends them through the generated modules
 * named after each operation.
 */
import { graphql } from '@/services/graphql';

export const addChildMutation = graphql`
  mutation APIsChildAddChildMutation($input: CreateChildInput!) {
    createChild(input: $input) {
      child {
        id
        uploadChildPicUrl
        listChildPicUrl
        firstName
        lastName
        dob
        gender
        relation
      }
      fileUploadData
    }
  }
`;

/**
 * Asks for the same members as the add mutation, so that saveChild can read either answer the same
 * way.
 */
export const editChildMutation = graphql`
  mutation APIsChildEditChildMutation($input: UpdateChildInput!) {
    updateChild(input: $input) {
      child {
        id
        uploadChildPicUrl
        listChildPicUrl
        firstName
        lastName
        dob
        gender
        relation
      }
      fileUploadData
    }
  }
`;
