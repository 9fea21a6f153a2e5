import { graphql } from '../generated';

export const GET_USER_PROFILE = graphql(`
  query UserProfile($id: Int!) {
    userProfile(id: $id) {
      id
      appUserId
      firstName
      lastName
      bio
      homeRegion
      paddleTypes
      avatarUrl
      showBio
      showHomeRegion
      showPaddleTypes
      showWaters
      showActivity
      contactInfo
    }
  }
`);

export const GET_PUBLIC_PROFILE = graphql(`
  query PublicProfile($uuid: String!) {
    publicProfile(uuid: $uuid) {
      uuid
      userName
      firstName
      lastName
      avatarUrl
      bio
      homeRegion
      paddleTypes
      watersCount
      routesCount
      commentsCount
      photosCount
      recentActivity {
        type
        activityId: id
        title
        subtitle
        date
      }
      isFollowing
      isMutual
      contactInfo
      followingCount
    }
  }
`);

export const UPDATE_PROFILE_VISIBILITY = graphql(`
  mutation UpdateProfileVisibility(
    $showBio: Boolean
    $showHomeRegion: Boolean
    $showPaddleTypes: Boolean
    $showWaters: Boolean
    $showActivity: Boolean
  ) {
    updateProfileVisibility(
      showBio: $showBio
      showHomeRegion: $showHomeRegion
      showPaddleTypes: $showPaddleTypes
      showWaters: $showWaters
      showActivity: $showActivity
    ) {
      showBio
      showHomeRegion
      showPaddleTypes
      showWaters
      showActivity
    }
  }
`);

export const CREATE_USER_PROFILE = graphql(`
  mutation CreateUserProfile($appUserId: Int!) {
    createUserProfile(appUserId: $appUserId) {
      id
      appUserId
    }
  }
`);

export const UPDATE_CONTACT_INFO = graphql(`
  mutation UpdateContactInfo($contactInfo: String) {
    updateContactInfo(contactInfo: $contactInfo) {
      id
      contactInfo
    }
  }
`);
