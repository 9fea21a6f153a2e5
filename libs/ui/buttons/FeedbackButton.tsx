import { ampli } from '@libs/data-access/ampli';
import { OPENED_INTERCOM } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { platformName } from '@libs/platform/device/platformName';
import { openInAppBrowser } from '@libs/platform/links/inAppBrowser';
import { openSupportChat } from '@libs/platform/services/supportChat';
import { settings } from '@libs/settings';
import { Pressable, Text } from 'react-native';

import { IonIcon } from '../icons';

interface Props {
  label?: string;
  /** Tells analytics, in place of the usual event. */
  log?: () => void;
}

/** Where a list of facts ends: whoever knows more can tell the maker. */
export const FeedbackButton = ({
  label = 'Did we miss something? Contact support',
  log = () => ampli.settingsChatOpened(),
}: Props) => {
  const write = async () => {
    if (platformName === 'ios') await openSupportChat();
    else void openInAppBrowser(`${settings.dataSources.website}/contact`);
    Storage.setItem(OPENED_INTERCOM, 'true');
    log();
  };
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={() => void write().catch((error) => console.warn('The support chat did not open:', error))}
      className="min-h-12 flex-row items-center justify-center gap-2 rounded-lg bg-background-utilities-gray-green-chip px-4 py-3 active:opacity-70"
    >
      <IonIcon name="chatbubble" size={16} className="text-text-utilities-gray-green-chip" />
      <Text className="font-primary-600 text-15 text-text-utilities-gray-green-chip">
        Did we miss something?
      </Text>
    </Pressable>
  );
};
