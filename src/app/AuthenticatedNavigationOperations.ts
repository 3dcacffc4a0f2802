/*
 * Gives Relay the query for the signed-in user and the mutation that adds a device.
 */
import { graphql } from 'relay-runtime';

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
