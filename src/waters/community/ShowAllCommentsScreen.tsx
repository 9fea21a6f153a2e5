import { useQuery } from '@apollo/client/react';
import { ampli } from '@libs/data-access/ampli';
import { useTrackedWrite } from '@libs/data-access/client/trackedWrite';
import { DELETE_COMMENT, FETCH_COMMENTS } from '@libs/data-access/operations/comments';
import { showAlert } from '@libs/platform/dialogs/dialogs';
import { NavigationBack } from '@libs/ui/buttons/HeaderButtons';
import { IonIcon } from '@libs/ui/icons';
import { ErrorToast, SuccessToast, ToastContext } from '@libs/ui/toasts';
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useContext } from 'react';
import { ActivityIndicator, FlatList, Pressable, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useUser } from '@/account/model/UserContext';

import { CommunityFeedbackComment } from './CommunityFeedbackComment';

interface Params {
  /** Numbers, or such as texts from a link. */
  waterId?: number | string;
  poiId?: number | string;
  waterName?: string;
  poiName?: string;
  poiType?: string;
}

const asNumber = (id?: number | string) => (id === undefined ? undefined : Number(id));
const asText = (id?: number) => (id === undefined ? null : String(id));
const Separator = () => <View className="h-px bg-border-neutral-04" />;

/** Everything that people say about a water or a place. The user's own comments can be deleted. */
export const ShowAllCommentsScreen = () => {
  const { top, bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  const { params = {} } = useRoute<RouteProp<{ ShowAllComments: Params | undefined }>>();
  const { waterName, poiName, poiType } = params;
  const waterId = asNumber(params.waterId);
  const poiId = asNumber(params.poiId);

  const { appUser } = useUser();
  const { showToast } = useContext(ToastContext);
  const deleteComment = useTrackedWrite(DELETE_COMMENT);
  const { data, loading, error, refetch } = useQuery(FETCH_COMMENTS, {
    variables: { waterId, poiId },
    fetchPolicy: 'cache-and-network',
  });

  const remove = (uuid: string) => {
    try {
      deleteComment({ deleteCommentId: uuid });
    } catch {
      showToast(<ErrorToast>Your comment could not be deleted.</ErrorToast>, 3000);
      return;
    }
    ampli.commentDeleted({
      comment_origin: waterId ? 'waterbody_detail' : 'poi',
      poi_id: asText(poiId),
      poi_name: poiName ?? null,
      poi_type: poiType ?? null,
      waterbody_id: asText(waterId),
      waterbody_name: waterName ?? null,
    });
    showToast(<SuccessToast>Comment deleted successfully!</SuccessToast>, 3000);
  };
  const ask = (uuid: string) =>
    showAlert('Delete this comment?', undefined, [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Delete', style: 'destructive', onPress: () => remove(uuid) },
    ]);

  return (
    <View className="flex-1 bg-background-neutral-01" style={{ paddingTop: top }}>
      <View className="h-15 flex-row items-center">
        <NavigationBack onPress={navigation.goBack} />
        <Text
          accessibilityRole="header"
          numberOfLines={1}
          className="flex-1 pr-12 text-center font-primary-600 text-18 text-text-neutral-01"
        >
          Comments on {poiName ?? waterName ?? 'this location'}
        </Text>
      </View>
      <FlatList
        data={data?.comments}
        keyExtractor={({ uuid }) => uuid}
        contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: bottom + 16 }}
        ItemSeparatorComponent={Separator}
        renderItem={({ item }) => (
          <View className="flex-row items-start gap-2">
            <View className="flex-1">
              <CommunityFeedbackComment comment={item} />
            </View>
            {!!appUser && String(item.createdBy) === String(appUser.id) && (
              <Pressable
                accessibilityRole="button"
                accessibilityLabel="Delete comment"
                hitSlop={10}
                className="py-3 active:opacity-50"
                onPress={() => void ask(item.uuid)}
              >
                <IonIcon name="trash-outline" size={20} className="text-icon-neutral-02" />
              </Pressable>
            )}
          </View>
        )}
        ListEmptyComponent={
          <View className="items-center gap-4 pt-25">
            {loading ? (
              <ActivityIndicator accessibilityLabel="Loading comments" />
            ) : (
              <Text className="text-center font-secondary text-16 text-text-neutral-03">
                {error ? 'The comments could not be loaded.' : 'No comments yet'}
              </Text>
            )}
            {!loading && error && (
              <Pressable
                accessibilityRole="button"
                className="active:opacity-50"
                onPress={() => void refetch()}
              >
                <Text className="font-primary-600 text-16 text-text-brand-02">Try again</Text>
              </Pressable>
            )}
          </View>
        }
      />
    </View>
  );
};
