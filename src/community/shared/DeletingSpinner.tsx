import { Spinner } from '@libs/ui/display/Spinner';
import { View } from 'react-native';

/** Over the page of what is being deleted: on a weak signal the server's answer takes a while. */
export const DeletingSpinner = () => (
  <View pointerEvents="none" className="absolute inset-0 items-center justify-center">
    <Spinner size="large" label="Deleting" />
  </View>
);
