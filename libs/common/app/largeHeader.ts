import { systemVersion } from '@libs/platform/device/device';
import { platformName } from '@libs/platform/device/platformName';
import type { ColorTokenSet } from '@libs/ui/theme/tokens';

/** From there on the system draws its own large titles and round header buttons. */
export const isIOS26OrLater = platformName === 'ios' && Number.parseFloat(systemVersion) >= 26;

/** Header options for a screen of a native stack. */
export const getConditionalLargeHeaderConfig = ({ themeColors }: { themeColors: ColorTokenSet }) =>
  isIOS26OrLater
    ? {}
    : {
        headerLargeTitle: true,
        headerLargeTitleShadowVisible: false,
        headerLargeTitleStyle: { fontFamily: 'Rubik-SemiBold', color: themeColors['text-neutral-01'] },
      };
