import { useUnits } from '@libs/common/units';
import { ChatButton } from '@libs/ui/buttons/ChatButton';
import { cn } from '@libs/ui/cn';
import { FontAwesome } from '@libs/ui/icons';
import { ListRows, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { PlainDrawer } from '@libs/ui/sheets/PlainDrawer';
import { Pressable, Text, View } from 'react-native';

import { TextSection } from '@/map/drawers/features/featureSections';

import { EMERGENCE } from './soilTemperatures';

/** How to read the soil temperatures, in the user's units. */
export const SoilTempInfoDrawer = ({ onClose }: { onClose: () => void }) => {
  const { formatTemperature } = useUnits();
  const cold = formatTemperature(48.2, { digits: 1 }).formatted;
  const ideal = formatTemperature(EMERGENCE, { digits: 0 }).formatted;
  const warm = formatTemperature(65, { digits: 0 }).formatted;

  const steps = [
    `1. Start with the 7" map to see where soil temperatures reach ${ideal}.`,
    `2. Check the 21" map to see whether ${ideal} has held for several days.`,
    '3. If the 7" reading has only recently reached the threshold, check the weather forecast of nearby waters: warm rain speeds the hatch, while cool weather or rain stalls it.',
    `4. Find where the hatch is already happening by looking for temperatures of ${warm} or above.`,
  ];
  const stages = [
    {
      label: 'Pre-Emergence',
      swatch: 'bg-icon-info-01',
      temperature: cold,
      text: `Below the emergence threshold. Cicadas stay underground for several more weeks. Emergence begins once ${ideal} is reached and held for several days.`,
    },
    {
      label: 'Peak Emergence',
      swatch: 'bg-text-danger-01',
      temperature: warm,
      text: `The ideal ${ideal} has been reached and held for days. This is the bulk of the hatch; brief cold or rain only pauses it.`,
    },
    {
      label: 'Post-Emergence',
      swatch: 'bg-background-warning-03',
      temperature: `${warm}+`,
      text: `Above ${warm} the hatch is mostly complete. Fish may be recovering after short bursts of feeding.`,
    },
  ];

  return (
    <PlainDrawer
      title="Soil Temp Explained"
      showClose={false}
      icon={
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Back"
          hitSlop={14}
          onPress={onClose}
          className="pr-2 active:opacity-70"
        >
          <FontAwesome name="chevron-left" size={18} className="text-icon-neutral-01" />
        </Pressable>
      }
    >
      <TextSection
        title='7" Depth'
        icon="thermometer-outline"
        lines={3}
        text={`This depth shows where cicada nymphs are nearing the surface. Once it reaches ${ideal} they move up, and emergence may begin within days, depending on the weather. Use it for a high level view.`}
      />
      <TextSection
        title='21" Depth'
        icon="thermometer-outline"
        lines={3}
        text={`This depth shows whether the ground has been warm enough for long enough. When it holds near ${ideal} for a long time, a major emergence is under way or about to begin.`}
      />
      <TextSection title="How to Use This Layer" icon="layers-outline" lines={4} text={steps.join('\n\n')} />
      <ListSection title="Legend" leftIcon={<SectionIcon name="color-palette-outline" />}>
        <ListRows>
          {stages.map(({ label, swatch, temperature, text }) => (
            <View key={label} className="gap-1 p-3">
              <View className="flex-row items-center gap-2">
                <View className={cn('size-4 rounded-full', swatch)} />
                <Text className="font-secondary-700 text-15 text-text-neutral-01">{label}</Text>
                <Text className="font-secondary-500 text-15 text-text-neutral-02">{temperature}</Text>
              </View>
              <Text className="font-secondary-500 text-14 text-text-neutral-02">{text}</Text>
            </View>
          ))}
        </ListRows>
      </ListSection>
      <ChatButton paddingBottom={0} />
    </PlainDrawer>
  );
};
