import { graphql } from '../generated';

export const ADS_BY_PLACEMENT = graphql(`
  query AdsByPlacement($placement: String!) {
    adsByPlacement(placement: $placement) {
      id
      adId
      imageUrl
      linkUrl
      amplitudeKey
      campaignId
      priority
    }
  }
`);
