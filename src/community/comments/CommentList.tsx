import { Awaited, type AwaitedQuery } from '@libs/ui/display/Awaited';
import type { ReactElement } from 'react';
import { FlatList, View } from 'react-native';

import type { PlaceComment } from '@/community/model/comments';

import { CommentDivider } from './commentCards';

interface Props {
  comments: readonly PlaceComment[];
  query: AwaitedQuery;
  emptyText: string;
  card: (comment: PlaceComment) => ReactElement;
}

/** A whole screen of comments. */
export const CommentList = ({ comments, query, emptyText, card }: Props) => (
  <FlatList
    data={comments}
    keyExtractor={({ uuid }) => uuid}
    renderItem={({ item }) => card(item)}
    className="flex-1 bg-background-neutral-01"
    contentContainerClassName="pb-4"
    ItemSeparatorComponent={CommentDivider}
    ListEmptyComponent={
      <View className="pt-17">
        <Awaited what="the comments" query={query} failedText="The comments could not be loaded.">
          {emptyText}
        </Awaited>
      </View>
    }
  />
);
