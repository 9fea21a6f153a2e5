import { Text } from 'react-native';

/** Where a list has nothing. */
export const EmptyText = ({ children }: { children: string }) => (
  <Text className="px-4 py-8 text-center font-secondary text-15 text-text-neutral-03">{children}</Text>
);
