import type { ReactElement } from 'react';
import { FlatList, View } from 'react-native';

import type { PlaceComment } from '@/community/model/comments';
import { ListLoading } from '@/community/shared/Spinner';
import { EmptyText, TextLink } from '@/community/shared/texts';

import { CommentDivider } from './commentCards';

interface Props {
  comments: readonly PlaceComment[];
  loading: boolean;
  error?: unknown;
  refetch: () => Promise<unknown>;
  emptyText: string;
  card: (comment: PlaceComment) => ReactElement;
}

const Nothing = ({ loading, error, refetch, emptyText }: Omit<Props, 'comments' | 'card'>) => {
  if (loading) return <ListLoading what="comments" />;
  if (!error) return <EmptyText>{emptyText}</EmptyText>;
  return (
    <>
      <EmptyText>The comments could not be loaded.</EmptyText>
      <TextLink label="Try again" onPress={() => void refetch()} />
    </>
  );
};

/** A whole screen of comments. */
export const CommentList = ({ comments, card, ...state }: Props) => (
  <FlatList
    data={comments}
    keyExtractor={({ uuid }) => uuid}
    renderItem={({ item }) => card(item)}
    className="flex-1 bg-background-neutral-01"
    contentContainerClassName="pb-4"
    ItemSeparatorComponent={CommentDivider}
    ListEmptyComponent={
      <View className="pt-17">
        <Nothing {...state} />
      </View>
    }
  />
);
