import { platformName } from '@libs/platform/device/platformName';
import { CloseButton } from '@libs/ui/buttons/CloseButton';
import { BlurredBackground } from '@libs/ui/display/BlurredBackground';
import { SectionHeader } from '@libs/ui/forms/FormKit';
import { ModalWindow } from '@libs/ui/modals/ModalWindow';
import { Button } from '@libs/ui/UiKit';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

interface Props {
  visible: boolean;
  handleClose?: () => void;
}

const Notice = ({
  visible,
  handleClose,
  title,
  texts,
  children,
}: Props & { title: string; texts: string[]; children: ReactNode }) =>
  visible && (
    <ModalWindow animationType="fade" aria-label={title} onRequestClose={handleClose}>
      <View className="flex-1 items-center justify-center bg-black/20 p-6">
        <BlurredBackground
          blurType="regular"
          blurAmount={1}
          androidBgColor="#000"
          opacity={platformName === 'ios' ? 0.2 : 0.5}
          roundedBorders={false}
        />
        <View className="w-full max-w-110 gap-3 rounded-2xl bg-background-neutral-01 p-5">
          <SectionHeader>{title}</SectionHeader>
          {texts.map((text) => (
            <Text key={text} className="font-secondary-500 text-sm text-text-neutral-02">
              {text}
            </Text>
          ))}
          {children}
        </View>
      </View>
    </ModalWindow>
  );

export const FishMeasuringToolBetaModal = (props: Props) => (
  <Notice
    {...props}
    title="Beta Feature"
    texts={[
      'This feature is currently only for Trout species and is still in the learning phase.',
      'To help make it more accurate for future catches, manually measure your fish and adjust the estimated length to match.',
    ]}
  >
    <Button fullWidth onPress={props.handleClose}>
      <Button.Text>Done</Button.Text>
    </Button>
  </Notice>
);

export const WaterColumnInfoModal = (props: Props) => (
  <Notice
    {...props}
    title="Water column"
    texts={[
      'Where in the water did the fish eat? Simply put, how deep—or not—were you fishing? Use the slider to log whether the take was on the surface, mid-depth, or near the bottom. This helps reveal feeding patterns and dial in your future approach.',
    ]}
  >
    {props.handleClose && <CloseButton onClose={props.handleClose} />}
  </Notice>
);
