import { Pressable, Text } from 'react-native';

import { IonIcon } from '../icons';
import { writeToSupport } from './writeToSupport';

interface Props {
  label?: string;
  /** Tells analytics, in place of the usual event. */
  log?: () => void;
}

/** Where a list of facts ends: whoever knows more can tell the maker. */
export const FeedbackButton = ({ label = 'Did we miss something? Contact support', log }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={() => void writeToSupport(log)}
    className="min-h-12 flex-row items-center justify-center gap-2 rounded-lg bg-background-utilities-gray-green-chip px-4 py-3 active:opacity-70"
  >
    <IonIcon name="chatbubble" size={16} className="text-text-utilities-gray-green-chip" />
    <Text className="font-primary-600 text-15 text-text-utilities-gray-green-chip">
      Did we miss something?
    </Text>
  </Pressable>
);
