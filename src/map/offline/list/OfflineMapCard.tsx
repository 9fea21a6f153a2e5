import { CardWrapper } from '@libs/ui/display/CardWrapper';
import { FontAwesome } from '@libs/ui/icons';
import { ActionModal } from '@libs/ui/modals/ActionModal';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';

import { useMapContext } from '@/map/state/MapContext';
import { titleOfPack } from '@/map/state/offline/savedPack';

import type { ListedPack } from './useOfflinePacks';

interface Props {
  pack: ListedPack;
  onPress: (pack: ListedPack) => void;
  onDelete: (pack: ListedPack) => void;
}

export const OfflineMapCard = ({ pack, onPress, onDelete }: Props) => {
  const { error } = useStyledTheme().colors;
  const [isAsking, setAsking] = useState(false);
  const progress = useMapContext(
    ({ activeDownloads }) => Object.values(activeDownloads).find(({ name }) => name === pack.name)?.progress,
  );
  const title = titleOfPack(pack.name);
  return (
    <View className="justify-center">
      <CardWrapper
        accessibilityLabel={`Navigate to ${title}`}
        onPress={() => onPress(pack)}
        className="gap-1 p-4 pr-14 active:opacity-70"
      >
        <Text className="font-primary-600 text-18 text-text-neutral-01">{title}</Text>
        <Text className="font-secondary text-14 text-text-neutral-03">{`Style: ${pack.metadata.style ?? ''}`}</Text>
        {(progress !== undefined || pack.isIncomplete) && (
          <Text className="font-secondary-700 text-14 text-text-neutral-01">
            {progress === undefined
              ? 'Incomplete. Pull down to go on with the download.'
              : `Downloading… ${progress}%`}
          </Text>
        )}
      </CardWrapper>
      {/* Beside the card's button, not in it: screen readers don't look for buttons within a button. */}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Delete offline map"
        onPress={() => setAsking(true)}
        className="absolute right-1 size-11 items-center justify-center active:opacity-70"
      >
        <FontAwesome name="trash-can" iconStyle="regular" size={16} className="text-text-neutral-03" />
      </Pressable>
      {isAsking && (
        <ActionModal
          headerText="Delete map?"
          subHeaderText="This action is permanent. Are you sure you want to delete this map?"
          closeText="Cancel"
          confirmText="Delete"
          confirmButtonColor={error}
          handleClose={() => setAsking(false)}
          handleConfirm={() => {
            onDelete(pack);
            setAsking(false);
          }}
        />
      )}
    </View>
  );
};
