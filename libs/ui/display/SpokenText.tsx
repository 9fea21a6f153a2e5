import { useAnnouncement } from '@libs/ui/useAnnouncement';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';

/** Tells what has happened: screen readers say it when it appears, and when it changes. */
export const SpokenText = (props: ComponentProps<typeof Text>) => {
  useAnnouncement(props.children);
  return <Text {...props} />;
};
