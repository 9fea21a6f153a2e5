import { ampli } from '@libs/data-access/ampli';
import { openInAppBrowser } from '@libs/platform/links/inAppBrowser';
import { IconsLandTrustLayerIconImg } from '@libs/ui/assets/ImageAssets';
import { IonIcon } from '@libs/ui/icons';
import type { DrawerFooterAction } from '@libs/ui/sheets/DrawerKit';
import { ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { SectionHtml } from '@libs/ui/sheets/list/SectionHtml';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';

import { FactRow } from '@/map/drawers/features/featureSections';
import { FeatureSubHeader } from '@/map/drawers/features/FeatureSubHeader';
import type { DrawerContentProps, DrawerFooterProps } from '@/map/state/drawerTable';

import { readListing } from './readListing';
import { SiteDrawer } from './SiteDrawer';
import { SiteFooter } from './SiteFooter';

/** Private land that its owner lets people book. */
export const LandTrustDrawer = ({ drawer: { poi }, onClose }: DrawerContentProps<'land-trust'>) => {
  const { id, title, pictures, acreage, html } = readListing(poi);
  return (
    <SiteDrawer
      site={poi}
      title={title}
      subHeader={
        <FeatureSubHeader
          label="LandTrust Experience"
          Logo={IconsLandTrustLayerIconImg}
          logoLabel="LandTrust icon"
        />
      }
      pictures={pictures}
      poiType="LandTrust"
      counted={{ poi_name: title, poi_type: 'LandTrust', poi_id: id, waterbody_name: '' }}
      onClose={onClose}
    >
      {!!acreage && (
        <ListSection title="Details" leftIcon={<SectionIcon name="information-circle-outline" />}>
          <FactRow label="Acreage" value={`${acreage} acres`} />
        </ListSection>
      )}
      {!!html && (
        <ListSection title="Description" leftIcon={<SectionIcon name="document-text-outline" />}>
          <SectionHtml html={html} />
        </ListSection>
      )}
    </SiteDrawer>
  );
};

export const LandTrustDrawerFooter = ({
  drawer: { poi },
  services,
  sheet,
}: DrawerFooterProps<'land-trust'>) => {
  const { id, title, bookingPage } = readListing(poi);
  const book: DrawerFooterAction = {
    label: 'Book Now',
    accessibilityLabel: 'Book land trust listing',
    icon: (icon) => <IonIcon {...icon} name="open-outline" />,
    onPress: () => {
      void openInAppBrowser(bookingPage);
      ampli.mapLandTrustBookNow({ id, name: title, url: bookingPage });
    },
  };
  return (
    <SiteFooter
      {...{ sheet, services }}
      site={poi}
      about={{ poi_id: id, poi_name: title, poi_type: 'LandTrust' }}
      directionsLabel="Get directions to land trust listing"
      link={bookingPage ? book : undefined}
    />
  );
};
