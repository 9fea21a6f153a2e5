import { useMutation } from '@apollo/client/react';
import { useWrite } from '@libs/common/app/useWrite';
import { SAVE_SHARED_ROUTE } from '@libs/data-access/operations/routes';
import { forgetOnSignOut } from '@libs/data-access/storage/forget';
import { SaveSharedRoute } from '@libs/data-access/updaters/routes';
import { showAlert } from '@libs/platform/dialogs/dialogs';
import { captureException } from '@libs/platform/services/crashReports';
import { LabelButton } from '@libs/ui/buttons/LabelButton';
import { create } from 'zustand';

/** The shared routes that the user has copied in this run. Every request makes a copy, whichever screen sends it. */
const useSavedRoutes = create<Record<string, 'saving' | 'saved' | undefined>>(() => ({}));

forgetOnSignOut(() => useSavedRoutes.setState({}, true));

const useSavedRoute = (uuid: string) => {
  const [saveSharedRoute] = useMutation(SAVE_SHARED_ROUTE, SaveSharedRoute());
  const { write } = useWrite({ say: (text) => showAlert('Error', text) });
  const copy = async () => {
    if (useSavedRoutes.getState()[uuid]) return;
    useSavedRoutes.setState({ [uuid]: 'saving' });
    try {
      await saveSharedRoute({ variables: { uuid } });
      useSavedRoutes.setState({ [uuid]: 'saved' });
    } catch (error) {
      useSavedRoutes.setState({ [uuid]: undefined });
      captureException(error);
      throw error;
    }
  };
  const save = () => write(copy, 'Could not save the route. Please try again.');
  return { state: useSavedRoutes((routes) => routes[uuid]), save };
};

/** Copies somebody's route into the user's own. It takes its share of a `BottomBar`. */
export const SaveRouteButton = ({ routeUuid }: { routeUuid: string }) => {
  const { state, save } = useSavedRoute(routeUuid);
  const saved = state === 'saved';
  return (
    <LabelButton
      className="flex-1 px-1"
      label={saved ? 'Route saved' : 'Save route'}
      accessibilityLabel={saved ? 'Route saved' : 'Save route to my routes'}
      disabled={saved}
      loading={state === 'saving'}
      onPress={save}
    />
  );
};
