import { isIOS26OrLater } from '@libs/platform/device/isIOS26OrLater';
import type { ColorTokenSet } from '@libs/ui/theme/tokens';

/** Header options for a screen of a native stack. */
export const getConditionalLargeHeaderConfig = ({ themeColors }: { themeColors: ColorTokenSet }) =>
  isIOS26OrLater
    ? {}
    : {
        headerLargeTitle: true,
        headerLargeTitleShadowVisible: false,
        headerLargeTitleStyle: { fontFamily: 'Rubik-SemiBold', color: themeColors['text-neutral-01'] },
      };
