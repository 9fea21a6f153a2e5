import { LabelButton } from '@libs/ui/buttons/LabelButton';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ListLoading } from './Spinner';
import { EmptyText } from './texts';

interface Props {
  /** "groups" */
  what: string;
  query: { data?: unknown; loading: boolean; error?: unknown; refetch: () => Promise<unknown> };
  children: ReactNode;
}

/** Says that a list is empty only once that is known. Until then it says why nothing is there. */
export const EmptyOnceLoaded = ({ what, query: { data, loading, error, refetch }, children }: Props) => {
  if (!data && loading) return <ListLoading what={what} />;
  if (data || !error) return typeof children === 'string' ? <EmptyText>{children}</EmptyText> : children;
  const retry = () => void refetch();
  return (
    <View className="items-center pb-4">
      <EmptyText>{`Unable to load ${what}. Please try again.`}</EmptyText>
      <LabelButton label="Try again" variant="subtle-01" size="small" onPress={retry} />
    </View>
  );
};
