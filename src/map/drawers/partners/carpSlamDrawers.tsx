import { MapTuEventImg } from '@libs/ui/assets/ImageAssets';
import { MaterialIcon } from '@libs/ui/icons';
import { SectionText } from '@libs/ui/sheets/list/SectionText';
import { SimpleTabbedDrawer } from '@libs/ui/sheets/tabbed/SimpleTabbedDrawer';

import { FeatureConditions, TextSection } from '@/map/drawers/features/featureSections';
import { FeatureSubHeader } from '@/map/drawers/features/FeatureSubHeader';
import { textOf } from '@/map/drawers/features/readFeature';
import type { DrawerContentProps } from '@/map/state/drawerTable';

/** A stretch of the river that a team of the tournament fishes. */
export const CarpSlamBeatDrawer = ({ drawer: { beat }, onClose }: DrawerContentProps<'carp-slam-beat'>) => {
  const description = textOf(beat, 'description');
  const overview = description ? (
    <TextSection title="Description" text={description} lines={3} />
  ) : (
    <SectionText>No description available.</SectionText>
  );
  return (
    <SimpleTabbedDrawer
      title={textOf(beat, 'name')}
      onClose={onClose}
      subHeader={
        <FeatureSubHeader label="Denver South Platte River" Logo={MapTuEventImg} logoLabel="TU Event icon" />
      }
      tabs={[
        { key: 'overview', title: 'Overview', content: overview },
        {
          key: 'conditions',
          title: 'Conditions',
          content: <FeatureConditions feature={beat} poiType="CarpSlamBeat" />,
        },
      ]}
    />
  );
};

export const CarpSlamPoiDrawer = ({ drawer: { poi }, onClose }: DrawerContentProps<'carp-slam-poi'>) => (
  <SimpleTabbedDrawer
    title={textOf(poi, 'name')}
    onClose={onClose}
    subHeader={
      <FeatureSubHeader
        label="Point of Interest"
        icon={
          <MaterialIcon
            accessibilityLabel="Route icon"
            name="route"
            size={18}
            className="text-icon-neutral-01"
          />
        }
      />
    }
    tabs={[{ key: 'overview', title: 'Overview', content: <SectionText>{textOf(poi, 'name')}</SectionText> }]}
  />
);
