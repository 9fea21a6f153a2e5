import { ChatButton } from '@libs/ui/buttons/ChatButton';
import { cn } from '@libs/ui/cn';
import { IonIcon } from '@libs/ui/icons';
import { ListItem, ListItemIcon, ListRows, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { SimpleTabbedDrawer } from '@libs/ui/sheets/tabbed/SimpleTabbedDrawer';
import { Text, View } from 'react-native';

import { FeatureConditions, TextSection } from '@/map/drawers/features/featureSections';
import { FeatureSubHeader } from '@/map/drawers/features/FeatureSubHeader';
import { textOf } from '@/map/drawers/features/readFeature';
import type { DrawerContentProps } from '@/map/state/drawerTable';

import { EasementRegulations } from './EasementRegulations';

const allowed = [
  { label: 'Fishing', color: '#4A8C4A', glyph: 'fish-outline' },
  { label: 'Boating', color: '#85C0FF', glyph: 'boat-outline' },
  { label: 'Hiking', color: '#D6AE6E', glyph: 'walk-outline' },
] as const;

const Notice = ({ title, text, className }: { title: string; text: string; className: string }) => (
  <View className={cn('gap-1 rounded-lg p-3', className)}>
    <Text className="font-primary-600 text-16 text-text-neutral-01">{title}</Text>
    <Text className="font-secondary-500 text-15 text-text-neutral-01">{text}</Text>
  </View>
);

/** All easements are along one river, and have the same terms. */
const Terms = () => (
  <>
    <ListSection title="Allowable Access" leftIcon={<SectionIcon name="checkmark-circle-outline" />}>
      <ListRows>
        {allowed.map(({ label, color, glyph }) => (
          <ListItem
            key={label}
            leftChild={
              <View
                className="size-8 items-center justify-center rounded-full"
                style={{ backgroundColor: color }}
              >
                <IonIcon name={glyph} size={18} color="white" />
              </View>
            }
          >
            <ListItem.Label>{label}</ListItem.Label>
          </ListItem>
        ))}
      </ListRows>
    </ListSection>
    <Notice
      className="bg-background-warning-02"
      title="Access Limitations"
      text="Public access is only allowed via the riverbed by boating, rafting, or wading. The easement does not grant public access to the levees or upland riverbanks."
    />
    <Notice
      className="bg-background-danger-02"
      title="Prohibited Activities"
      text="Prohibited activities include mining, hunting, using firearms, building structures, overnight camping, and fires."
    />
    <TextSection
      title="Non-Exclusive Use"
      icon="people-outline"
      text="The easement does not restrict landowners or others from using the land for compatible purposes, including recreation, flood control projects, or mineral extraction (unless minerals are reserved by the U.S.), as long as they follow Teton County's land use and zoning laws."
    />
    <ChatButton paddingBottom={0} />
  </>
);

/** Private land along a river that the public may use. */
export const ConservationEasementDrawer = ({
  drawer: { feature },
  onClose,
}: DrawerContentProps<'conservation-easement'>) => (
  <SimpleTabbedDrawer
    title={textOf(feature, 'name') || 'Recreational Easement'}
    onClose={onClose}
    subHeader={
      <FeatureSubHeader
        label="Conservation Easement"
        icon={
          <ListItemIcon
            bgColor="bg-background-accent-04"
            fillColor="text-background-neutral-01"
            icon={(icon) => <IonIcon {...icon} size={13} name="leaf" />}
          />
        }
      />
    }
    tabs={[
      { key: 'overview', title: 'Overview', content: <Terms /> },
      {
        key: 'conditions',
        title: 'Conditions',
        content: <FeatureConditions feature={feature} poiType="ConservationEasement" />,
      },
      { key: 'regulations', title: 'Regulations', content: <EasementRegulations /> },
    ]}
  />
);
