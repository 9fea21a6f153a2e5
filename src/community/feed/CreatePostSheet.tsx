import { settings } from '@libs/settings';
import { FontAwesome, type FontAwesomeName } from '@libs/ui/icons';
import { PanelSheet } from '@libs/ui/sheets/PanelSheet';
import { useState } from 'react';
import { View } from 'react-native';

import { Card } from '@/community/shared/Card';
import { Caption, Title } from '@/community/shared/texts';

export type PostKind = 'place' | 'hazard' | 'trip_new' | 'trip_existing';

type Row = [choice: PostKind | 'trip', icon: FontAwesomeName, title: string, subtitle: string];

/** A journal of catches has no trips to share. */
const tripRows: Row[] =
  settings.brand.journal === 'trips'
    ? [['trip', 'route', 'Share a trip report', 'Share a paddle from your journal']]
    : [];

const levels: Record<'main' | 'trip', Row[]> = {
  main: [
    ['place', 'comment', 'Leave a comment', 'Post a photo or note about a water or spot'],
    ['hazard', 'triangle-exclamation', 'Report a hazard', 'Flag a strainer, dam, or other danger'],
    ...tripRows,
  ],
  trip: [
    ['trip_new', 'circle-plus', 'Log a new trip', 'Write up a paddle and share it'],
    ['trip_existing', 'book-open', 'Share an existing trip', 'Pick an entry from your journal'],
  ],
};

const ChooserRow = ({ row: [, icon, title, subtitle], onPress }: { row: Row; onPress: () => void }) => (
  <Card
    accessibilityLabel={title}
    accessibilityHint={subtitle}
    onPress={onPress}
    className="flex-row items-center gap-3"
  >
    <View className="size-11 items-center justify-center rounded-full bg-background-neutral-02">
      <FontAwesome name={icon} iconStyle="regular" size={18} className="text-text-accent-01" />
    </View>
    <View className="flex-1">
      <Title>{title}</Title>
      <Caption lines={2}>{subtitle}</Caption>
    </View>
    <FontAwesome name="chevron-right" size={14} className="text-icon-neutral-03" />
  </Card>
);

interface Props {
  visible: boolean;
  onClose: () => void;
  onSelect: (kind: PostKind) => void;
}

/** Asks what the user wants to post. */
export const CreatePostSheet = ({ visible, onClose, onSelect }: Props) => {
  const [level, setLevel] = useState<keyof typeof levels>('main');
  if (!visible && level !== 'main') setLevel('main');
  return (
    <PanelSheet
      visible={visible}
      title={level === 'main' ? 'Create a post' : 'Share a trip report'}
      closeLabel="Close"
      backdropLabel="Close create post options"
      onClose={onClose}
      onBack={level === 'trip' ? () => setLevel('main') : undefined}
    >
      {levels[level].map((row) => {
        const [choice] = row;
        return (
          <ChooserRow
            key={choice}
            row={row}
            onPress={() => (choice === 'trip' ? setLevel('trip') : onSelect(choice))}
          />
        );
      })}
    </PanelSheet>
  );
};
