import { getDifficultyIcon } from '@libs/ui/display/getDifficultyIcon';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

interface Props {
  subTitle?: ReactNode;
  subIcon?: ReactNode;
  subComponent?: ReactNode;
  /** From 1 to 5. */
  difficultyRating?: number;
  /** At the end of the line. */
  tag?: ReactNode;
}

const Difficulty = ({ level }: { level: number }) => (
  <View className="ml-auto flex-row items-center gap-1">
    {getDifficultyIcon(level, useThemeColors()['text-brand-01'])}
    <Text className="font-secondary text-xs text-text-neutral-02">Difficulty</Text>
  </View>
);

/** The line under a drawer's title. */
export const HeaderSubtitle = ({ subTitle, subIcon, subComponent, difficultyRating, tag }: Props) => (
  <View className="flex-row items-center gap-2 px-4 pb-3">
    {subIcon}
    {typeof subTitle === 'string' ? (
      <Text numberOfLines={1} className="shrink font-secondary text-xs text-text-neutral-02">
        {subTitle}
      </Text>
    ) : (
      subTitle
    )}
    {subComponent}
    {!!difficultyRating && <Difficulty level={difficultyRating} />}
    {tag}
  </View>
);
