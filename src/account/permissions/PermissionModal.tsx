import type { Picture } from '@libs/ui/assets/picture';
import { Button } from '@libs/ui/Button';
import { CloseButton } from '@libs/ui/buttons/CloseButton';
import { BlurredBackground } from '@libs/ui/display/BlurredBackground';
import { ModalWindow } from '@libs/ui/modals/ModalWindow';
import { normalize } from '@libs/ui/theme/normalize';
import type { StyledThemeColor } from '@libs/ui/theme/styled/StyledTheme';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { ThemeScope } from '@libs/ui/theme/ThemeScope';
import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';

interface Props {
  /** Fills the card behind the text. */
  BackgroundImg: Picture;
  title: string;
  titleColor?: StyledThemeColor;
  description: string;
  /** What to tap in the system's question that comes next. */
  ctaString: string;
  nextTitle?: string;
  onNext: () => void;
  /** Without it the user can only go on. */
  onClose?: () => void;
  /** Before `onClose`, by the cross. */
  onDismiss?: () => void;
  /** Before `onClose`, by "Maybe Later". */
  onMaybeLater?: () => void;
  visible?: boolean;
}

/** Says why a permission is wanted, before the system asks for it. */
export const PermissionModal = ({
  BackgroundImg,
  title,
  titleColor = 'alwaysLight',
  description,
  ctaString,
  nextTitle = 'Allow',
  onNext,
  onClose,
  onDismiss,
  onMaybeLater,
  visible = true,
}: Props) => {
  const { colors } = useStyledTheme();
  const { height } = useWindowDimensions();
  return (
    <ModalWindow visible={visible} aria-label={title} onRequestClose={onClose}>
      <BlurredBackground
        blurType="regular"
        blurAmount={1}
        roundedBorders={false}
        androidBgColor={colors.alwaysBlack}
        opacity={0.5}
      />
      {/* The card is a dark picture in either scheme: so must its buttons and focus rings be. */}
      <ThemeScope scheme="dark">
        <View className="flex-1 items-center justify-center">
          <View
            accessibilityViewIsModal
            className="h-[65%] w-[90%] max-w-110 overflow-hidden rounded-3xl bg-background-brand-02"
            // Room for the text below the picture's sign, and no more than there is.
            style={{ minHeight: Math.min(normalize(650, 'height'), height * 0.95) }}
          >
            <BackgroundImg resizeMode="cover" style={[StyleSheet.absoluteFill, styles.fill]} />
            <LinearGradient
              pointerEvents="none"
              colors={['#00000066', '#00000000', '#00000099', '#000000CC']}
              locations={[0, 0.3, 0.6, 1]}
              style={StyleSheet.absoluteFill}
            />
            <ScrollView contentContainerClassName="grow justify-between gap-6 px-5 pt-12 pb-6">
              <Text
                accessibilityRole="header"
                // On a small phone "Notifications" has no more room.
                maxFontSizeMultiplier={1.15}
                className="text-center font-primary-700 text-32"
                style={[styles.shadow, { color: colors[titleColor] }]}
              >
                {title}
              </Text>
              <View className="gap-4">
                <Text className="text-center font-secondary-600 text-16 text-text-neutral-01-light">
                  {description}
                </Text>
                <Text className="text-center font-secondary text-14 text-text-neutral-01-light">
                  {ctaString}
                </Text>
                <View className="flex-row gap-3">
                  {onClose && (
                    <Button
                      variant="subtle-01"
                      className="flex-1 border-text-neutral-01-light"
                      onPress={() => {
                        onMaybeLater?.();
                        onClose();
                      }}
                    >
                      <Button.Text className="text-text-neutral-01-light">Maybe Later</Button.Text>
                    </Button>
                  )}
                  <Button className="flex-1" onPress={onNext}>
                    <Button.Text>{nextTitle}</Button.Text>
                  </Button>
                </View>
              </View>
            </ScrollView>
            {onClose && (
              <CloseButton
                onClose={() => {
                  onDismiss?.();
                  onClose();
                }}
              />
            )}
          </View>
        </View>
      </ThemeScope>
    </ModalWindow>
  );
};

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%' },
  shadow: { textShadowColor: '#000000B3', textShadowOffset: { width: 0, height: 1 }, textShadowRadius: 8 },
});
