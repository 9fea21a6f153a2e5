import { FontAwesome } from '@libs/ui/icons';

import { Muted, Touchable } from '@/journal/trip/shared/controls';

export const AddPhotoTile = (button: { accessibilityLabel: string; onPress: () => void }) => (
  <Touchable
    {...button}
    className="size-24 items-center justify-center gap-1 rounded-xl border border-dashed border-text-neutral-03"
  >
    <FontAwesome name="camera" className="text-20 text-text-neutral-03" />
    <Muted>Add</Muted>
  </Touchable>
);
