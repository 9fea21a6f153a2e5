import { anonymous } from '../anonymous';
import { graphql } from '../generated';

/** The log-in form posts its text by itself, before there is a session. */
export const LOGIN = anonymous(
  graphql(`
    mutation Login($email: String!, $password: String!, $survey: String) {
      login(email: $email, password: $password, survey: $survey)
    }
  `),
);

export const CREATE_USER = anonymous(
  graphql(`
    mutation CreateUser(
      $email: String!
      $password: String!
      $firstName: String!
      $lastName: String!
      $survey: String
      $accountOrigin: String
    ) {
      createNewUser(
        email: $email
        password: $password
        firstName: $firstName
        lastName: $lastName
        survey: $survey
        accountOrigin: $accountOrigin
      )
    }
  `),
);

export const UPDATE_USER = anonymous(
  graphql(`
    mutation UpdateUser($userName: String, $firstName: String, $lastName: String, $email: String) {
      updateUser(userName: $userName, firstName: $firstName, lastName: $lastName, email: $email)
    }
  `),
);

export const UPDATE_USER_PROFILE = anonymous(
  graphql(`
    mutation UpdateUserProfile(
      $id: Int!
      $updatedBy: Int
      $firstName: String
      $lastName: String
      $bio: String
      $homeRegion: String
      $paddleTypes: [String]
      $avatarUrl: String
      $contactInfo: String
    ) {
      updateUserProfile(
        id: $id
        updatedBy: $updatedBy
        firstName: $firstName
        lastName: $lastName
        bio: $bio
        homeRegion: $homeRegion
        paddleTypes: $paddleTypes
        avatarUrl: $avatarUrl
        contactInfo: $contactInfo
      ) {
        id
        firstName
        lastName
        bio
        homeRegion
        paddleTypes
        avatarUrl
        contactInfo
      }
    }
  `),
);

export const RESET_PASSWORD_EMAIL = anonymous(
  graphql(`
    mutation ResetPasswordEmail($email: String!) {
      resetPasswordEmail(email: $email)
    }
  `),
);

export const FETCH_AFFILIATE = anonymous(
  graphql(`
    query Affiliate($affiliateId: Int) {
      affiliate(id: $affiliateId) {
        id
        slug
        name
        description
        url
        logoLink
        affiliateType
      }
    }
  `),
);

export const FETCH_APP_USER = graphql(`
  query AppUser($id: ID, $origin: String) {
    appUser(id: $id, origin: $origin) {
      id
      affiliateId
      uuid
      token
      userName
      email
      firstName
      lastName
      favoritebodiesofwater
      zip
      postalGeometry {
        coordinates
      }
      npsSurveyDate
      intercomHash
    }
  }
`);

export const SAVE_NPS_SCORE = graphql(`
  mutation SaveNPSScore($npsScore: Int, $npsReason: String, $experienceScore: Int) {
    saveNpsScore(npsScore: $npsScore, npsReason: $npsReason, experienceScore: $experienceScore)
  }
`);

export const SAVE_KOCHAVA_FIELDS = graphql(`
  mutation SaveKochavaFields($kochavaFields: String) {
    updateKochavaFields(kochavaFields: $kochavaFields) {
      id
      email
    }
  }
`);

export const VALIDATE_COGNITO_AUTH = graphql(`
  mutation CognitoAuth($idToken: String!, $accessToken: String!) {
    cognitoAuth(idToken: $idToken, accessToken: $accessToken)
  }
`);

export const COGNITO_AUTH_V2 = graphql(`
  mutation CognitoAuthV2($accessToken: String!, $idToken: String!) {
    cognitoAuthV2(accessToken: $accessToken, idToken: $idToken) {
      token
      isNewUser
    }
  }
`);

export const DELETE_ACCOUNT = graphql(`
  mutation DeleteAppUser($id: ID!, $bundleId: String, $reason: String) {
    deleteAppUser(id: $id, bundleId: $bundleId, reason: $reason)
  }
`);
