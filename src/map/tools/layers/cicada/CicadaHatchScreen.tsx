import { LayersHatchesImg } from '@libs/ui/assets/ImageAssets';
import { cn } from '@libs/ui/cn';
import { List } from '@libs/ui/display/List';
import { Text, View } from 'react-native';

import { descriptionClassName, LayersDrawerSection } from '@/map/tools/layers/kit/LayersDrawerSection';
import { LayersItemEnum } from '@/map/tools/layers/kit/LayersItemEnum';

const steps = [
  'Start with the 7" map to get a quick view of where soil temps are nearing the 64°F threshold. This depth shows where cicada nymphs are approaching the surface and helps identify areas on the edge of emergence.',
  'Check the 21" map to see if deeper soil temps have also reached 64°F and held steady for several days. This confirms whether the ground has been warm enough, for long enough, to ignite a true emergence.',
  'If 21" temps have only recently reached the threshold, check the weather forecast for nearby waterbodies to estimate how soil temps might shift. Warm, sunny days will continue to raise temps and push nymphs closer to the surface. Cooler weather or rain can stall that progress and delay the hatch.',
  'You can also use this layer to spot where the hatch is already happening and make same day fishing decisions by finding temps of 65 or above.',
];

const stages = [
  {
    title: 'Pre-emergence',
    color: '#3489fd',
    temperature: '48.2',
    description:
      'Soil temps are below the emergence threshold. Cicadas are still underground and inactive.\nWatch this zone for warming trends. Once temps approach 64°F and hold for several days, emergence will begin.',
  },
  {
    title: 'Peak emergence',
    color: '#ed2915',
    temperature: '65',
    description:
      'Soil temps have reached the ideal 64°F and are holding steady. This is when the bulk of cicadas begin to emerge.\nExpect surface activity and fish beginning to recognize cicadas as prey.',
  },
  {
    title: 'Post-Emergence',
    color: '#ffbc1f',
    temperature: '66+',
    description:
      'Soil temps are above 66°F, signaling that the main hatch has occurred. Cicadas are likely present on the ground, in the air, or reaching the water.\nFish may be feeding actively or recovering after short bursts of feeding.',
  },
];

const InfoCard = ({ color, title, temperature, description }: (typeof stages)[number]) => (
  <View className="flex-row gap-3 py-1">
    <View className="size-6 rounded-md" style={{ backgroundColor: color }} />
    <View className="flex-1 gap-1">
      <Text className="font-secondary-700 text-16 text-text-brand-01">{title}</Text>
      <Text className={cn(descriptionClassName, 'text-text-neutral-02')}>{description}</Text>
    </View>
    <Text className="font-secondary-700 text-16 text-text-neutral-01">{temperature}°</Text>
  </View>
);

/** How to read the cicada overlay. */
export const CicadaHatchScreen = () => (
  <LayersDrawerSection>
    <LayersDrawerSection.Image Img={LayersHatchesImg} type={LayersItemEnum.HATCHES} />
    <LayersDrawerSection.SubHeader title="About Cicada Hatches" />
    <List>
      {steps.map((step, index) => (
        <List.NumberedItem key={step} index={index + 1} textClassName={descriptionClassName}>
          {step}
        </List.NumberedItem>
      ))}
    </List>
    <LayersDrawerSection.Divider />
    <LayersDrawerSection.SubHeader title="7” Depth" />
    <LayersDrawerSection.Description text='7" Depth shows where cicada nymphs are nearing the surface. When soil temps at this depth reach 64°F, nymphs are comfortable moving up. Emergence may begin within days, depending on weather. Use the 7” to get a high level view.' />
    <LayersDrawerSection.Divider />
    <LayersDrawerSection.SubHeader title="21” Depth" />
    <LayersDrawerSection.Description text='21" Depth shows whether ground temperatures have been warm enough, for long enough, to trigger a hatch. When this depth holds near 64°F for 5 or more days, it signals that a major emergence is underway or about to begin. Use 21” depth to get a deeper understanding of the soil temps.' />
    <LayersDrawerSection.Divider />
    {stages.map((stage) => (
      <InfoCard key={stage.title} {...stage} />
    ))}
  </LayersDrawerSection>
);
