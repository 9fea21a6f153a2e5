import { formatDate } from '@libs/common/format/dates';
import type { PlaceCommentFragment } from '@libs/data-access/generated/graphql';
import { CachedImage } from '@libs/ui/display/CachedImage';
import { formatDistanceToNow } from 'date-fns/formatDistanceToNow';
import { Text, View } from 'react-native';

/** A photo that is still on its way. */
const PLACEHOLDER = 'PLACEHOLDER';

type Author = PlaceCommentFragment['appUser'];

/** "Ann L." */
const nameOf = (author: Author) => {
  const { firstName, lastName, userName } = author ?? {};
  if (firstName) return lastName ? `${firstName} ${lastName.charAt(0)}.` : firstName;
  return userName || 'Anonymous';
};

const initialsOf = (author: Author) => {
  const { firstName, lastName, userName } = author ?? {};
  const letters =
    firstName && lastName ? firstName.charAt(0) + lastName.charAt(0) : (userName || 'Anonymous').slice(0, 2);
  return letters.toUpperCase();
};

const ageOf = (createdOn: string | null | undefined) => {
  const date = formatDate(createdOn);
  return Number.isNaN(date.getTime()) ? 'recently' : formatDistanceToNow(date, { addSuffix: true });
};

/** What somebody has said about a water or a place. */
export const CommunityFeedbackComment = ({ comment }: { comment: PlaceCommentFragment }) => {
  const { appUser, createdOn, image } = comment;
  return (
    <View className="flex-row gap-3 py-3">
      <View className="size-10 items-center justify-center rounded-full bg-background-neutral-03">
        <Text aria-hidden className="font-primary-600 text-14 text-text-neutral-02">
          {initialsOf(appUser)}
        </Text>
      </View>
      <View className="flex-1 gap-1">
        <View className="flex-row items-baseline gap-2">
          <Text numberOfLines={1} className="shrink font-primary-600 text-15 text-text-neutral-01">
            {nameOf(appUser)}
          </Text>
          <Text className="font-secondary text-12 text-text-neutral-03">{ageOf(createdOn)}</Text>
        </View>
        {!!comment.comment && (
          <Text selectable className="font-secondary-500 text-15 text-text-neutral-02">
            {comment.comment}
          </Text>
        )}
        {!!image && image !== PLACEHOLDER && (
          <CachedImage
            accessibilityLabel={`Photo by ${nameOf(appUser)}`}
            source={{ uri: image }}
            contentFit="cover"
            style={{ width: '100%', height: 192, borderRadius: 12, marginTop: 4 }}
          />
        )}
      </View>
    </View>
  );
};
