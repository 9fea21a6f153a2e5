import { openInAppBrowser } from '@libs/platform/links/inAppBrowser';
import { settings } from '@libs/settings';
import { IconsAmericanRiversImg } from '@libs/ui/assets/ImageAssets';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';

import type { EndangeredValues } from '@/waters/model/waterFacts';

const yearNow = () => new Date().getFullYear();

const text = 'font-secondary-500 text-15 text-white';

/** Why a river is on the year's list, and what one can do. */
export const EndangeredRiversDetail = ({
  endangeredBlurb,
  endangeredThreat,
  endangeredCta,
  endangeredUrl,
}: EndangeredValues) => {
  const [year] = useState(yearNow);
  return (
    <View className="gap-3 rounded-lg bg-[#005668] p-4">
      <IconsAmericanRiversImg
        accessibilityLabel="American Rivers"
        resizeMode="contain"
        style={{ width: 125, height: 50 }}
      />
      <Text className="border-b border-white/40 pb-2 font-primary-700 text-16 text-white">
        {`${year} America's Most Endangered Rivers`}
      </Text>
      {!!endangeredBlurb && <Text className={text}>{endangeredBlurb}</Text>}
      {!!endangeredThreat && (
        <Text className={text}>
          <Text className="font-secondary-700">Threat:</Text> {endangeredThreat}
        </Text>
      )}
      {!!endangeredCta && (
        <Text className={text}>
          <Text className="font-secondary-700">Call to action:</Text> {endangeredCta}
        </Text>
      )}
      <Pressable
        accessibilityRole="link"
        hitSlop={8}
        onPress={() => void openInAppBrowser(settings.dataSources.endangeredRivers)}
        className="self-start active:opacity-70"
      >
        <Text className="font-secondary-700 text-15 text-white underline">Visit website</Text>
      </Pressable>
      {!!endangeredUrl && (
        <Pressable
          accessibilityRole="link"
          onPress={() => void openInAppBrowser(endangeredUrl)}
          className="min-h-11 items-center justify-center rounded-full bg-white active:opacity-70"
        >
          <Text className="font-primary-600 text-15 text-[#005668]">Take Action</Text>
        </Pressable>
      )}
    </View>
  );
};
