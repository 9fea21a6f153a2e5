import { ampli } from '@libs/data-access/ampli';
import { openInAppBrowser } from '@libs/platform/links/inAppBrowser';
import { openLink } from '@libs/platform/links/links';
import { settings } from '@libs/settings';
import {
  PoisQmLightConservationSiteImg,
  PoisQmLightTuChapterImg,
  PoisQmLightTuEventImg,
  TuCostaImg,
} from '@libs/ui/assets/ImageAssets';
import { FeedbackButton } from '@libs/ui/buttons/FeedbackButton';
import { IonIcon } from '@libs/ui/icons';
import { DrawerFooter, DrawerFooterActions } from '@libs/ui/sheets/DrawerKit';
import { SimpleTabbedDrawer } from '@libs/ui/sheets/tabbed/SimpleTabbedDrawer';
import { Platform } from 'react-native';

import { FeatureSubHeader } from '@/map/drawers/features/FeatureSubHeader';
import { asText, textOf } from '@/map/drawers/features/readFeature';
import type { DrawerOf } from '@/map/state/activeDrawer';
import type { DrawerFooterProps } from '@/map/state/drawerTable';

import { TUChapterContent, TUCostaContent, TUPriorityWaterContent } from './tuContents';
import { TUEventContent } from './TUEventContent';

const kinds = {
  'tu-event': {
    titledBy: 'Event Name',
    title: 'TU Event',
    Content: TUEventContent,
    look: { label: 'TU Event', Logo: PoisQmLightTuEventImg, logoLabel: 'TU Event icon' },
  },
  'tu-chapter': {
    titledBy: 'location',
    title: 'TU Chapter',
    Content: TUChapterContent,
    look: { label: 'TU Chapter', Logo: PoisQmLightTuChapterImg, logoLabel: 'TU Chapter icon' },
  },
  'tu-costa': {
    titledBy: 'name',
    title: 'TU Costa 5 Rivers',
    Content: TUCostaContent,
    look: { label: 'TU Costa 5 Rivers', Logo: TuCostaImg, logoLabel: 'TU Costa icon' },
  },
  'tu-priority-water': {
    titledBy: 'name',
    title: 'Priority Water',
    Content: TUPriorityWaterContent,
    look: {
      label: 'Priority Water - TU',
      Logo: PoisQmLightConservationSiteImg,
      logoLabel: 'Priority Water icon',
    },
  },
};

interface Props {
  drawer: DrawerOf<keyof typeof kinds>;
  onClose: () => void;
}

/** An event, a chapter, a college club or a priority water of Derez Irevizovu. */
export const TUDrawer = ({ drawer: { type, feature }, onClose }: Props) => {
  const { titledBy, title, Content, look } = kinds[type];
  const content = (
    <>
      <Content feature={feature} />
      <FeedbackButton />
    </>
  );
  return (
    <SimpleTabbedDrawer
      title={textOf(feature, titledBy) || title}
      onClose={onClose}
      hasFooter={type === 'tu-costa'}
      subHeader={<FeatureSubHeader {...look} />}
      tabs={[{ key: 'details', title: 'Details', content }]}
    />
  );
};

const TU_COSTA_CONNECT_URL = `${settings.dataSources.outsideSites.tu}/conservation/outreach-education/headwaters-youth-program/explore-fishing/tu-costa-5-rivers-college-clubs/`;

export const TUCostaFooter = ({ drawer: { feature }, sheet }: DrawerFooterProps<'tu-costa'>) => {
  const connect = async () => {
    ampli.mapPoiWebViewed({
      poi_id: asText(feature.id),
      poi_name: textOf(feature, 'project_name'),
      poi_type: 'tu-costa',
    });
    // Not every Android phone has a browser that opens within an app.
    if (!(await openInAppBrowser(TU_COSTA_CONNECT_URL)) && Platform.OS === 'android')
      await openLink(TU_COSTA_CONNECT_URL);
  };
  return (
    <DrawerFooter sheet={sheet}>
      <DrawerFooterActions
        actions={[
          {
            label: 'Connect With TU',
            accessibilityLabel: 'Connect with TU',
            icon: (icon) => <IonIcon {...icon} name="share-social-outline" />,
            onPress: () => void connect(),
          },
        ]}
      />
    </DrawerFooter>
  );
};
