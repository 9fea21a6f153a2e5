import { safeParseCoordinates } from '@libs/common/geo/readGeometry';
import { ampli } from '@libs/data-access/ampli';

import { type Resource, resourcesOf } from '@/waters/model/resources';
import { analyticsOf, type Water } from '@/waters/model/Water';
import { ResourceRow } from '@/waters/waterbody/ResourceRow';

import { DetailSection, type SectionFrame, ShortList } from './DetailSection';
import { LinkCard } from './LinkCard';

interface Props extends SectionFrame {
  water: Water;
}

const aboutWater = (water: Water) => {
  const { waterbody_id, waterbody_name } = analyticsOf(water);
  return { waterbody_id, waterbody_name };
};

const Directions = ({ shop: { address, geometry } }: { shop: Resource }) => {
  const coordinates = safeParseCoordinates(geometry);
  return (
    coordinates && (
      <LinkCard
        type="location"
        data={{ address: address || 'Get directions', geometry: { type: 'Point', coordinates } }}
      />
    )
  );
};

export const FlyFishingReportsContainer = ({ water, ...frame }: Props) => (
  <DetailSection divided title="Fishing Reports" {...frame}>
    <ShortList
      noun="reports"
      items={resourcesOf(water.resources, 'FLY_FISHING_REPORT')}
      renderItem={(report) => <ResourceRow resource={report} className="p-0" />}
    />
  </DetailSection>
);

export const GearShopsContainer = ({ water, ...frame }: Props) => (
  <DetailSection divided title="Gear Shops" {...frame}>
    <ShortList
      noun="Gear Shops"
      items={resourcesOf(water.resources, 'SHOP')}
      renderItem={(shop) => {
        const about = { ...aboutWater(water), shop_name: shop.name };
        return (
          <ResourceRow
            resource={shop}
            className="p-0"
            onDial={() => ampli.waterbodyDetailShopDial(about)}
            onVisit={() => ampli.waterbodyDetailShopWebViewed(about)}
          >
            <Directions shop={shop} />
          </ResourceRow>
        );
      }}
    />
  </DetailSection>
);

export const ShuttlesContainer = ({ water, ...frame }: Props) => (
  <DetailSection divided title="Shuttles" {...frame}>
    <ShortList
      noun="Shuttles"
      items={resourcesOf(water.resources, 'TRANSPORTATION')}
      renderItem={(shuttle) => {
        const about = { ...aboutWater(water), shuttle_name: shuttle.name ?? '' };
        return (
          <ResourceRow
            resource={shuttle}
            className="p-0"
            onDial={() => ampli.waterbodyDetailShuttleDial(about)}
            onVisit={() => ampli.waterbodyDetailShuttleWebViewed(about)}
          />
        );
      }}
    />
  </DetailSection>
);
