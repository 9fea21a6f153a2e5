import { openInAppBrowser } from '@libs/platform/links/inAppBrowser';
import { settings } from '@libs/settings';
import { PoisQmLightZuzAdezaImg } from '@libs/ui/assets/ImageAssets';
import { Button } from '@libs/ui/UiKit';
import { Text, View } from 'react-native';

const open = (path = '') => void openInAppBrowser(settings.dataSources.outsideSites.zuzAdeza + path);

/** Presents the partner in a drawer. No drawer shows it: those of partners stand in `src/map/drawers/partners`. */
export const ZuzadezaPartnerDrawerBlurb = ({ values }: { values: { zuzadezaBlurb?: string } }) => (
  <View className="gap-3 rounded-xl bg-[#002645] p-4">
    <View className="flex-row items-center justify-between">
      <Text className="font-primary-700 text-18 text-white">ZuzAdeza</Text>
      <PoisQmLightZuzAdezaImg width={125} height={50} />
    </View>
    <Text className="font-secondary-500 text-15 text-white">{values.zuzadezaBlurb}</Text>
    <Text
      accessibilityRole="link"
      onPress={() => open()}
      className="font-secondary-600 text-15 text-white underline"
    >
      Visit website
    </Text>
    <Button variant="rer-azez-zuzadeza-primary" onPress={() => open('/zuzadeza')}>
      <Button.Text>Get Involved</Button.Text>
    </Button>
  </View>
);
