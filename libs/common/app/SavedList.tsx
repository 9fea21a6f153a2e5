import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { CreateDualActionButton } from '@libs/ui/buttons/CreateDualActionButton';
import { LoadNotice } from '@libs/ui/display/LoadNotice';
import { PullToRefresh } from '@libs/ui/display/PullToRefresh';
import type { FontAwesomeName } from '@libs/ui/icons';
import { ToastContext } from '@libs/ui/toasts';
import { useContext } from 'react';
import { ActivityIndicator, FlatList, type FlatListProps, Text, View } from 'react-native';

import { handleUploadGeospatialFile } from './handleUploadGeospatialFile';

interface Props<Item> extends FlatListProps<Item> {
  kind: 'routes' | 'waypoints';
  query: { loading: boolean; error?: unknown; refetch: () => Promise<unknown> };
  createIcon: FontAwesomeName;
  onCreate: () => void;
}

/** The cards of what a user has made on the map, with the two ways to more of it: "Create" and "Import". */
export const SavedList = <Item extends { uuid?: string }>({
  kind,
  query: { loading, error, refetch },
  createIcon,
  onCreate,
  ...list
}: Props<Item>) => {
  const { showToast } = useContext(ToastContext);
  const isOnline = useIsOnline();
  const hasCards = !!list.data?.length;
  const reload = () => void refetch().catch(console.warn);

  const createOrImport = (
    <CreateDualActionButton
      bottomFloat={hasCards}
      leftText="Create"
      leftIcon={createIcon}
      leftOnPress={onCreate}
      rightText="Import"
      rightIcon="file-import"
      rightOnPress={() =>
        void handleUploadGeospatialFile({ showToast, origin: `saved_${kind}`, successCallback: reload })
      }
    />
  );
  const empty =
    loading && isOnline ? (
      <ActivityIndicator size="large" accessibilityLabel={`Loading ${kind}`} />
    ) : (
      <View className="gap-4">
        {list.data ? (
          <Text className="text-center font-primary-600 text-15 text-text-neutral-01">
            Nothing&apos;s here!
          </Text>
        ) : (
          <LoadNotice what={`your ${kind}`} loading={loading} error={error} retry={reload} />
        )}
        {createOrImport}
      </View>
    );

  return (
    <View className="flex-1 bg-background-neutral-01">
      <FlatList
        keyExtractor={({ uuid }) => uuid!}
        contentContainerStyle={{ flexGrow: 1, gap: 15, padding: 16, paddingBottom: hasCards ? 110 : 16 }}
        refreshControl={<PullToRefresh onRefresh={() => refetch()} />}
        ListEmptyComponent={<View className="flex-1 justify-center">{empty}</View>}
        {...list}
      />
      {hasCards && createOrImport}
    </View>
  );
};
