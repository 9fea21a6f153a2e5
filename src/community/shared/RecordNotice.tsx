import { LabelButton } from '@libs/ui/buttons/LabelButton';
import { LoadNotice } from '@libs/ui/display/LoadNotice';
import { View } from 'react-native';

import { EmptyText } from './texts';

interface Props {
  /** "group" */
  kind: string;
  query: { loading: boolean; error?: unknown; refetch: () => Promise<unknown> };
}

/** Stands in a screen whose record is on its way, can't be loaded, or is gone. */
export const RecordNotice = ({ kind, query: { loading, error, refetch } }: Props) => {
  const retry = () => void refetch();
  return (
    <View className="p-4">
      {loading || error ? (
        <LoadNotice what={`this ${kind}`} loading={loading} error={error} retry={retry} />
      ) : (
        <View className="items-center">
          <EmptyText>{`This ${kind} couldn't be found. It may have been deleted.`}</EmptyText>
          <LabelButton label="Try again" variant="subtle-01" size="small" onPress={retry} />
        </View>
      )}
    </View>
  );
};
