import { ampli } from '@libs/data-access/ampli';
import { useNavigation } from '@react-navigation/native';
import { memo, useMemo, useState } from 'react';
import { Pressable, Text, View } from 'react-native';

import type { ChatEntity } from '@/assistant/model/ChatEntity';
import type { ChatContextInfo, ChatMessage } from '@/assistant/model/messages';
import { POINavigator, WaterBodyNavigator } from '@/assistant/places/entityNavigators';
import { useFetchEntities } from '@/assistant/places/useFetchEntities';

import { EntityLinks } from './EntityLinks';
import { LinkifiedText } from './LinkifiedText';
import { Markdown } from './Markdown';
import { parseAnswer } from './parseAnswer';

const Chip = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    hitSlop={6}
    onPress={onPress}
    className="rounded-full bg-background-neutral-02 px-4 py-2 active:opacity-70"
  >
    <Text className="font-secondary-600 text-14 text-text-neutral-02">{label}</Text>
  </Pressable>
);

const SourcesAndPlaces = ({ contextInfo: { sources = [], ...places } }: { contextInfo: ChatContextInfo }) => {
  const navigation = useNavigation();
  const hasPlaces = Object.values(places).some((list) => list?.length > 0);
  if (sources.length === 0 && !hasPlaces) return null;
  const openSources = () => {
    ampli.chatbotSourcesTapped();
    navigation.navigate('CastwiseSources', { sources });
  };
  const openPlaces = () => {
    ampli.chatbotPlacesTapped();
    navigation.navigate('CastwisePlaces', places);
  };
  return (
    <View className="mt-2 flex-row gap-2">
      {sources.length > 0 && <Chip label="Sources" onPress={openSources} />}
      {hasPlaces && <Chip label="Places" onPress={openPlaces} />}
    </View>
  );
};

const Answer = ({ content, contextInfo }: ChatMessage) => {
  const { entitiesMap } = useFetchEntities(contextInfo);
  const [selected, open] = useState<ChatEntity>();
  const links = useMemo(() => ({ entitiesMap, open }), [entitiesMap]);
  const tokens = useMemo(() => parseAnswer(content), [content]);
  const Navigator = selected?.type === 'poi' ? POINavigator : WaterBodyNavigator;
  return (
    <View className="mb-4">
      <EntityLinks value={links}>
        {tokens ? <Markdown tokens={tokens} /> : <LinkifiedText text={content} />}
      </EntityLinks>
      {contextInfo && <SourcesAndPlaces contextInfo={contextInfo} />}
      {selected && <Navigator uuid={selected.uuid} onComplete={() => open(undefined)} />}
    </View>
  );
};

/** A question, or an answer with the ways to what it drew on. */
export const MessageBubble = memo(({ message }: { message: ChatMessage }) =>
  message.role === 'user' ? (
    <Text selectable className="my-3 font-primary-600 text-18 text-text-neutral-01">
      {message.content}
    </Text>
  ) : (
    <Answer {...message} />
  ),
);
