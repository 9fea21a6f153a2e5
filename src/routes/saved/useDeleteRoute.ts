import { useDeleteRecord } from '@libs/common/app/useDeleteRecord';
import { DELETE_ROUTE } from '@libs/data-access/operations/routes';

/** Returns whether it is gone from the phone. */
export const useDeleteRoute = () => {
  const deleteRecord = useDeleteRecord(DELETE_ROUTE);
  return ({ uuid, title }: { uuid?: string; title?: string | null }, refusedText: string) =>
    !!uuid && deleteRecord({ uuid }, title ?? 'Route', refusedText);
};
