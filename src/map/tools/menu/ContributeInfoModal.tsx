import { CloseButton } from '@libs/ui/buttons/CloseButton';
import { CreateActionButton } from '@libs/ui/buttons/CreateActionButton';
import { BlurredBackground } from '@libs/ui/display/BlurredBackground';
import { MaterialCommunityIcon, type MaterialCommunityIconName } from '@libs/ui/icons';
import { ModalWindow } from '@libs/ui/modals/ModalWindow';
import { Text, View } from 'react-native';

const TITLE = 'What are you contributing?';

interface ChoiceProps {
  text: string;
  icon: MaterialCommunityIconName;
  onPress: () => void;
}

const Choice = ({ text, icon, onPress }: ChoiceProps) => (
  <CreateActionButton
    fullWidth
    leftAlignIcon
    text={text}
    icon={<MaterialCommunityIcon name={icon} size={25} className="text-text-brand-02" />}
    onPress={onPress}
  />
);

interface Props {
  visible: boolean;
  onClose?: () => void;
  onContributeWaypoint: () => void;
  onContributeRoute: () => void;
}

/** Asks what the user wants to add to everybody's map. */
export const ContributeInfoModal = ({ visible, onClose, onContributeWaypoint, onContributeRoute }: Props) => (
  <ModalWindow visible={visible} aria-label={TITLE} onRequestClose={onClose}>
    <View className="flex-1 items-center justify-center">
      <BlurredBackground
        blurType="regular"
        blurAmount={1}
        androidBgColor="#000000"
        opacity={0.5}
        roundedBorders={false}
      />
      <View className="w-9/10 max-w-110 items-center gap-6 rounded-2xl bg-background-neutral-01 px-4 pt-12 pb-8 shadow-lg">
        {onClose && <CloseButton onClose={onClose} />}
        <Text
          accessibilityRole="header"
          className="text-center font-primary-700 text-[28px] text-text-neutral-01"
        >
          {TITLE}
        </Text>
        <View className="w-4/5 gap-3">
          <Choice text="Waypoint" icon="map-marker-plus-outline" onPress={onContributeWaypoint} />
          <Choice text="Route" icon="map-marker-path" onPress={onContributeRoute} />
        </View>
      </View>
    </View>
  </ModalWindow>
);
