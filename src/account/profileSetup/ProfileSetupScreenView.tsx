import { platformName } from '@libs/platform/device/platformName';
import { FormScrollView } from '@libs/ui/forms/FormScrollView';
import { AvatarButton } from '@libs/ui/profile/AvatarButton';
import { ProfileFields, type ProfileValues } from '@libs/ui/profile/ProfileFields';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { Button, FontAwesome } from '@libs/ui/UiKit';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useScrollHint } from './useScrollHint';

interface Props {
  values: ProfileValues;
  avatarUrl: string | null;
  isUploading: boolean;
  isSaving: boolean;
  onChange: (changed: Partial<ProfileValues>) => void;
  onAvatarPress: () => void;
  onSave: () => void;
  onSkip: () => void;
}

const ScrollHint = ({ bottom }: { bottom: number }) => {
  const page = useThemeColors()['background-neutral-02'];
  return (
    <View aria-hidden pointerEvents="none" className="absolute inset-x-0 items-center" style={{ bottom }}>
      <LinearGradient colors={[`${page}00`, page]} style={{ width: '100%', height: 48 }} />
      <View className="w-full items-center bg-background-neutral-02 pb-1">
        <FontAwesome name="chevron-down" className="text-12 text-text-neutral-04" />
      </View>
    </View>
  );
};

export const ProfileSetupScreenView = ({
  values,
  avatarUrl,
  isUploading,
  isSaving,
  onChange,
  onAvatarPress,
  onSave,
  onSkip,
}: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  const [footerHeight, setFooterHeight] = useState(100);
  const { showScrollHint, ...scrolling } = useScrollHint();
  const { firstName, lastName } = values;
  const hasNames = !!firstName.trim() && !!lastName.trim();
  return (
    <View className="flex-1 bg-background-neutral-02">
      <FormScrollView {...scrolling} bottomSpace={footerHeight + 24 - bottom} isBusy={isSaving}>
        <View
          className="w-full max-w-160 gap-6 self-center px-6"
          style={{ paddingTop: platformName === 'ios' ? 32 : Math.max(top + 16, 32) }}
        >
          <View className="gap-1">
            <Text accessibilityRole="header" className="font-primary-600 text-24 text-text-neutral-01">
              Set up your profile
            </Text>
            <Text className="font-secondary text-16 text-text-neutral-03">
              Tell the paddling community about yourself
            </Text>
          </View>
          <AvatarButton
            avatarUrl={avatarUrl}
            firstName={firstName}
            lastName={lastName}
            badge="Add"
            accessibilityLabel="Add profile photo"
            isUploading={isUploading}
            onPress={onAvatarPress}
          />
          <ProfileFields values={values} onChange={onChange} needsNames />
        </View>
      </FormScrollView>
      {showScrollHint && <ScrollHint bottom={footerHeight} />}
      <View
        className="absolute inset-x-0 bottom-0 border-t border-border-neutral-04 bg-background-neutral-02 pt-3"
        style={{ paddingBottom: bottom + 12 }}
        onLayout={(event) => setFooterHeight(event.nativeEvent.layout.height)}
      >
        <View className="w-full max-w-160 gap-1 self-center px-6">
          <Button
            size="large"
            fullWidth
            accessibilityLabel="Continue with profile setup"
            disabled={!hasNames || isSaving}
            onPress={onSave}
          >
            <Button.Text>{isSaving ? 'Saving...' : 'Continue'}</Button.Text>
          </Button>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Skip profile setup"
            onPress={onSkip}
            className="min-h-11 items-center justify-center active:opacity-70"
          >
            <Text className="font-secondary-600 text-16 text-text-neutral-02">Skip for now</Text>
          </Pressable>
        </View>
      </View>
    </View>
  );
};
