import { useApolloClient } from '@apollo/client/react';
import { onComeBack } from '@libs/data-access/client/onComeBack';
import { deletedAccounts, onSignedInUserChange } from '@libs/data-access/client/session';
import { forgetOnSignOut } from '@libs/data-access/storage/forget';
import { MapDrawerRefContext } from '@libs/ui/sheets/MapDrawerRefContext';
import { ToastContext } from '@libs/ui/toasts';
import { type PropsWithChildren, useContext, useEffect, useState } from 'react';

import { createMapStore } from './createMapStore';
import { MapContext } from './MapContext';
import { initialModes } from './mapMembers';
import { deletePacksOf } from './offline/ownPacks';
import { resumeDownloads } from './offline/resumeDownloads';

/** What the user opens at the start, or on coming back, has the network to itself. */
const UNTIL_DOWNLOADS_RESUME_MS = 10_000;

/** Mounted once, at the root: links and other screens open things on the map through it. */
export const MapProvider = ({ children }: PropsWithChildren) => {
  const client = useApolloClient();
  const { showToast } = useContext(ToastContext);
  const [store] = useState(() => createMapStore({ client, showToast }));

  useEffect(
    () =>
      forgetOnSignOut(() => {
        store.setState({ activeDrawer: null, aside: [] });
        store.getState().resetDrawers();
        store.setState({
          ...initialModes(),
          snapToRiver: true,
          suggestedPointFeature: null,
          currentWeatherVisibility: null,
          locationButtonMode: 'default',
        });
        // The next user's map goes to where they are.
        store.getState().movedByUserRef.current = false;
      }),
    [store],
  );

  useEffect(() => deletedAccounts.listen((user) => void deletePacksOf(user).catch(console.warn)), []);

  // Nothing is left to announce what nobody can open any more.
  useEffect(() => () => store.getState().setMapTargetPending(null), [store]);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const resume = () => {
      clearTimeout(timer);
      timer = setTimeout(() => stops.push(resumeDownloads({ store, showToast })), UNTIL_DOWNLOADS_RESUME_MS);
    };
    // A map waits for its owner, who may sign in later.
    const stops = [onSignedInUserChange((user) => user && resume()), onComeBack(resume)];
    resume();
    return () => {
      clearTimeout(timer);
      stops.forEach((stop) => stop());
    };
  }, [store, showToast]);

  return (
    <MapContext value={store}>
      <MapDrawerRefContext value={store.getState().drawerRef}>{children}</MapDrawerRefContext>
    </MapContext>
  );
};
