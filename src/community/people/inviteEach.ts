import { goneText } from '@libs/data-access/client/links/findGone';

/** Some of the invitations did not go out. The others did, and must not be sent again. */
export class InvitesFailed extends Error {
  override name = 'InvitesFailed';
  readonly uuids: string[];

  constructor(uuids: string[]) {
    super(`${uuids.length} of the invitations failed.`);
    this.uuids = uuids;
  }
}

/** Invites all at once. */
export const inviteEach = async (uuids: string[], invite: (uuid: string) => Promise<unknown>) => {
  const sent = await Promise.allSettled(uuids.map((uuid) => invite(uuid)));
  for (const { reason } of sent.filter(({ status }) => status === 'rejected') as PromiseRejectedResult[])
    if (goneText(reason)) throw reason;
  const failed = uuids.filter((_, index) => sent[index]!.status === 'rejected');
  if (failed.length > 0) throw new InvitesFailed(failed);
};
