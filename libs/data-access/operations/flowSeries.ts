import { graphql } from '../generated';

export const FLOW_STATION = graphql(`
  query FlowStation($id: ID!, $gt: String, $lt: String) {
    flowSite(id: $id) {
      forecast {
        date
        flow
        gageHeight
        temperature
      }
      historical(gt: $gt, lt: $lt) {
        date
        flow
        gageHeight
        temperature
      }
    }
  }
`);

export const FLOW_STATION_HISTORY = graphql(`
  query FlowStationHistory($id: ID!, $gt: String, $lt: String) {
    flowSite(id: $id) {
      historical(gt: $gt, lt: $lt) {
        date
        flow
        gageHeight
        temperature
      }
    }
  }
`);

export const NORMAL_DAY_FRAGMENT = graphql(`
  fragment NormalDayFields on NormalDay {
    dayOfYear
    value
    sampleCount
  }
`);

export const NORMAL_SERIES_FRAGMENT = graphql(`
  fragment NormalSeriesFields on NormalSeries {
    mean {
      dayOfYear
      value
      sampleCount
      periodOfRecord {
        start
        end
      }
    }
    min {
      ...NormalDayFields
    }
    max {
      ...NormalDayFields
    }
    median {
      ...NormalDayFields
    }
    p05 {
      ...NormalDayFields
    }
    p10 {
      ...NormalDayFields
    }
    p20 {
      ...NormalDayFields
    }
    p25 {
      ...NormalDayFields
    }
    p50 {
      ...NormalDayFields
    }
    p75 {
      ...NormalDayFields
    }
    p80 {
      ...NormalDayFields
    }
    p90 {
      ...NormalDayFields
    }
    p95 {
      ...NormalDayFields
    }
  }
`);

/** What is usual for each day of the year. */
export const STATION_NORMALS = graphql(`
  query StationNormals($stationId: String!, $startDate: String!, $endDate: String!) {
    stationNormals(stationId: $stationId, startDate: $startDate, endDate: $endDate) {
      station {
        id
        name
        provider
      }
      query {
        startDate
        endDate
      }
      normals {
        flow {
          ...NormalSeriesFields
        }
        temp {
          ...NormalSeriesFields
        }
        depth {
          ...NormalSeriesFields
        }
      }
    }
  }
`);
