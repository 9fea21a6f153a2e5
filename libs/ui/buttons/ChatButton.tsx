import { ampli } from '@libs/data-access/ampli';
import { OPENED_INTERCOM } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { openSupportChat } from '@libs/platform/services/supportChat';
import { IonIcon } from '@libs/ui/icons';
import { Text } from '@libs/ui/Text';
import { normalize } from '@libs/ui/theme/normalize';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { Pressable, View } from 'react-native';

interface Props {
  paddingTop?: number;
  paddingBottom?: number;
}

const openChat = async () => {
  try {
    await openSupportChat();
  } catch (error) {
    console.debug('The support chat did not open:', error);
    return;
  }
  Storage.setItem(OPENED_INTERCOM, 'true');
  ampli.settingsChatOpened();
};

/** At the foot of drawers. */
export const ChatButton = ({ paddingTop, paddingBottom = normalize(40, 'height') }: Props) => {
  const { colors, borderRadius, borderWidth } = useStyledTheme();
  return (
    <View className="w-full items-center justify-end gap-2" style={{ paddingTop, paddingBottom }}>
      <Text type="h4" opacity={0.7}>
        Share your thoughts with us!
      </Text>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Contact Support"
        onPress={openChat}
        className="flex-row items-center gap-2 px-4 active:opacity-70"
        style={{
          height: normalize(50, 'height'),
          borderRadius: borderRadius[1],
          borderWidth: borderWidth[0],
          borderColor: colors.primaryLight,
          backgroundColor: colors.drawerBackground,
        }}
      >
        <IonIcon name="chatbubbles-outline" size={25} color={colors.dark} style={{ opacity: 0.7 }} />
        <Text type="p3" opacity={0.7}>
          Contact Support
        </Text>
      </Pressable>
    </View>
  );
};
