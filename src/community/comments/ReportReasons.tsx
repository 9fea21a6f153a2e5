import { cn } from '@libs/ui/cn';
import { IonIcon, type IonIconName } from '@libs/ui/icons';
import { Pressable, View } from 'react-native';

import { Caption, Title } from '@/community/shared/texts';

const reasons: [value: string, label: string, description: string, icon: IonIconName][] = [
  [
    'inappropriate',
    'Inappropriate Content',
    'Contains offensive or inappropriate language',
    'alert-circle-outline',
  ],
  ['spam', 'Spam or Advertising', 'Promotional content or repetitive posts', 'megaphone-outline'],
  ['harassment', 'Harassment or Bullying', 'Targets or intimidates other users', 'hand-left-outline'],
  [
    'misinformation',
    'False Information',
    'Contains inaccurate or misleading details',
    'information-circle-outline',
  ],
  ['other', 'Other', 'Another issue not listed above', 'ellipsis-horizontal-circle-outline'],
];

const accent = 'border-background-accent-04 bg-background-accent-04';
const onAccent = 'text-text-accent-on-accent-04';

/** Why a comment is reported: one out of five. */
export const ReportReasons = ({
  chosen,
  onChoose,
}: {
  chosen?: string;
  onChoose: (reason: string) => void;
}) => (
  <View role="radiogroup" className="gap-2">
    {reasons.map(([value, label, description, icon]) => {
      const isChosen = value === chosen;
      return (
        <Pressable
          key={value}
          role="radio"
          aria-checked={isChosen}
          accessibilityLabel={label}
          accessibilityHint={description}
          onPress={() => onChoose(value)}
          className={cn(
            'flex-row items-center gap-3 rounded-2xl border border-border-neutral-04 p-3 active:opacity-70',
            isChosen && 'border-background-accent-04',
          )}
        >
          <View
            className={cn(
              'size-10 items-center justify-center rounded-full bg-background-neutral-02',
              isChosen && accent,
            )}
          >
            <IonIcon name={icon} size={20} className={isChosen ? onAccent : 'text-icon-neutral-02'} />
          </View>
          <View className="flex-1">
            <Title className={cn(isChosen && 'text-text-accent-01')}>{label}</Title>
            <Caption lines={2}>{description}</Caption>
          </View>
          <View
            className={cn(
              'size-6 items-center justify-center rounded-full border-2 border-border-neutral-02',
              isChosen && accent,
            )}
          >
            {isChosen && <IonIcon name="checkmark" size={14} className={onAccent} />}
          </View>
        </Pressable>
      );
    })}
  </View>
);
