import { Button } from '@libs/ui/Button';
import { ModalWindow } from '@libs/ui/modals/ModalWindow';
import { Text, View } from 'react-native';

interface Props {
  visible: boolean;
  onAccept: () => void;
  onDecline: () => void;
  /** While the item is being saved. */
  loading: boolean;
  title: string;
  description: string;
}

/** Asks before something that another user shared becomes the user's own. */
export const SharedItemAcceptanceModal = ({
  visible,
  onAccept,
  onDecline,
  loading,
  title,
  description,
}: Props) => (
  <ModalWindow visible={visible} aria-label={title} onRequestClose={onDecline}>
    <View className="flex-1 items-center justify-center bg-background-utilities-overlay">
      <View
        accessibilityViewIsModal
        className="w-[90%] max-w-110 gap-4 rounded-2xl bg-background-neutral-01 p-6 shadow-lg"
      >
        <Text
          accessibilityRole="header"
          className="text-center font-primary-700 text-20 text-text-neutral-01"
        >
          {title}
        </Text>
        <Text className="text-center font-secondary text-16 text-text-neutral-02">{description}</Text>
        <View className="flex-row gap-3">
          <Button variant="neutral-04" className="flex-1" disabled={loading} onPress={onDecline}>
            <Button.Text>Decline</Button.Text>
          </Button>
          <Button
            className="flex-1"
            loading={loading}
            accessibilityHint={loading ? 'Accepting...' : undefined}
            onPress={onAccept}
          >
            {loading ? <Button.ActivityIndicator /> : <Button.Text>Accept</Button.Text>}
          </Button>
        </View>
      </View>
    </View>
  </ModalWindow>
);
