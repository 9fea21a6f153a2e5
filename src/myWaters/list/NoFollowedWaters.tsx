import { Button } from '@libs/ui/Button';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { useIsFocused } from '@react-navigation/native';
import { Text, useWindowDimensions, View } from 'react-native';
import { Circle, Path, Rect, Svg } from 'react-native-svg';

import { FocusedTooltip, TutorialTooltip } from '@/account';
import { useTutorialTooltips } from '@/account/model/TutorialTooltipContext';
import { ContentCardFeedTypes, ContentCards } from '@/contentCards';

const hydrograph = 'M20 104C44 104 50 96 66 72S92 40 108 60S132 92 150 84S180 68 200 70';

/** A river's week, with a staff gauge beside it. */
const MyWatersEmptyStateIllustration = () => {
  const colors = useThemeColors();
  const water = colors['text-brand-02'];
  return (
    <Svg width={240} height={150} aria-hidden>
      <Rect width={240} height={150} rx={20} fill={colors['background-neutral-02']} />
      <Rect x={20} y={58} width={180} height={34} fill={colors['text-success-01']} opacity={0.14} />
      <Path d={`${hydrograph}V128H20Z`} fill={water} opacity={0.18} />
      <Path d={hydrograph} stroke={water} strokeWidth={3} strokeLinecap="round" fill="none" />
      <Path
        d="M222 26V128M222 26h-10M222 43h-6M222 60h-10M222 77h-6M222 94h-10M222 111h-6M222 128H20"
        stroke={colors['border-neutral-02']}
        strokeWidth={2}
        strokeLinecap="round"
        fill="none"
      />
      <Circle cx={200} cy={70} r={6} fill={colors['background-neutral-01']} stroke={water} strokeWidth={3} />
    </Svg>
  );
};

export const NoFollowedWaters = ({ onAdd }: { onAdd: () => void }) => {
  const { currentStep } = useTutorialTooltips();
  const isFocused = useIsFocused();
  // On the smallest phones the list's own button would lie over the one below.
  const hasRoomForPicture = useWindowDimensions().height > 600;
  return (
    <View className="grow items-center justify-center gap-4 pt-8">
      {hasRoomForPicture && <MyWatersEmptyStateIllustration />}
      <Text
        accessibilityRole="header"
        className="px-8 text-center font-primary-700 text-20 text-text-neutral-01"
      >
        Add flow stations to monitor conditions in real time
      </Text>
      <Text className="px-8 text-center font-secondary text-15 text-text-neutral-03">
        Track flows, water temps, and weather for all your favorite rivers from one dashboard.
      </Text>
      <View className="w-64 py-2">
        <FocusedTooltip
          isVisible={isFocused && currentStep === 'MYWATERS_INTRO'}
          delay={500}
          content={
            <TutorialTooltip helperText="Build your streamflow dashboard and plan ahead of changing river conditions. View past, current, and forecasted streamflows for all your favorite river gages." />
          }
        >
          <Button fullWidth accessibilityLabel="Build your dashboard" onPress={onAdd}>
            <Button.Text>Build your dashboard</Button.Text>
          </Button>
        </FocusedTooltip>
      </View>
      <ContentCards feed={ContentCardFeedTypes.MyWatersList} />
    </View>
  );
};
