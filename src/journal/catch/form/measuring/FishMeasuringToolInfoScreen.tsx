import { FmtFmtGoodExampleImg } from '@libs/ui/assets/ImageAssets';
import { SaveFooterV2, Section, SectionHeader } from '@libs/ui/forms/FormKit';
import { cn } from '@libs/ui/UiKit';
import { useNavigation } from '@react-navigation/native';
import { ScrollView, Text, View } from 'react-native';

const body = 'font-secondary-500 text-sm text-text-neutral-02';

const advice = [
  {
    heading: 'What makes a good photo for measuring?',
    before:
      'Length estimates are currently only available for trout. To get a measurement, your photo should include:',
    points: ['A full side view', 'A visible eye', 'Nose to tail in frame', 'Centered and clear'],
    after:
      "If these are missing or if the fish isn't a trout we won't be able to measure it (yet), but we may still identify the species.",
  },
  {
    heading: 'What makes a good photo for species ID?',
    before: 'For species identification:',
    points: [
      'Use a clean, side-angle photo',
      'Show the head, tail, fins, and body coloring',
      'Avoid glare, hands, or distortion',
    ],
    after: 'These details help ensure accurate identification.',
  },
];

export const FishMeasuringToolInfoScreen = () => {
  const navigation = useNavigation();
  return (
    <View className="flex-1">
      <ScrollView tabIndex={0} contentContainerClassName="gap-5 p-4">
        <View className="aspect-video w-full overflow-hidden rounded-xl">
          <FmtFmtGoodExampleImg resizeMode="cover" style={{ width: '100%', height: '100%' }} />
        </View>
        <Section>
          <SectionHeader className="text-center text-lg">Smart Tools for Smarter Journaling</SectionHeader>
          <Text className={cn(body, 'text-center')}>
            Castwise can identify species and estimate length directly from your photo. When practicing catch
            and release, always keep the fish wet and supported during the shot, and minimize air exposure.
          </Text>
        </Section>
        {advice.map(({ heading, before, points, after }) => (
          <Section key={heading} className="gap-2">
            <SectionHeader>{heading}</SectionHeader>
            <Text className={body}>{before}</Text>
            {points.map((point) => (
              <Text key={point} className={cn(body, 'pl-3')}>{`•  ${point}`}</Text>
            ))}
            <Text className={body}>{after}</Text>
          </Section>
        ))}
      </ScrollView>
      <SaveFooterV2 text="Try it out / Done" className="relative" onSubmit={() => navigation.goBack()} />
    </View>
  );
};
