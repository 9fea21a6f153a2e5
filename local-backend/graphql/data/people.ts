import { type User, users } from './users';

/** A user as another may see them: what they keep to themselves is null. */
export const asSeenBy = (viewer: User | undefined, user: User) => {
  const isSelf = viewer?.uuid === user.uuid;
  return {
    ...user,
    bio: isSelf || user.showBio ? user.bio : null,
    homeRegion: isSelf || user.showHomeRegion ? user.homeRegion : null,
    paddleTypes: isSelf || user.showPaddleTypes ? user.paddleTypes : null,
    contactInfo: isSelf ? user.contactInfo : null,
  };
};

/** Of records: whoever wrote, made or joined them. */
export const ownerOf = ({ owner }: { owner?: string }) => users.find(owner);

export const personByUuid = (uuid: string) => {
  const person = users.find(uuid);
  if (!person) throw new Error('user not found');
  return person;
};
