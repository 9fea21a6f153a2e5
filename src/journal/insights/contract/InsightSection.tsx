import { MaterialCommunityIcon } from '@libs/ui/icons';
import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';

import { type CardProps, INSIGHT_TITLES, type InsightType } from './insightTypes';

export const Strong = ({ children }: { children: string }) => (
  <Text className="font-secondary-800 text-text-neutral-01">{children}</Text>
);

/** "Your most productive month is **March**"; nothing without an answer. */
export const finding = (opening: string, answer?: string) =>
  !!answer && (
    <>
      {`Your most productive ${opening} `}
      <Strong>{answer}</Strong>
    </>
  );

/** What a card says while no catch knows its measure. */
export const askFor = (data: string) =>
  `Add more journal entries with ${data} data to see your most productive conditions`;

interface Props {
  id: InsightType;
  insight: ReactNode;
  onPress: CardProps['onPress'];
  /** The chart. */
  children: ReactNode;
}

/** The frame of an insight's card. */
export const InsightSection = ({ id, insight, onPress, children }: Props) => (
  <View className="mx-4 rounded-xl bg-background-neutral-02">
    <Pressable
      accessibilityRole="button"
      onPress={() => onPress(id)}
      className="min-h-12 flex-row items-center border-b border-border-neutral-02 py-2 pr-2 pl-4 active:opacity-60"
    >
      <Text className="flex-1 font-primary-600 text-16 text-text-brand-01">{INSIGHT_TITLES[id]}</Text>
      <MaterialCommunityIcon name="chevron-right" size={24} className="text-text-neutral-03" />
    </Pressable>
    <View className="min-h-48 gap-3 p-4">
      <Text className="font-secondary-600 text-14 text-text-neutral-02">{insight}</Text>
      {children}
    </View>
  </View>
);
