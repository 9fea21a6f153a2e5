import { graphql } from '../generated';

export const MY_SHOPS_QUERY = graphql(`
  query MyShops {
    myShops {
      id
      uuid
      name
      slug
      logoUrl
    }
  }
`);

export const SHOP_QUERY = graphql(`
  query Shop($id: ID!) {
    shop(id: $id) {
      ...ShopForDashboard
    }
  }
`);

export const SHOP_REPORTS_LIST_QUERY = graphql(`
  query ShopReportsList($shopId: ID!, $limit: Int!, $offset: Int!) {
    shop(id: $shopId) {
      id
      uuid
      reports(limit: $limit, offset: $offset) {
        ...ShopReportRowFields
      }
    }
  }
`);

export const SHOP_FOR_VIEWER_QUERY = graphql(`
  query ShopForViewer($id: ID, $slug: String) {
    shop(id: $id, slug: $slug) {
      ...ShopForViewerFields
    }
  }
`);

export const SHOP_FOR_POI_QUERY = graphql(`
  query ShopForPoi($poiId: ID!) {
    point(id: $poiId) {
      id
      shop {
        ...ShopForViewerFields
      }
    }
  }
`);

export const SHOP_REPORTS_FOR_BODY_OF_WATER_QUERY = graphql(`
  query ShopReportsForBodyOfWater($bodyOfWaterId: ID!, $limit: Int) {
    shopReportsForBodyOfWater(bodyOfWaterId: $bodyOfWaterId, limit: $limit) {
      ...ShopReportForViewerFields
    }
  }
`);

export const UPDATE_SHOP_MUTATION = graphql(`
  mutation UpdateShop($input: UpdateShopInput!) {
    updateShop(input: $input) {
      ...ShopForDashboard
    }
  }
`);

export const SET_SHOP_WATERBODIES_MUTATION = graphql(`
  mutation SetShopWaterbodies($shopId: ID!, $waterbodyIds: [ID!]!) {
    setShopWaterbodies(shopId: $shopId, waterbodyIds: $waterbodyIds) {
      ...ShopForDashboard
    }
  }
`);

export const INVITE_SHOP_CREW_MEMBER_MUTATION = graphql(`
  mutation InviteShopCrewMember($input: InviteShopCrewMemberInput!) {
    inviteShopCrewMember(input: $input) {
      ...ShopCrewMemberFields
    }
  }
`);

export const REMOVE_SHOP_CREW_MEMBER_MUTATION = graphql(`
  mutation RemoveShopCrewMember($shopId: ID!, $userId: ID!) {
    removeShopCrewMember(shopId: $shopId, userId: $userId) {
      ...ShopForDashboard
    }
  }
`);

export const ACCEPT_SHOP_CREW_INVITATION_MUTATION = graphql(`
  mutation AcceptShopCrewInvitation($shopId: ID!) {
    acceptShopCrewInvitation(shopId: $shopId) {
      ...ShopCrewMemberFields
    }
  }
`);

export const RESEND_SHOP_CREW_INVITE_MUTATION = graphql(`
  mutation ResendShopCrewInvite($crewMemberId: ID!) {
    resendShopCrewInvite(crewMemberId: $crewMemberId) {
      ...ShopCrewMemberFields
    }
  }
`);

export const CREATE_SHOP_REPORT_MUTATION = graphql(`
  mutation CreateShopReport($input: CreateShopReportInput!) {
    createShopReport(input: $input) {
      ...ShopReportDetailFields
    }
  }
`);

export const UPDATE_SHOP_REPORT_MUTATION = graphql(`
  mutation UpdateShopReport($input: UpdateShopReportInput!) {
    updateShopReport(input: $input) {
      ...ShopReportDetailFields
    }
  }
`);

export const DELETE_SHOP_REPORT_MUTATION = graphql(`
  mutation DeleteShopReport($id: ID!) {
    deleteShopReport(id: $id) {
      id
      deleted
    }
  }
`);
