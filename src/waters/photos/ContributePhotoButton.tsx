import { Button } from '@libs/ui/Button';
import { FontAwesome } from '@libs/ui/icons';

interface Props {
  onPress: () => void;
  text?: string;
}

/**
 * For a page without a strip of photos, which has a button of its own. No screen shows it: they use
 * `ContributeButton`.
 */
export const ContributePhotoButton = ({ onPress, text = 'Contribute photos' }: Props) => (
  <Button variant="subtle-01" onPress={onPress}>
    <Button.Icon icon={(icon) => <FontAwesome {...icon} name="camera" />} />
    <Button.Text>{text}</Button.Text>
  </Button>
);
