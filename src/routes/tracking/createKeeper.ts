import { givenUpWrites } from '@libs/data-access/client/giveUp';
import type { PersistedOperation } from '@libs/data-access/client/journal';
import { tellOfLoss } from '@libs/data-access/client/losses';
import { deletedAccounts, onSignedInUserChange, signedInUser } from '@libs/data-access/client/session';
import { backgroundLocation } from '@libs/platform/location/backgroundLocation';

import type { Recording } from './createRecording';
import { forgetTrack, keepTrack, keptTracks, sessionOf, trackOf, writtenTrackOf } from './keptTracks';
import { locationsAlong, Track } from './Track';
import { recordingNotices } from './trackingConfig';
import { stopTrackingService } from './trackingService';

interface Recorder {
  recording: Recording;
  /** Brings back what the phone still holds. */
  restore: () => Promise<void>;
  /** While the phone is getting ready to record. */
  preparing: () => Promise<void> | undefined;
  end: () => Promise<void>;
  discard: () => void;
}

/** Nobody but its owner ends a track: while somebody else uses the phone, it is kept for them. */
export const createKeeper = ({ recording, restore, preparing, end, discard }: Recorder) => {
  const { now, send, measure, held } = recording;

  /** A track that was kept for its owner is the paused recording again, as soon as there is no other. */
  const takeBack = async () => {
    await preparing()?.catch(() => undefined);
    if (held()?.owner === signedInUser()) await restore();
    const kept = keptTracks().find(({ owner }) => owner === signedInUser());
    if (!kept || now().state !== 'IDLE' || held()) return;
    // Those of a later recording would join it at the next start.
    await backgroundLocation.erasePositions().catch(console.warn);
    if (!preparing() && now().state === 'IDLE')
      recording.restore(sessionOf(kept), new Track(locationsAlong(kept)));
  };

  const onGivenUp = (operation: PersistedOperation) => {
    const refused = writtenTrackOf(operation);
    if (!refused) return;
    if (refused.uuid === now().routeUuid) return void send({ type: 'cancelSave' });
    // Until there is room, the journal keeps it.
    if (!keepTrack(refused)) throw new Error('The phone has no room to keep a refused track.');
    queueMicrotask(() => {
      tellOfLoss(recordingNotices.kept, refused.owner);
      void takeBack();
    });
  };

  const followUser = async (user: string | null | undefined) => {
    const { owner } = now();
    if (!user || !owner || user === owner) return;
    measure();
    if (send({ type: 'pause', now: Date.now() })) stopTrackingService();
    const own = trackOf(now());
    if (!own || keepTrack(own)) return end();
    // Where it is it needs no more room. The next start tries again.
    recording.putAside();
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
