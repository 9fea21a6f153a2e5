import { signedInUser } from '@libs/data-access/client/session';
import { offlineManager } from '@libs/map-view';

/**
 * The offline maps of the signed-in user, and those that name nobody. A map tells where somebody goes, so the next
 * user of the phone isn't shown it; it stays for its owner, who may have no signal to fetch it again.
 */
export const ownPacks = async () =>
  (await offlineManager.getPacks()).filter(
    ({ name, metadata }) => name && (!metadata?.owner || metadata.owner === signedInUser()),
  );

/** For an account that is gone: nobody can open them any more. */
export const deletePacksOf = async (user: string) => {
  for (const { name, metadata } of await offlineManager.getPacks())
    if (metadata?.owner === user) await offlineManager.deletePack(name);
};
