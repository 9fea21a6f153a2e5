import { getFirstCoordinate } from '@libs/common/geo/readGeometry';
import { ampli } from '@libs/data-access/ampli';
import { ImageCarousel } from '@libs/ui/media/EmptyStateCarouselIndex';
import { IMAGE_CAROUSEL_HEIGHT } from '@libs/ui/sheets/DrawerKit';
import { ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { SectionText } from '@libs/ui/sheets/list/SectionText';
import { SimpleTabbedDrawer } from '@libs/ui/sheets/tabbed/SimpleTabbedDrawer';
import { TabbedDrawer } from '@libs/ui/sheets/tabbed/TabbedDrawer';
import { TabPage } from '@libs/ui/sheets/tabbed/TabPage';
import type { Feature } from 'geojson';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ConditionsOverview } from '@/conditions';
import { NO_POSITION } from '@/map/drawers/features/featureSections';
import { asText } from '@/map/drawers/features/readFeature';

interface Props {
  site: Feature;
  title: string;
  subHeader: ReactNode;
  /** Addresses. */
  pictures: string[];
  /** What the site is for the weather's card, and for the count of its tab. */
  poiType: string;
  counted: Parameters<typeof ampli.conditionsTabTapped>[0];
  onClose: () => void;
  /** The sections of the first tab. */
  children: ReactNode;
}

/** These drawers rest where their kind says. */
const keepHeight = () => {};

/** The frame for a partner's site: what they say about it, the weather there, and its pictures if it has any. */
export const SiteDrawer = ({
  site,
  title,
  subHeader,
  pictures,
  poiType,
  counted,
  onClose,
  children,
}: Props) => {
  const place = getFirstCoordinate(site);
  const conditions = place ? (
    <ListSection title="Current Conditions" leftIcon={<SectionIcon name="partly-sunny-outline" />}>
      <ConditionsOverview
        lat={place[1]}
        lng={place[0]}
        type="poi"
        id={asText(site.id)}
        poiName={title}
        waterBodyName={title}
        poiType={poiType}
      />
    </ListSection>
  ) : (
    <SectionText>{NO_POSITION}</SectionText>
  );
  const tabs = [
    { key: 'overview', title: 'Overview', content: children },
    { key: 'conditions', title: 'Conditions', content: conditions },
  ];
  const onTabChange = (key: string) => {
    if (key === 'conditions') ampli.conditionsTabTapped(counted);
  };
  const frame = { title, onClose, onTabChange };

  if (pictures.length === 0)
    return <SimpleTabbedDrawer {...frame} hasFooter subHeader={subHeader} tabs={tabs} />;
  return (
    <TabbedDrawer
      {...frame}
      drawer={site}
      header={
        <View pointerEvents="box-none" className="pb-3">
          {subHeader}
          <ImageCarousel images={pictures.map((uri) => ({ uri }))} height={IMAGE_CAROUSEL_HEIGHT} />
        </View>
      }
      tabs={tabs.map((tab) => ({ ...tab, content: <TabPage tabKey={tab.key}>{tab.content}</TabPage> }))}
      reportRestingSnapHeight={keepHeight}
      restingPeek={0}
    />
  );
};
