import { Pressable, ScrollView, Text, View } from 'react-native';

import { AboveKeyboard } from '@/assistant/AboveKeyboard';
import { ChatInput } from '@/assistant/chat/ChatInput';

import { Emblem } from './Emblem';

const samplePrompts = [
  'Where can I paddle near me?',
  'Help me find a multi-day paddling trip near me.',
  'Help me find paddling routes near me.',
];

const BetaBadge = () => (
  <View className="mt-2 rounded-full px-3 py-1" style={{ backgroundColor: 'rgba(52, 211, 153, 0.15)' }}>
    <Text className="font-secondary-600 text-12 text-text-accent-01">Beta</Text>
  </View>
);

const SamplePromptButton = ({ prompt, onPress }: { prompt: string; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    className="w-50 justify-center rounded-xl bg-background-neutral-02 p-4 active:opacity-70"
  >
    <Text numberOfLines={2} className="font-secondary-600 text-14 text-text-accent-01">
      {prompt}
    </Text>
  </Pressable>
);

interface Props {
  inputText: string;
  onInputTextChange: (text: string) => void;
  onSendMessage: () => void;
  onPromptPress: (prompt: string) => void;
}

export const CastwiseView = ({ inputText, onInputTextChange, onSendMessage, onPromptPress }: Props) => (
  <AboveKeyboard>
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerClassName="grow justify-center py-4">
      <View className="items-center px-6">
        <Emblem />
        <Text
          accessibilityRole="header"
          className="mt-4 font-secondary-900 text-[35px] leading-[40px] tracking-[0.5px] text-text-neutral-01"
        >
          CASTWISE
        </Text>
        <Text className="font-primary-700 text-[23px] tracking-[1.4px] text-text-accent-01">CHAT</Text>
        <BetaBadge />
        <Text className="mt-5 text-center font-secondary-700 text-18 text-text-neutral-02">
          Your Paddling Questions, Answered.
        </Text>
        <Text className="mt-2 text-center font-secondary text-15 leading-[22px] text-text-neutral-02">
          Chat helps you plan trips, understand conditions, and get clear answers fast. Find places to paddle,
          water levels, routes, put-ins, take-outs, and more.
        </Text>
        <Text className="mt-6 mb-3 text-center font-secondary text-14 text-text-neutral-03">
          Not sure where to start? Try one of these:
        </Text>
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={{ flexGrow: 0 }}
        contentContainerClassName="gap-3 px-4"
      >
        {samplePrompts.map((prompt) => (
          <SamplePromptButton key={prompt} prompt={prompt} onPress={() => onPromptPress(prompt)} />
        ))}
      </ScrollView>
    </ScrollView>
    <ChatInput
      isCompact
      placeholder="Ask anything"
      value={inputText}
      onChangeText={onInputTextChange}
      onSendPress={onSendMessage}
    />
  </AboveKeyboard>
);
