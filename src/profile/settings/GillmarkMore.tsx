import { navigateToDashboardJournal } from '@libs/common/app/dashboardNavigation';
import { GILLMARK_BANNER_DISMISSED, OPTED_IN_GILLMARK } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { settings } from '@libs/settings';
import { TextLink } from '@libs/ui/buttons/TextLink';
import { OptInGillmarkSwitch } from '@libs/ui/inputs/toggle/OptInGillmarkSwitch';
import { Text, View } from 'react-native';

import { Hint, Page } from '@/profile/parts/Page';

import { useStoredSwitch } from './useStoredSwitch';

/** Joins or leaves the photo programme. The catch form reads the choice. */
export const GillmarkMore = () => {
  const { value, onValueChange } = useStoredSwitch(OPTED_IN_GILLMARK);
  const change = (isOn: boolean) => {
    onValueChange(isOn);
    if (isOn) Storage.setItem(GILLMARK_BANNER_DISMISSED, 'true');
  };
  return (
    <Page>
      <Text accessibilityRole="header" className="font-primary-600 text-24 text-text-neutral-01">
        Gillmark Program
      </Text>
      <Hint className="text-16">
        Help scientists track the movement of individual fish, as well as their survival, and growth over
        time.
      </Hint>
      <OptInGillmarkSwitch value={value} onValueChange={change} />
      <View className="mt-auto">
        <Hint>
          By opting in, you agree to submit all applicable trout photos from your journal to the Gillmark
          Program.
        </Hint>
        {settings.brand.journal === 'catches' && (
          <TextLink
            label="Learn more."
            onPress={() => navigateToDashboardJournal({ screen: 'OptInGillmark' })}
            className="self-start py-1"
          />
        )}
      </View>
    </Page>
  );
};
