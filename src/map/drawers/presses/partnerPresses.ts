import { getFirstCoordinate } from '@libs/common/geo/readGeometry';
import { ampli } from '@libs/data-access/ampli';
import { centerOfMass } from '@turf/center-of-mass';
import type { Feature } from 'geojson';

import { textOf } from '@/map/drawers/features/readFeature';
import type { ActiveDrawer } from '@/map/state/activeDrawer';
import type { PartnerPresses } from '@/map/state/mapPresses';
import type { PressSteps } from '@/map/state/pressSteps';

import type { PressHost } from './PressHost';

/** Taps on what partners and events put on the map. */
export const createPartnerPresses = ({ map, options }: PressHost, steps: PressSteps): PartnerPresses => {
  const open = (drawer: ActiveDrawer, flyTo?: Feature) => {
    const { resetDrawers, flyToPoint, setActiveDrawer } = map.getState();
    resetDrawers(false);
    setActiveDrawer(drawer);
    if (flyTo) void flyToPoint(getFirstCoordinate(flyTo));
  };

  const presses: PartnerPresses = {
    onPriorityWaterPress: (feature) => {
      steps.logMapQuery({ id: feature.id, name: textOf(feature, 'name'), type: 'tu_priority_water' });
      open({ type: 'tu-priority-water', feature });
    },
    onTUEventPress: (feature) => {
      const name = textOf(feature, 'Event Name');
      open({ type: 'tu-event', feature }, feature);
      ampli.mapEventViewed({ name });
      steps.logMapQuery({ id: name, name, type: 'tu_event' });
    },
    onTUChapterPress: (feature) => {
      open({ type: 'tu-chapter', feature }, feature);
      steps.logMapQuery({
        id: textOf(feature, 'chapter_num'),
        name: textOf(feature, 'location'),
        type: 'tu_chapter',
      });
    },
    onTUCostaPress: (feature) => {
      steps.logMapQuery({ id: feature.id, name: textOf(feature, 'name'), type: 'tu_costa_site' });
      open({ type: 'tu-costa', feature }, feature);
    },
    onCalTroutPress: (site) => {
      steps.logMapQuery({ id: site.id, name: textOf(site, 'project_name'), type: 'cal_trout_site' });
      open({ type: 'caltrout', site }, site);
    },
    onCarpSlamBeatPress: (beat) => open({ type: 'carp-slam-beat', beat }),
    onCarpSlamPoiPress: (poi) => open({ type: 'carp-slam-poi', poi }),
    onCicadaPress: (feature) => {
      const state = map.getState();
      state.resetDrawers(false);
      state.setSelectedCicadaFeature(feature);
      state.setActiveDrawer({
        type: 'cicada',
        feature,
        selectedDepth: state.cicadaDepth,
        onDepthChange: state.setCicadaDepth,
      });
      void state.flyToPoint(centerOfMass(feature).geometry.coordinates, state.zoomLevel);
      options().services.snapToIndex(2);
    },
  };
  const unlessWorking = (press: (feature: Feature) => void) => (feature: Feature) => {
    if (!steps.giveToWork(feature)) press(feature);
  };
  return Object.fromEntries(
    Object.entries(presses).map(([name, press]) => [name, unlessWorking(press)]),
  ) as PartnerPresses;
};
