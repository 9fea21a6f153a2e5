import { useState } from 'react';
import { Pressable, ScrollView, Text, TextInput, View } from 'react-native';
import { useStore } from 'zustand';

import { FrontModal } from '../dialogs/FrontModal';
import { recordCall } from './recorder';
import { supportChat } from './supportChatPanel';

const close = () => supportChat.setState({ open: false });

const send = (message: string) => {
  recordCall('supportChat', 'message', message);
  supportChat.setState(({ messages }) => ({ messages: [...messages, message] }));
};

const Composer = () => {
  const [text, setText] = useState('');
  const message = text.trim();
  const submit = () => {
    if (!message) return;
    send(message);
    setText('');
  };
  return (
    <View className="flex-row items-end gap-2 border-t border-border-neutral-04 p-3">
      <TextInput
        accessibilityLabel="Message"
        autoFocus
        className="max-h-32 min-h-11 flex-1 rounded-lg border border-border-neutral-04 px-3 py-2 font-secondary-500 text-16 text-text-neutral-01"
        multiline
        onChangeText={setText}
        numberOfLines={1}
        placeholder="Write a message"
        placeholderTextColorClassName="accent-text-neutral-03"
        value={text}
      />
      <Pressable
        accessibilityRole="button"
        className="min-h-11 justify-center px-3 active:opacity-50 disabled:opacity-40"
        disabled={!message}
        onPress={submit}
      >
        <Text className="font-primary-600 text-16 text-text-brand-02">Send</Text>
      </Pressable>
    </View>
  );
};

export const SupportChatHost = () => {
  const { open, messages } = useStore(supportChat);
  return (
    <FrontModal aria-label="Chat with us" animationType="slide" onRequestClose={close} visible={open}>
      <View className="flex-1 justify-end bg-background-utilities-overlay">
        <View className="h-3/4 w-full max-w-125 self-center overflow-hidden rounded-t-2xl bg-background-neutral-01">
          <View className="flex-row items-center justify-between border-b border-border-neutral-04 py-2 pr-2 pl-4">
            <Text accessibilityRole="header" className="font-primary-600 text-18 text-text-neutral-01">
              Chat with us
            </Text>
            <Pressable
              accessibilityRole="button"
              className="min-h-11 justify-center px-3 active:opacity-50"
              onPress={close}
            >
              <Text className="font-primary-600 text-16 text-text-brand-02">Close</Text>
            </Pressable>
          </View>
          <ScrollView className="flex-1" contentContainerClassName="grow justify-end gap-2 p-4">
            {messages.length === 0 && (
              <Text className="text-center font-secondary-500 text-14 text-text-neutral-02">
                How can we help?
              </Text>
            )}
            {messages.map((message, index) => (
              <View
                key={`${index} ${message}`}
                className="max-w-4/5 self-end rounded-2xl bg-background-brand-01 px-4 py-2"
              >
                <Text className="font-secondary-500 text-16 text-text-brand-on-brand-01">{message}</Text>
              </View>
            ))}
          </ScrollView>
          <Composer />
        </View>
      </View>
    </FrontModal>
  );
};
