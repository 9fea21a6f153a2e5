import { useWindowDimensions, type ViewStyle } from 'react-native';

export const useContainerStyles = (): ViewStyle => ({
  padding: 0,
  margin: 10,
  display: 'flex',
  overflow: 'hidden',
  borderRadius: 8,
  maxWidth: useWindowDimensions().width * 0.95,
});
