import { Button } from '@libs/ui/Button';
import { GlyphButton } from '@libs/ui/buttons/GlyphButton';
import { View } from 'react-native';

import { CardModal } from '@/journal/trip/shared/CardModal';
import { Heading, Muted } from '@/journal/trip/shared/controls';

interface Props {
  onClose: () => void;
  onKeepPrivate: () => void;
  onShare: () => void;
}

export const SharePrompt = ({ onClose, onKeepPrivate, onShare }: Props) => (
  <CardModal
    onClose={onClose}
    label="Share to the community?"
    dismissLabel="Dismiss share prompt"
    className="gap-3 p-5"
  >
    <View className="flex-row items-center gap-2">
      <Heading className="flex-1 text-18">Share to the community?</Heading>
      <GlyphButton icon="xmark" accessibilityLabel="Close without saving" onPress={onClose} />
    </View>
    <Muted className="text-15 text-text-neutral-02">
      Posting your trip report to the community feed helps other paddlers. Want to share it?
    </Muted>
    <View className="flex-row gap-3 pt-2">
      <Button
        variant="subtle-02"
        className="flex-1"
        accessibilityLabel="Not now, keep this entry private"
        onPress={onKeepPrivate}
      >
        <Button.Text>Not now</Button.Text>
      </Button>
      <Button className="flex-1" accessibilityLabel="Share this entry to the community" onPress={onShare}>
        <Button.Text>Share</Button.Text>
      </Button>
    </View>
  </CardModal>
);
