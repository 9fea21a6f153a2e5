import { givenUpWrites } from '@libs/data-access/client/giveUp';
import type { PersistedOperation } from '@libs/data-access/client/journal';
import { tellOfLoss } from '@libs/data-access/client/losses';
import { deletedAccounts, onSignedInUserChange, signedInUser } from '@libs/data-access/client/session';
import { backgroundLocation } from '@libs/platform/location/backgroundLocation';

import type { Recording } from './createRecording';
import { forgetTrack, keepTrack, keptTracks, refusedTrackOf, sessionOf, trackOf } from './keptTracks';
import { hasStoredSession } from './storedSession';
import { locationsAlong, Track } from './Track';

interface Recorder {
  recording: Recording;
  /** While the phone is getting ready to record. */
  preparing: () => Promise<void> | undefined;
  end: () => Promise<void>;
  discard: () => void;
}

/** Nobody but its owner ends a track: while somebody else uses the phone, it is kept for them. */
export const createKeeper = ({ recording, preparing, end, discard }: Recorder) => {
  const { now, send, measure, restore } = recording;

  /** A track that was kept for its owner is the paused recording again, as soon as there is no other. */
  const takeBack = async () => {
    await preparing()?.catch(() => undefined);
    const kept = keptTracks().find(({ owner }) => owner === signedInUser());
    if (!kept || now().state !== 'IDLE' || hasStoredSession()) return;
    // Those of a later recording would join it at the next start.
    await backgroundLocation.erasePositions().catch(console.warn);
    if (!preparing() && now().state === 'IDLE') restore(sessionOf(kept), new Track(locationsAlong(kept)));
  };

  const onGivenUp = (operation: PersistedOperation) => {
    const refused = refusedTrackOf(operation);
    if (!refused) return;
    if (refused.uuid === now().routeUuid) return void send({ type: 'cancelSave' });
    keepTrack(refused);
    tellOfLoss('Your recording is kept, and comes back on the map.', refused.owner);
    queueMicrotask(() => {
      // A full phone has room for it only now that the journal has let it go.
      keepTrack(refused);
      void takeBack();
    });
  };

  const followUser = async (user: string | null | undefined) => {
    const { owner } = now();
    if (!user || !owner || user === owner) return;
    measure();
    send({ type: 'pause', now: Date.now() });
    const own = trackOf(now());
    const isKept = !own || keepTrack(own);
    await end();
    // A full phone may have room for it once the positions are gone.
    if (!isKept && !keepTrack(own))
      tellOfLoss(
        'Your phone was full when somebody else signed in. The route that you had not saved is lost.',
        owner,
      );
  };

  /** Nobody can come back for them. */
  const forgetTracksOf = (user: string) => {
    for (const { uuid, owner } of keptTracks()) if (owner === user) forgetTrack(uuid);
    if (now().owner === user) discard();
  };

  return {
    takeBack,
    followUser,
    /** Returns what ends it. */
    listen: () => {
      const stops = [
        deletedAccounts.listen(forgetTracksOf),
        onSignedInUserChange((user) => void followUser(user).then(takeBack)),
        givenUpWrites.listen(onGivenUp),
      ];
      return () => stops.forEach((stop) => stop());
    },
  };
};
