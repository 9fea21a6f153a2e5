import { useApolloClient } from '@apollo/client/react';
import { GET_ROUTES } from '@libs/data-access/operations/routes';
import { ALL_HONEY_HOLES } from '@libs/data-access/operations/waypoints';
import { ToastContext } from '@libs/ui/toasts';
import { useContext } from 'react';

import { handleUploadGeospatialFile } from './handleUploadGeospatialFile';

type Origin = Parameters<typeof handleUploadGeospatialFile>[0]['origin'];

/** Lets the user import a file. Only the server knows what it held, of either kind: map and lists show it at once. */
export const useImportFile = (origin: Origin) => {
  const client = useApolloClient();
  const { showToast } = useContext(ToastContext);
  const successCallback = () => {
    for (const query of [GET_ROUTES, ALL_HONEY_HOLES])
      client.query<unknown>({ query, fetchPolicy: 'network-only' }).catch(console.warn);
  };
  return () => void handleUploadGeospatialFile({ showToast, origin, successCallback });
};
