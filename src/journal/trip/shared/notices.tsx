import { errorText } from '@libs/data-access/client/errorText';
import { useIsOnline } from '@libs/platform/network/useIsOnline';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Body, Muted, Spinner, TextButton } from './controls';

/** Stands where a list or a page would be. */
export const Notice = ({
  title,
  text,
  children,
}: {
  title?: string;
  text?: string;
  children?: ReactNode;
}) => (
  <View className="grow items-center justify-center gap-2 p-8">
    {!!title && <Body className="text-center">{title}</Body>}
    {!!text && <Muted className="text-center">{text}</Muted>}
    {children}
  </View>
);

/** Without a signal a request waits for one, and a spinner would promise too much. */
export const Loading = ({ what, children }: { what: string; children?: ReactNode }) =>
  useIsOnline() ? (
    <Notice>{children ?? <Spinner size="large" />}</Notice>
  ) : (
    <Notice title="You're offline" text={`${what} will show once you're connected again.`} />
  );

export const Failure = ({ title, error, retry }: { title: string; error: unknown; retry: () => void }) => (
  <Notice title={title} text={errorText(error)}>
    <TextButton text="Try again" onPress={retry} className="mt-2" />
  </Notice>
);

/** In place of a trip that isn't at hand. */
export const MissingTrip = ({
  loading,
  error,
  retry,
}: {
  loading: boolean;
  error?: unknown;
  retry: () => void;
}) => {
  if (loading) return <Loading what="This trip" />;
  if (error) return <Failure title="Failed to load journal entry" error={error} retry={retry} />;
  return <Notice title="Entry not found" />;
};
