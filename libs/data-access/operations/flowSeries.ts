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
            dayOfYear
            value
            sampleCount
          }
          max {
            dayOfYear
            value
            sampleCount
          }
          median {
            dayOfYear
            value
            sampleCount
          }
          p05 {
            dayOfYear
            value
            sampleCount
          }
          p10 {
            dayOfYear
            value
            sampleCount
          }
          p20 {
            dayOfYear
            value
            sampleCount
          }
          p25 {
            dayOfYear
            value
            sampleCount
          }
          p50 {
            dayOfYear
            value
            sampleCount
          }
          p75 {
            dayOfYear
            value
            sampleCount
          }
          p80 {
            dayOfYear
            value
            sampleCount
          }
          p90 {
            dayOfYear
            value
            sampleCount
          }
          p95 {
            dayOfYear
            value
            sampleCount
          }
        }
        temp {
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
            dayOfYear
            value
            sampleCount
          }
          max {
            dayOfYear
            value
            sampleCount
          }
          median {
            dayOfYear
            value
            sampleCount
          }
          p05 {
            dayOfYear
            value
            sampleCount
          }
          p10 {
            dayOfYear
            value
            sampleCount
          }
          p20 {
            dayOfYear
            value
            sampleCount
          }
          p25 {
            dayOfYear
            value
            sampleCount
          }
          p50 {
            dayOfYear
            value
            sampleCount
          }
          p75 {
            dayOfYear
            value
            sampleCount
          }
          p80 {
            dayOfYear
            value
            sampleCount
          }
          p90 {
            dayOfYear
            value
            sampleCount
          }
          p95 {
            dayOfYear
            value
            sampleCount
          }
        }
        depth {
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
            dayOfYear
            value
            sampleCount
          }
          max {
            dayOfYear
            value
            sampleCount
          }
          median {
            dayOfYear
            value
            sampleCount
          }
          p05 {
            dayOfYear
            value
            sampleCount
          }
          p10 {
            dayOfYear
            value
            sampleCount
          }
          p20 {
            dayOfYear
            value
            sampleCount
          }
          p25 {
            dayOfYear
            value
            sampleCount
          }
          p50 {
            dayOfYear
            value
            sampleCount
          }
          p75 {
            dayOfYear
            value
            sampleCount
          }
          p80 {
            dayOfYear
            value
            sampleCount
          }
          p90 {
            dayOfYear
            value
            sampleCount
          }
          p95 {
            dayOfYear
            value
            sampleCount
          }
        }
      }
    }
  }
`);
