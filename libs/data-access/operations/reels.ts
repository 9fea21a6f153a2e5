import { graphql } from '../generated';

export const RIVANET_REELS_SUBMISSION_FRAGMENT = graphql(`
  fragment rivanetReelSubmission on RivanetReelSubmission {
    createdOn
    email
    heading
    id
    lat
    long
    notes
    orderNumber
    reelColor
    reelStyle
    lineColor
    paymentReceived
    screenshotUri
    status
    targetRiver
    uuid
    zoom
  }
`);

export const CREATE_RIVANET_REELS_SUBMISSION = graphql(`
  mutation CreateRivanetReelSubmission($input: RivanetReelSubmissionInput!) {
    createRivanetReelSubmission(input: $input) {
      ...rivanetReelSubmission
    }
  }
`);

export const UPDATE_RIVANET_REELS_SUBMISSION = graphql(`
  mutation UpdateRivanetReelSubmission($uuid: ID!, $input: UpdateRivanetReelSubmissionInput!) {
    updateRivanetReelSubmission(uuid: $uuid, input: $input) {
      uuid
      screenshotUri
    }
  }
`);

export const RIVANET_REELS_SUBMISSION = graphql(`
  query RivanetReelSubmission($uuid: ID!) {
    rivanetReelSubmission(uuid: $uuid) {
      ...rivanetReelSubmission
    }
  }
`);

export const RIVANET_REELS_SUBMISSIONS = graphql(`
  query RivanetReelSubmissions {
    rivanetReelSubmissions {
      ...rivanetReelSubmission
    }
  }
`);

export const DELETE_RIVANET_REELS_SUBMISSION = graphql(`
  mutation DeleteRivanetReelSubmission($uuid: ID!) {
    deleteRivanetReelSubmission(uuid: $uuid) {
      ...rivanetReelSubmission
    }
  }
`);
