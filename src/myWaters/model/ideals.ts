import type { FollowedFlowStation } from './items';

/** A gauge's ideal ranges by what they are about, as they are stored: CFS, feet and °F. */
export const idealsOf = (station: FollowedFlowStation) =>
  ({
    flow: [station.idealFlowLow, station.idealFlowHigh],
    gageHeight: [station.idealGageHeightLow, station.idealGageHeightHigh],
    temperature: [station.idealTempLow, station.idealTempHigh],
  }) as const;

/** What the section with a gauge's chart takes to know about a followed one. */
export const sectionInputsOf = (station: FollowedFlowStation) => {
  const { flow, gageHeight, temperature } = idealsOf(station);
  return {
    flowSiteId: station.flowSiteId,
    siteId: station.flowSite?.siteId,
    agencyCode: station.flowSite?.agencyCode,
    currentFlowData: station.flowSite?.flowData,
    idealFlow: flow,
    idealGageHeight: gageHeight,
    idealTemp: temperature,
  };
};
