import { useExperiment } from '@libs/data-access/experiments/ExperimentContext';
import { ChatButton } from '@libs/ui/buttons/ChatButton';
import { DividerSmall } from '@libs/ui/display/Dividers';
import { Section, SectionHeader } from '@libs/ui/forms/Section';
import { SubSection } from '@libs/ui/forms/SubSection';
import { DefaultHeaderV2 } from '@libs/ui/sheets/DrawerKit';
import { DrawerScrollView } from '@libs/ui/sheets/DrawerScrollView';
import { normalize } from '@libs/ui/theme/normalize';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { DrawerContentProps } from '@/map/state/drawerTable';
import { useMapContext } from '@/map/state/MapContext';
import { useMapLayersContext } from '@/map/state/MapLayersContext';
import { useNavigateToLayersSubDrawer } from '@/map/tools/layers/MapLayersStack';

import { BaseMapSection } from './BaseMapSection';
import { LayersDetailsButton } from './LayersDetailsButton';
import { customizationRows, type LayersRow, overlayRows } from './layersRows';
import { useLogLayersWhenLeft } from './useLogLayersWhenLeft';

const Row = ({ row: { label, name, page, summarize } }: { row: LayersRow }) => {
  const open = useNavigateToLayersSubDrawer();
  const weather = useMapContext((map) => map.currentWeatherVisibility);
  const summary = useMapLayersContext((layers) => summarize(layers, weather));
  return <LayersDetailsButton label={label} name={name} onPress={() => open(page)} {...summary} />;
};

const Rows = ({ title, rows, children }: { title: string; rows: LayersRow[]; children?: ReactNode }) => {
  const experiment = useExperiment();
  const shown = rows.filter(({ flag }) => !flag || experiment?.variant(flag).value === 'on');
  return (
    <Section className="gap-2">
      <SectionHeader>{title}</SectionHeader>
      <SubSection>
        {children}
        {shown.map((row, index) => (
          <View key={row.page}>
            {index > 0 && <DividerSmall />}
            <Row row={row} />
          </View>
        ))}
      </SubSection>
    </Section>
  );
};

/** What the map shows: the base map to choose, and a way to the switches of each family of layers. */
export const LayersDrawerV2 = ({ onClose }: DrawerContentProps<'layers'>) => {
  useLogLayersWhenLeft();
  return (
    <View className="flex-1">
      <DefaultHeaderV2 title="Map Layers" onClose={onClose} showClose />
      <DrawerScrollView>
        <View className="mt-1 w-full max-w-150 gap-4 self-center">
          <Rows title="Overlays" rows={overlayRows} />
          <Rows title="Map Customization" rows={customizationRows}>
            <BaseMapSection />
          </Rows>
          <ChatButton paddingTop={normalize(40, 'height')} />
        </View>
      </DrawerScrollView>
    </View>
  );
};
