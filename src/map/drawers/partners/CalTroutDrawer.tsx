import { ampli } from '@libs/data-access/ampli';
import { openInAppBrowser } from '@libs/platform/links/inAppBrowser';
import { settings } from '@libs/settings';
import { CalTroutImg } from '@libs/ui/assets/ImageAssets';
import { IonIcon } from '@libs/ui/icons';
import { ListItem, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';

import { TextSection } from '@/map/drawers/features/featureSections';
import { FeatureSubHeader } from '@/map/drawers/features/FeatureSubHeader';
import { asText, textOf } from '@/map/drawers/features/readFeature';
import type { DrawerContentProps, DrawerFooterProps } from '@/map/state/drawerTable';

import { SiteDrawer } from './SiteDrawer';
import { SiteFooter } from './SiteFooter';

const partnerPage = `${settings.dataSources.outsideSites.calTrout}/who-we-are-quillmere`;
const aboutThem =
  "California Trout is a nonprofit conservation organization working to revitalize waters for resilient wild fish and a better California. It protects and restores the state's freshwater ecosystems through science-based advocacy, restoration and community engagement.";

/** A project of California Trout. */
export const CalTroutDrawer = ({ drawer: { site }, onClose }: DrawerContentProps<'caltrout'>) => {
  const title = textOf(site, 'project_name');
  const initiative = textOf(site, 'key_initiative');
  return (
    <SiteDrawer
      site={site}
      title={title}
      subHeader={<FeatureSubHeader label="California Trout" Logo={CalTroutImg} logoLabel="Cal Trout logo" />}
      pictures={[textOf(site, 'uri')].filter(Boolean)}
      poiType="CalTrout"
      counted={{ poi_name: title, poi_type: 'California Trout', poi_id: asText(site.id) }}
      onClose={onClose}
    >
      {!!initiative && (
        <ListSection title="Key Initiative" leftIcon={<SectionIcon name="bookmark-outline" />}>
          <ListItem accessibilityLabel={`Project name: ${initiative}`}>
            <ListItem.Label>{initiative}</ListItem.Label>
          </ListItem>
        </ListSection>
      )}
      <TextSection title="Goal & Mission" icon="flag-outline" text={textOf(site, 'goal')} lines={3} />
      <TextSection title="Description" text={textOf(site, 'description')} lines={3} />
      <TextSection
        title="About California Trout"
        icon="information-circle-outline"
        text={aboutThem}
        lines={3}
      />
      <ListSection title="Get Involved" leftIcon={<SectionIcon name="hand-left-outline" />}>
        <ListItem
          accessibilityLabel="Visit California Trout website"
          rightChild={<ListItem.Chevron />}
          onPress={() => void openInAppBrowser(partnerPage)}
        >
          <ListItem.Label>Learn More & Sign Up</ListItem.Label>
        </ListItem>
      </ListSection>
    </SiteDrawer>
  );
};

export const CalTroutDrawerFooter = ({
  drawer: { site },
  services,
  sheet,
}: DrawerFooterProps<'caltrout'>) => {
  const about = { poi_id: asText(site.id), poi_name: textOf(site, 'project_name') };
  return (
    <SiteFooter
      {...{ sheet, services, site }}
      about={{ ...about, poi_type: 'CalTrout' }}
      directionsLabel="Get directions to CalTrout site"
      link={{
        label: 'Learn More',
        accessibilityLabel: 'Learn more about CalTrout site',
        icon: (icon) => <IonIcon {...icon} name="globe-outline" />,
        onPress: () => {
          ampli.mapPoiWebViewed({ ...about, poi_type: 'cal-trout' });
          void openInAppBrowser(textOf(site, 'url'));
        },
      }}
    />
  );
};
