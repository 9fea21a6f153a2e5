import { anonymous } from '../anonymous';
import { graphql } from '../generated';

/** One reading of a gauge. */
export const FLOW_FRAGMENT = graphql(`
  fragment flow on Flow {
    amount
    unit
    lastUpdated
    qualifiers
  }
`);

/** The latest readings of a gauge with its place. */
export const READINGS_FRAGMENT = graphql(`
  fragment Readings on FlowData {
    id
    siteId
    noaaId
    geometry
    name
    flow {
      ...flow
    }
    temperature {
      ...flow
    }
  }
`);

export const FLOW_SITE_FRAGMENT = graphql(`
  fragment FlowSiteFields on FlowSite {
    agencyCode
    createdOn
    geometry
    id
    isEnabled
    name
    network
    siteId
    siteTypeCd
    noaaId
    stateCd
    updatedOn
    webcamUrl
  }
`);

export const FLOW_SITE_BY_ID = graphql(`
  query FlowSite($flowSiteId: ID!) {
    flowSite(id: $flowSiteId) {
      ...FlowSiteFields
    }
  }
`);

/** By the number that the agency gives the gauge. */
export const FLOW_SITE_BY_SITE_ID = graphql(`
  query FlowSiteBySiteId($siteId: String!) {
    flowSiteBySiteId(siteId: $siteId) {
      ...FlowSiteFields
    }
  }
`);

export const FLOW_SITE_BY_UUID = graphql(`
  query FlowSiteByUuid($uuid: String!) {
    flowSiteByUuid(uuid: $uuid) {
      ...FlowSiteFields
    }
  }
`);

/** The latest readings, or with `date` those at that instant. */
export const FETCH_FLOW_DATA = graphql(`
  query FetchFlowData($id: ID!, $date: String) {
    flowData(id: $id, date: $date) {
      type
      flow {
        ...flow
      }
      temperature {
        ...flow
      }
      gageHeight {
        ...flow
      }
    }
  }
`);

export const FETCH_WATER_FLOW_SITES = graphql(`
  query fetchWaterFlowSites($bodyOfWaterId: ID!) {
    bodyOfWaterFlowSites(bodyOfWaterId: $bodyOfWaterId) {
      ...Readings
    }
  }
`);

export const WATER_BODY_FLOW_SITES = graphql(`
  query WaterBodyFlowSites($bodyOfWaterId: ID!) {
    waterBodyFlowSites(bodyOfWaterId: $bodyOfWaterId) {
      id
      flowData {
        id
        siteId
        noaaId
        geometry
        name
        flow {
          ...flow
        }
        temperature {
          ...flow
        }
        gageHeight {
          ...flow
        }
      }
    }
  }
`);

export const FLOW_STATION_COUNT_FOR_WATER_BODY = graphql(`
  query FlowStationCountForWaterBody($bodyOfWaterId: ID!, $hasData: Boolean) {
    flowStationCountForWaterBody(bodyOfWaterId: $bodyOfWaterId, hasData: $hasData)
  }
`);

export const FETCH_HYDROLOGY_FLOW_SITES = anonymous(
  graphql(`
    query FetchHydrologyFlowSites($geometry: GraphQLJSON!) {
      nearbyFlowSites(geometry: $geometry) {
        ...Readings
      }
    }
  `),
);

export const ALL_FLOW_SITES = anonymous(
  graphql(`
    query AllFlowSites {
      flowSites {
        id
        geometry
        name
      }
    }
  `),
);
