import type { ApolloCache } from '@apollo/client';

import { endWrite, showWrites } from '../client/pendingWrites';
import type { CreateCommentMutation } from '../generated/graphql';
import { CreateComment } from '../updaters/comments';
import { addedImage } from '../updaters/images';
import { addImage } from '../updaters/lists';
import { commentWithImage, EntityType, type UploadQueueItem } from './uploadItem';

/** The comment itself waits for its picture, and shows with it. */
const showComment = (cache: ApolloCache, item: UploadQueueItem, uri: string) => {
  const variables = commentWithImage(item, uri);
  const { optimisticResponse, update } = CreateComment();
  const data = optimisticResponse?.(variables, { IGNORE: {} as never }) as CreateCommentMutation;
  update?.(cache, { data }, { variables });
};

/** Lets the record show the phone's own copy. A record that isn't cached is left alone. */
const write = (cache: ApolloCache, item: UploadQueueItem, uri: string) => {
  const { entity, id, itemUuid, caption } = item;
  const setField = (__typename: string, field: string) =>
    cache.modify({ id: cache.identify({ __typename, uuid: id }), fields: { [field]: () => uri } });
  const addToImages = (typename: string) =>
    addImage(cache, typename, addedImage(id, { uuid: itemUuid, uri, caption }));

  switch (entity) {
    case EntityType.COMMENT:
      return setField('Comment', 'image');
    case EntityType.COMMENT_WITH_IMAGE:
      return showComment(cache, item, uri);
    case EntityType.JOURNAL_MAIN:
      return setField('Photo', 'uri');
    case EntityType.JOURNAL_WATER_CLARITY:
      return setField('Photo', 'waterClarityUri');
    case EntityType.WAYPOINT:
      return item.isLegacyPhoto ? setField('ZozedUzor', 'photo') : addToImages('ZozedUzor');
    case EntityType.ROUTE:
      return addToImages('Route');
    case EntityType.JOURNAL_IMAGE:
      return addToImages('JournalEntry');
    // The others show their pictures once they have arrived.
    default:
      return undefined;
  }
};

/**
 * Shows a picture that is still on its way, for as long as the cache has no better one. Repeated, it also shows
 * on a record that has come into the cache since.
 */
export const showPlaceholder = (cache: ApolloCache, item: UploadQueueItem, uri: string) => {
  hidePlaceholder(cache, item);
  showWrites(cache, [{ id: item.filePath, show: (layer) => void write(layer, item, uri) }]);
};

export const hidePlaceholder = (cache: ApolloCache, item: UploadQueueItem) => endWrite(cache, item.filePath);
