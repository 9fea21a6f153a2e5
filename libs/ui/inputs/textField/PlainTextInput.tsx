import { HiddenInReplays } from '@libs/platform/services/crashReports';
import { type ComponentPropsWithRef, useContext } from 'react';
import { TextInput } from 'react-native';

import { ErrorIdContext } from './ErrorIdContext';

/** A text input without a look of its own, for rows that have theirs. */
export const PlainTextInput = (props: ComponentPropsWithRef<typeof TextInput>) => (
  <HiddenInReplays style={{ flexGrow: 1, flexShrink: 1 }}>
    <TextInput aria-describedby={useContext(ErrorIdContext)} {...props} />
  </HiddenInReplays>
);
