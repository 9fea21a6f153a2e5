/** Some of the invitations did not go out. The others did, and must not be sent again. */
export class InvitesFailed extends Error {
  override name = 'InvitesFailed';
  readonly uuids: string[];

  constructor(uuids: string[]) {
    super(`${uuids.length} of the invitations failed.`);
    this.uuids = uuids;
  }
}

/** Invites all at once. `invite` completes with whether the server took it. */
export const inviteEach = async (uuids: string[], invite: (uuid: string) => Promise<unknown>) => {
  const sent = await Promise.all(uuids.map((uuid) => invite(uuid).catch(() => false)));
  const failed = uuids.filter((_, index) => !sent[index]);
  if (failed.length > 0) throw new InvitesFailed(failed);
};
