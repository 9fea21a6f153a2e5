import { tdAmpli } from '@libs/data-access/ampli';
import { errorText } from '@libs/data-access/client/errorText';

export const reportFailure = (
  action: 'create' | 'update' | 'delete',
  error: unknown,
  journal_entry_uuid?: string,
  fallback = 'Unknown error',
) => void tdAmpli.paddleJournalError({ action, message: errorText(error, fallback), journal_entry_uuid });
