import { errorText } from '@libs/data-access/client/errorText';
import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { Awaited, type AwaitedQuery } from '@libs/ui/display/Awaited';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Body, Muted } from './controls';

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
export const Loading = ({ what, children }: { what: string; children: ReactNode }) =>
  useIsOnline() ? (
    <Notice>{children}</Notice>
  ) : (
    <Notice title="You're offline" text={`${what} will show once you're connected again.`} />
  );

/** In place of a trip that isn't at hand. */
export const MissingTrip = ({ query }: { query: AwaitedQuery }) => (
  <Awaited
    what="this trip"
    query={query}
    failedText={`Failed to load journal entry\n${errorText(query.error)}`}
  >
    <Notice title="Entry not found" />
  </Awaited>
);
