import { graphql } from '../generated';

export const SHOP_CREW_MEMBER_FIELDS = graphql(`
  fragment ShopCrewMemberFields on ShopCrewMember {
    id
    role
    invitedAt
    acceptedAt
    inviteEmail
    user {
      id
      uuid
      firstName
      lastName
      avatarUrl
      userName
      email
    }
  }
`);

export const SHOP_REPORT_ROW_FIELDS = graphql(`
  fragment ShopReportRowFields on ShopReport {
    id
    uuid
    rating
    body
    hatches
    recommendedFlies
    techniques
    outlook
    publishedAt
    createdOn
    waterbody {
      id
      uuid
      name
      waterType
    }
    author {
      id
      uuid
      firstName
      lastName
      avatarUrl
    }
  }
`);

export const SHOP_FOR_DASHBOARD = graphql(`
  fragment ShopForDashboard on Shop {
    id
    uuid
    slug
    name
    bio
    websiteUrl
    logoUrl
    createdOn
    location {
      displayName
      lat
      lng
    }
    pointOfInterest {
      id
      uuid
      geometry
      pointOfInterestType {
        id
        name
      }
    }
    waterbodies {
      id
      uuid
      name
      waterType
      state
      centerOfWater {
        type
        coordinates
      }
    }
    crew {
      ...ShopCrewMemberFields
    }
    reports(limit: 6) {
      ...ShopReportRowFields
    }
  }
`);

export const SHOP_REPORT_DETAIL_FIELDS = graphql(`
  fragment ShopReportDetailFields on ShopReport {
    id
    uuid
    rating
    body
    hatches
    recommendedFlies
    techniques
    outlook
    publishedAt
    createdOn
    updatedOn
    shop {
      id
      uuid
      name
    }
    author {
      id
      uuid
      firstName
      lastName
      avatarUrl
    }
    waterbody {
      id
      uuid
      name
      waterType
      state
    }
    conditions {
      flowCfs
      flowSource
      waterTempF
      waterTempSource
      weatherSummary
      weatherSource
    }
  }
`);

export const SHOP_REPORT_FOR_VIEWER_FIELDS = graphql(`
  fragment ShopReportForViewerFields on ShopReport {
    id
    uuid
    rating
    body
    hatches
    recommendedFlies
    techniques
    outlook
    publishedAt
    createdOn
    shop {
      id
      uuid
      name
      slug
      logoUrl
      location {
        lat
        lng
      }
      pointOfInterest {
        id
        uuid
        geometry
        pointOfInterestType {
          id
          name
        }
      }
    }
    author {
      id
      uuid
      firstName
      lastName
      avatarUrl
    }
    waterbody {
      id
      uuid
      name
      waterType
      state
    }
    conditions {
      crowding
      flowCfs
      flowSource
      waterTempF
      waterTempSource
      weatherSummary
      weatherSource
    }
  }
`);

export const SHOP_FOR_VIEWER_FIELDS = graphql(`
  fragment ShopForViewerFields on Shop {
    id
    uuid
    slug
    name
    bio
    websiteUrl
    logoUrl
    location {
      displayName
      lat
      lng
    }
    pointOfInterest {
      id
      uuid
      geometry
      pointOfInterestType {
        id
        name
      }
    }
    waterbodies {
      id
      uuid
      name
      waterType
      state
    }
    reports(limit: 20) {
      ...ShopReportForViewerFields
    }
  }
`);
