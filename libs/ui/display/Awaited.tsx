import { useIsOnline } from '@libs/platform/network/useIsOnline';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { EmptyText } from './EmptyText';
import { LoadNotice } from './LoadNotice';
import { Spinner } from './Spinner';

export interface AwaitedQuery {
  /** What is known. A record that is null may only be missing on this phone: leave it out. */
  data?: unknown;
  loading: boolean;
  error?: unknown;
  refetch: () => Promise<unknown>;
}

interface Props {
  /** "your groups", "this trip" */
  what: string;
  /** Whole, so that nobody forgets its error. */
  query: AwaitedQuery;
  /** Where a failure has words of its own. */
  failedText?: string;
  /** A button below, once nothing is on its way. */
  action?: ReactNode;
  /** Said once the server has answered, and there is nothing. */
  children: ReactNode;
}

/** Stands for a list or a page that isn't there: on its way, out of reach, failed, or known to be empty. */
export const Awaited = ({ what, query, failedText, action, children }: Props) => {
  const { data, loading, error, refetch } = query;
  const isOnline = useIsOnline();
  if (loading && isOnline) return <Spinner size="large" label={`Loading ${what}`} className="grow p-4" />;
  const empty = typeof children === 'string' ? <EmptyText>{children}</EmptyText> : children;
  // Another failure comes back as the query's error.
  const retry = () => void refetch().catch(() => undefined);
  return (
    <View className="grow justify-center">
      {data || (!loading && !error) ? (
        empty
      ) : (
        <View className="p-4">
          <LoadNotice what={what} loading={loading} error={error} failedText={failedText} retry={retry} />
        </View>
      )}
      {action && <View className="items-center">{action}</View>}
    </View>
  );
};
