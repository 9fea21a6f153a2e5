import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

interface Props {
  subTitle?: ReactNode;
  subIcon?: ReactNode;
  subComponent?: ReactNode;
  /** At the end of the line. */
  tag?: ReactNode;
}

/** The line under a drawer's title. */
export const HeaderSubtitle = ({ subTitle, subIcon, subComponent, tag }: Props) => (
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
    {tag}
  </View>
);
