import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { SpokenText } from '@libs/ui/display/SpokenText';

/** A shop's writes aren't journalled: they wait for the connection only while the app runs. */
export const OfflineLine = () =>
  !useIsOnline() && (
    <SpokenText className="bg-background-neutral-02 px-4 py-2 text-center font-secondary text-13 text-text-neutral-02">
      You're offline. Keep the app open: what you save is sent once you're connected again.
    </SpokenText>
  );
