import { Button } from '@libs/ui/Button';
import { normalize } from '@libs/ui/theme/normalize';
import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export const HazardPlacementBar = ({
  onConfirm,
  onCancel,
}: {
  onConfirm: () => void;
  onCancel: () => void;
}) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      pointerEvents="box-none"
      className="absolute inset-0 items-center justify-end px-4"
      style={{ paddingBottom: Math.max(bottom, 20) + normalize(112, 'height') }}
    >
      <View className="w-full max-w-120 gap-3 rounded-xl bg-background-neutral-01 p-4 shadow-md">
        <Text className="text-center font-primary-600 text-15 text-text-neutral-01">
          Move the map so the crosshair is on the hazard
        </Text>
        <View className="flex-row gap-3">
          <Button variant="subtle-02" className="flex-1" accessibilityLabel="Cancel" onPress={onCancel}>
            <Button.Text>Cancel</Button.Text>
          </Button>
          <Button className="flex-1" accessibilityLabel="Report hazard here" onPress={onConfirm}>
            <Button.Text>Report here</Button.Text>
          </Button>
        </View>
      </View>
    </View>
  );
};
