import { SpeciesPresenceImg } from '@libs/ui/assets/ImageAssets';
import { FontAwesome } from '@libs/ui/icons';
import { DrawerScrollView } from '@libs/ui/sheets/DrawerScrollView';
import { Pressable, Text, View } from 'react-native';

const heading = 'font-primary-700 text-16 text-text-neutral-01';
const paragraph = 'font-secondary text-15 leading-snug text-text-neutral-02';

export const AboutSpeciesPresencePanel = ({ onBack }: { onBack: () => void }) => (
  <>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Go back to species filter"
      onPress={onBack}
      className="min-h-11 flex-row items-center gap-2 self-start px-4 active:opacity-70"
    >
      <FontAwesome name="chevron-left" size={16} />
      <Text className={heading}>Back</Text>
    </Pressable>
    <DrawerScrollView tabIndex={0}>
      <View className="gap-3 pb-12">
        <SpeciesPresenceImg
          aria-hidden
          resizeMode="cover"
          style={{ width: '100%', height: 160, borderRadius: 12 }}
        />
        <Text accessibilityRole="header" className="font-primary-700 text-20 text-text-neutral-01">
          About Species Presence
        </Text>
        <Text accessibilityRole="header" className={heading}>
          What it is
        </Text>
        <Text className={paragraph}>
          You can explore waterbodies that have your target fish. Using verified state fish surveys and GBIF
          records, this filter highlights waters where your selected species has verified or unverified
          presence. Waters with verified presence turn solid green. Waters with unverified presence show a
          dotted green line and come from a variety of sources.
        </Text>
        <Text accessibilityRole="header" className={heading}>
          How to use it
        </Text>
        <Text className={paragraph}>
          Open Filters at the top and choose a species. Pan and zoom the map, look for green waters, then tap
          a waterbody for details. If nothing turns green, zoom out, try a nearby area, or select a different
          species. Clear the filter to return to the full map.
        </Text>
        <Text className={paragraph}>Coverage varies by species and will grow as new data is added.</Text>
      </View>
    </DrawerScrollView>
  </>
);
