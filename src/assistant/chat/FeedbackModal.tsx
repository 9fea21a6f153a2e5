import { ampli } from '@libs/data-access/ampli';
import { showAlert } from '@libs/platform/dialogs/dialogs';
import { Button } from '@libs/ui/Button';
import { NavigationClose } from '@libs/ui/buttons/HeaderButtons';
import { cn } from '@libs/ui/cn';
import { FormScrollView } from '@libs/ui/forms/FormScrollView';
import { MaterialIcon } from '@libs/ui/icons';
import { CustomTextInputField } from '@libs/ui/inputs/textField/CustomTextInputField';
import { ModalWindow } from '@libs/ui/modals/ModalWindow';
import { useEffect, useRef, useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSendFeedback } from './useSendFeedback';

const FEEDBACK_OPTIONS = [
  { value: 'inaccurate', label: 'Inaccurate' },
  { value: 'out-of-date', label: 'Out Of Date' },
  { value: 'not-helpful', label: "This Isn't Helpful" },
  { value: 'too-short', label: 'Too Short' },
  { value: 'harmful', label: 'Harmful' },
];

const Option = ({ label, isChosen, onPress }: { label: string; isChosen: boolean; onPress: () => void }) => (
  <Pressable
    role="radio"
    aria-checked={isChosen}
    onPress={onPress}
    className={cn(
      'min-h-12 flex-row items-center justify-between rounded-xl border px-4',
      isChosen ? 'border-border-accent-01' : 'border-border-neutral-04',
    )}
  >
    <Text
      className={cn('font-secondary-600 text-16', isChosen ? 'text-text-accent-01' : 'text-text-neutral-02')}
    >
      {label}
    </Text>
    <MaterialIcon
      name={isChosen ? 'radio-button-checked' : 'radio-button-unchecked'}
      size={22}
      className={isChosen ? 'text-icon-accent-01' : 'text-icon-neutral-03'}
    />
  </Pressable>
);

interface Props {
  visible: boolean;
  onClose: () => void;
  conversationId?: string;
  isPositive?: boolean;
}

/** What was wrong with the answers. What was entered stays until it has been sent. */
export const FeedbackModal = ({ visible, onClose, conversationId, isPositive = false }: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  const [option, setOption] = useState<string | null>(null);
  const [comment, setComment] = useState('');
  const { send, isSending } = useSendFeedback();
  const latest = useRef({ option, comment });
  useEffect(() => {
    latest.current = { option, comment };
  }, [option, comment]);

  const submit = async () => {
    const feedback = comment.trim() || null;
    if (!conversationId) return void showAlert('Error', 'Missing conversation ID');
    if (!option && !feedback)
      return void showAlert('Please provide feedback', 'Select an option or write a comment');
    const outcome = await send({
      conversationId,
      isPositiveOrNegative: isPositive,
      cannedFeedback: option,
      feedback,
    });
    if (outcome === 'failed') void showAlert('Error', 'Failed to submit feedback. Please try again.');
    if (outcome !== 'sent') return;
    ampli.chatbotFeedbackSubmitted();
    // What the user has changed meanwhile is still to be sent.
    if (latest.current.option !== option || latest.current.comment !== comment) return;
    onClose();
    setOption(null);
    setComment('');
  };

  return (
    <ModalWindow
      visible={visible}
      animationType="slide"
      aria-label="Help us improve"
      onRequestClose={onClose}
    >
      <View
        className="flex-1 bg-background-neutral-01"
        style={{ paddingTop: top, paddingBottom: bottom + 38 }}
      >
        <View className="mt-2 h-1 w-10 self-center rounded-full bg-background-neutral-04" />
        <View className="items-end px-2">
          <NavigationClose onPress={onClose} />
        </View>
        <FormScrollView>
          <View className="gap-3 px-5 pb-4">
            <Text accessibilityRole="header" className="font-primary-700 text-24 text-text-neutral-01">
              Help us improve
            </Text>
            <Text className="font-secondary text-16 text-text-neutral-02">
              Your input helps us fix it faster
            </Text>
            <CustomTextInputField
              designType="filled"
              hideLabel
              noShadow
              multiline
              numberOfLines={5}
              autoCapitalize="sentences"
              containerStyle={{ height: 120 }}
              placeholder="What was wrong or missing?"
              value={comment}
              onChangeText={setComment}
            />
            <Text className="mt-2 font-secondary-700 text-16 text-text-neutral-01">
              What best describes the issue?
            </Text>
            <View role="radiogroup" className="gap-2">
              {FEEDBACK_OPTIONS.map(({ value, label }) => (
                <Option
                  key={value}
                  label={label}
                  isChosen={value === option}
                  onPress={() => setOption(value)}
                />
              ))}
            </View>
          </View>
        </FormScrollView>
        <Button colorScheme="secondary" className="mx-5" loading={isSending} onPress={submit}>
          {isSending ? <Button.ActivityIndicator /> : <Button.Text>Submit Feedback</Button.Text>}
        </Button>
      </View>
    </ModalWindow>
  );
};
