/*
 * Holds the query for `me` and the mutation that registers a device from its `$input`.
 */
import { graphql } from '@/services/graphql';

export const currentUserQuery = graphql`
  query AuthenticatedNavigationQuery {
    me
  }
`;

export const addDeviceMutation = graphql`
  mutation AuthenticatedNavigationFcmIdMutation($input: AddUserDevicesInput!) {
    addUserDevice(input: $input) {
      success
    }
  }
`;
