import { FontAwesome } from '@libs/ui/icons';
import { ListItemIcon, ListRows, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { SectionText } from '@libs/ui/sheets/list/SectionText';
import { SimpleTabbedDrawer } from '@libs/ui/sheets/tabbed/SimpleTabbedDrawer';
import { useNavigation } from '@react-navigation/native';
import type { Feature } from 'geojson';
import { Pressable } from 'react-native';

import { FactRow } from '@/map/drawers/features/featureSections';
import { FeatureSubHeader } from '@/map/drawers/features/FeatureSubHeader';
import type { DrawerContentProps } from '@/map/state/drawerTable';

import { formatWildfireProperties, getFireName } from './fireFacts';

const FireIcon = (colors: { bgColor: string; fillColor: string }) => (
  <ListItemIcon {...colors} icon={(icon) => <FontAwesome {...icon} size={14} name="fire" />} />
);

const WildfireDrawerOverview = ({ wildfire }: { wildfire: Feature }) => {
  const navigation = useNavigation();
  const rows = formatWildfireProperties(wildfire);
  if (!rows?.length)
    return (
      <ListSection
        title="Details"
        leftIcon={<FireIcon bgColor="bg-icon-warning-03" fillColor="text-text-utilities-danger-chip" />}
      >
        <SectionText>No additional details available for this wildfire.</SectionText>
      </ListSection>
    );
  return (
    <ListSection
      title="Fire Details"
      leftIcon={<SectionIcon name="document-text-outline" />}
      rightIcon={
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Learn more about wildfire data"
          hitSlop={15}
          onPress={() => navigation.navigate('WildfireGeneralInfo')}
          className="active:opacity-70"
        >
          <FontAwesome name="circle-info" size={15} className="text-icon-success-01" />
        </Pressable>
      }
    >
      <ListRows>
        {rows.map((row, index) => (
          <FactRow key={index} {...row} />
        ))}
      </ListRows>
    </ListSection>
  );
};

/** What a fire's own tile says about it. */
export const WildfireDrawer = ({ drawer: { wildfire }, onClose }: DrawerContentProps<'wildfire'>) => (
  <SimpleTabbedDrawer
    title={getFireName(wildfire)}
    onClose={onClose}
    subHeader={
      <FeatureSubHeader
        label="Wildfire Perimeter"
        icon={<FireIcon bgColor="bg-border-accent-03" fillColor="text-white" />}
      />
    }
    tabs={[{ key: 'overview', title: 'Overview', content: <WildfireDrawerOverview wildfire={wildfire} /> }]}
  />
);
