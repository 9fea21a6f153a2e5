// The form closes before the server has answered. If the answer is no, it comes back with what the user entered.
import { navigationRef } from '@libs/common/app/navigationRef';
import { forgetOnSignOut } from '@libs/data-access/storage/forget';
import { StackActions } from '@react-navigation/native';

import type { JournalFormParams, JournalRoutes, JournalScreenProps } from '@/journal/trip/types';

import type { FormValues } from './formValues';

const refused = new Map<string | undefined, FormValues>();
forgetOnSignOut(() => refused.clear());

export const refusedValues = ({ entryUuid }: JournalFormParams = {}) => refused.get(entryUuid);

/** Only in place of that trip's own screen: a user who has gone on to something else isn't torn from it. */
export const reopenRefused = (entryUuid: string, values: FormValues, params?: JournalFormParams) => {
  const shown = (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined) as
    | JournalScreenProps<keyof JournalRoutes>['route']
    | undefined;
  if (
    shown?.name !== 'JournalDetail' ||
    (shown.params as JournalRoutes['JournalDetail']).entryUuid !== entryUuid
  )
    return;
  refused.set(entryUuid, values);
  navigationRef.dispatch(
    StackActions.replace('JournalForm' satisfies keyof JournalRoutes, { ...params, entryUuid }),
  );
};
