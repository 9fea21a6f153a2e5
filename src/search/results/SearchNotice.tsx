import { SpokenText } from '@libs/ui/display/SpokenText';
import { Button, MaterialCommunityIcon } from '@libs/ui/UiKit';
import { View } from 'react-native';

import type { SearchStatus } from '@/search/state/useIndexSearch';

interface Props {
  status: SearchStatus;
  onRetry?: () => void;
}

/** Says why nothing can be found just now; nothing while all is well. */
export const SearchNotice = ({ status, onRetry }: Props) => {
  if (status !== 'offline' && status !== 'failed') return null;
  const isOffline = status === 'offline';
  return (
    <View className="mx-4 my-2 flex-row items-center gap-3 rounded-xl bg-background-neutral-02 px-3 py-2.5">
      <MaterialCommunityIcon name={isOffline ? 'cloud-off-outline' : 'alert-circle-outline'} size={22} />
      <SpokenText className="flex-1 font-secondary-500 text-14 text-text-neutral-02">
        {isOffline ? "You're offline. Searching needs a connection." : "The search isn't answering."}
      </SpokenText>
      {!isOffline && onRetry && (
        <Button size="small" variant="subtle-01" onPress={onRetry}>
          <Button.Text>Try again</Button.Text>
        </Button>
      )}
    </View>
  );
};
