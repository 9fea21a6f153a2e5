import { graphql } from '../generated';

export const PARTNER_BRAND_DETAILS = graphql(`
  fragment PartnerBrandDetails on PartnerBrand {
    id
    uuid
    slug
    name
    subtitle
    description
    benefit
    imageUrl
    mechanic
    sortOrder
  }
`);

export const PARTNER_BRANDS = graphql(`
  query PartnerBrands {
    partnerBrands {
      ...PartnerBrandDetails
    }
  }
`);

export const PARTNER_BRAND = graphql(`
  query PartnerBrand($slug: String!) {
    partnerBrand(slug: $slug) {
      ...PartnerBrandDetails
    }
  }
`);

export const REDEEM_PARTNER_BENEFIT = graphql(`
  mutation RedeemPartnerBenefit($brandUuid: ID!) {
    redeemPartnerBenefit(brandUuid: $brandUuid) {
      brandUuid
      mechanic
      code
      url
      websiteUrl
      poolExhausted
      alreadyClaimed
    }
  }
`);
