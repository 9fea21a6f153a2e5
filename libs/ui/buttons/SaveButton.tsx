import { FilledButton } from './FilledButton';

/** No screen shows it: forms end with `SaveFooterV2`. */
export const SaveButton = ({ onPress }: { onPress: () => void }) => (
  <FilledButton fullWidth onPress={onPress}>
    Save
  </FilledButton>
);
