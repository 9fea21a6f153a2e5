import { FilledButton } from './FilledButton';

export const SaveButton = ({ onPress }: { onPress: () => void }) => (
  <FilledButton fullWidth onPress={onPress}>
    Save
  </FilledButton>
);
