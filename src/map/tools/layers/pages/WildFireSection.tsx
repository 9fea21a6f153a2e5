import { openInAppBrowser } from '@libs/platform/links/inAppBrowser';
import { settings } from '@libs/settings';
import { Pressable, Text, View } from 'react-native';

const site = settings.dataSources.wildfireInfo;

interface Props {
  open?: (address: string) => Promise<unknown>;
  showsAddress?: boolean;
}

/** Says whose data the Canadian fires are, as its licence wants. */
export const WildFireSection = ({ open = openInAppBrowser, showsAddress = false }: Props) => (
  <View className="gap-1">
    <Pressable
      accessibilityRole="link"
      hitSlop={12}
      onPress={() => void open(site)}
      className="self-start active:opacity-70"
    >
      <Text className="font-secondary-700 text-14 text-text-brand-01 underline">
        Open Government License - Canada.
      </Text>
    </Pressable>
    <Text className="font-secondary text-12 text-text-neutral-03">
      Canadian Forest Service. 2022. Canadian Wildland Fire Information System (CWFIS), Natural Resources
      Canada, Canadian Forest Service, Northern Forestry Centre, Edmonton, Alberta.{' '}
      {showsAddress && (
        <Text accessibilityRole="link" onPress={() => void open(site)} className="underline">
          {site}
        </Text>
      )}
    </Text>
  </View>
);
