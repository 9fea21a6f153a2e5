import { PlatformSwitch } from '@libs/ui/inputs/toggle/PlatformSwitch';
import { Keyboard, Pressable, View } from 'react-native';

import { Body } from '@/journal/trip/shared/controls';

interface RowProps {
  label: string;
  accessibilityLabel: string;
  value: boolean;
  onChange: (value: boolean) => void;
}

const SwitchRow = ({ label, onChange, ...toggle }: RowProps) => (
  <View className="min-h-10 flex-row items-center justify-between">
    <Body>{label}</Body>
    <PlatformSwitch
      {...toggle}
      onValueChange={(value) => {
        Keyboard.dismiss();
        onChange(value);
      }}
    />
  </View>
);

interface Props {
  isPublic: boolean;
  onShare: (isPublic: boolean) => void;
  /** Undefined without a route. */
  isContributed?: boolean;
  onContribute: (isContributed: boolean) => void;
}

/** The tab bar below it keeps the phone's edge free. */
export const SharingFooter = ({ isPublic, onShare, isContributed, onContribute }: Props) => (
  <Pressable
    accessible={false}
    tabIndex={-1}
    onPress={Keyboard.dismiss}
    className="border-t border-border-neutral-01 px-4 py-2"
  >
    <SwitchRow
      label="Share to feed"
      accessibilityLabel="Share this entry to the community feed"
      value={isPublic}
      onChange={onShare}
    />
    {isContributed !== undefined && (
      <SwitchRow
        label="Contribute route"
        accessibilityLabel="Submit this route to the community route library"
        value={isContributed}
        onChange={onContribute}
      />
    )}
  </Pressable>
);
