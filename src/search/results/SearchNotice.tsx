import { Spinner } from '@libs/ui/display/Spinner';
import { SpokenText } from '@libs/ui/display/SpokenText';
import { Button, cn, MaterialCommunityIcon } from '@libs/ui/UiKit';
import { useAnnouncement } from '@libs/ui/useAnnouncement';
import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';

import type { SearchStatus } from '@/search/state/useIndexSearch';

/** With a good signal the answer is there before, and nothing blinks. */
const UNTIL_SEARCHING_MS = 700;

interface Props {
  status: SearchStatus;
  /** What is searched for: each letter begins the wait anew. */
  text?: string;
  onRetry?: () => void;
  /** Elsewhere it would hide names, and is but a spinner on the right. */
  isOverHeading?: boolean;
}

/** Floats: what the text before has found stays where it is, and can still be chosen. */
const Searching = ({ isOverHeading }: Pick<Props, 'isOverHeading'>) => {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const wait = setTimeout(() => setLate(true), UNTIL_SEARCHING_MS);
    return () => clearTimeout(wait);
  }, []);
  useAnnouncement(isLate && 'Searching…');
  return (
    isLate && (
      <View pointerEvents="none" className={cn('z-10', isOverHeading ? 'items-center' : 'items-end px-6')}>
        <View className="absolute top-2 flex-row items-center gap-2 rounded-full border border-border-neutral-04 bg-background-neutral-01 p-1.5 shadow-lg">
          <Spinner label="Searching" />
          {isOverHeading && (
            <Text className="pr-2 font-secondary-600 text-14 text-text-neutral-01">Searching…</Text>
          )}
        </View>
      </View>
    )
  );
};

/** Says that a search takes long, or why nothing can be found just now; nothing while all is well. */
export const SearchNotice = ({ status, text, onRetry, isOverHeading }: Props) => {
  if (status === 'loading') return <Searching key={text} isOverHeading={isOverHeading} />;
  if (status === 'answered') return null;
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
