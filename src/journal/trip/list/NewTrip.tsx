import { navigateToDashboardMap } from '@libs/common/app/dashboardNavigation';
import { tdAmpli } from '@libs/data-access/ampli';
import { FAB } from '@libs/ui/buttons/FAB';
import { useState } from 'react';

import type { JournalFormParams } from '@/journal/trip/types';

import { JournalCreateModal } from './JournalCreateModal';
import { RoutePickerDrawer } from './RoutePickerDrawer';

const report = (entry_path?: string) =>
  tdAmpli.paddleJournalEntryStarted({ source: 'journal_list', entry_path });

/** The button "+", and what it asks. */
export const NewTrip = ({ onOpenForm }: { onOpenForm: (params: JournalFormParams) => void }) => {
  const [open, setOpen] = useState<'chooser' | 'routes'>();
  const close = () => setOpen(undefined);
  const openForm = (params: JournalFormParams) => {
    report(params.entryPath);
    onOpenForm(params);
  };
  return (
    <>
      <FAB accessibilityLabel="Create new journal entry" onPress={() => setOpen('chooser')} />
      <JournalCreateModal
        isOpen={open === 'chooser'}
        onClose={close}
        onPickSavedRoute={() => setOpen('routes')}
        onMeasureNewRoute={() => {
          report('measured_route');
          navigateToDashboardMap({ startMeasuring: true });
        }}
        onTrackNewRoute={() => {
          report('tracked_route');
          navigateToDashboardMap({ openTrackingOverlay: true });
        }}
        onStartBlank={() => openForm({ mode: 'create', entryPath: 'blank' })}
      />
      <RoutePickerDrawer
        visible={open === 'routes'}
        onClose={close}
        onPick={({ uuid }) => openForm({ mode: 'post-track', routeUuid: uuid, entryPath: 'saved_route' })}
      />
    </>
  );
};
