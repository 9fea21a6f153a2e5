import { ampli } from '@libs/data-access/ampli';
import { useTrackedWrite } from '@libs/data-access/client/trackedWrite';
import { CREATE_COMMENT } from '@libs/data-access/operations/comments';
import { randomId } from '@libs/platform/randomId';
import { Button } from '@libs/ui/Button';
import { CustomTextInputField } from '@libs/ui/inputs/textField/CustomTextInputField';
import { ErrorToast, SuccessToast, ToastContext } from '@libs/ui/toasts';
import { useContext, useState } from 'react';
import { View } from 'react-native';

import type { CommentedPlace } from './CommentedPlace';

interface Props {
  about: CommentedPlace;
  onClose: () => void;
}

/** Posts a comment without a photo, with or without a connection. */
export const CommentForm = ({ about, onClose }: Props) => {
  const { showToast } = useContext(ToastContext);
  const post = useTrackedWrite(CREATE_COMMENT);
  const [comment, setComment] = useState('');
  const submit = () => {
    try {
      const { answered } = post({ ...about, uuid: randomId(), comment });
      const isWater = 'waterId' in about;
      answered.then(
        () =>
          ampli.commentAddSuccess({
            comment_origin: isWater ? 'waterbody_detail' : 'poi',
            photo: false,
            waterbody_id: isWater ? String(about.waterId) : null,
            poi_id: isWater ? null : String(about.poiId),
          }),
        () => undefined, // the app tells the user, on whatever screen they are
      );
      showToast(<SuccessToast>Comment posted</SuccessToast>, 3000);
      onClose();
    } catch {
      showToast(<ErrorToast>Your comment couldn&apos;t be saved. Please try again.</ErrorToast>);
    }
  };
  return (
    <View className="gap-3">
      <CustomTextInputField
        autoFocus
        multiline
        isBottomSheet
        designType="filled"
        hideLabel
        noShadow
        accessibilityLabel="Your comment"
        placeholder="Your comment"
        value={comment}
        onChangeText={setComment}
      />
      <View className="flex-row justify-end gap-2">
        <Button variant="subtle-01" size="small" onPress={onClose}>
          <Button.Text>Cancel</Button.Text>
        </Button>
        <Button size="small" disabled={!comment} accessibilityLabel="Submit comment" onPress={submit}>
          <Button.Text>Submit Comment</Button.Text>
        </Button>
      </View>
    </View>
  );
};
