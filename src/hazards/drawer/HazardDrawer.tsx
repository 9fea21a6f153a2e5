import { useFragment } from '@apollo/client/react';
import { readImages } from '@libs/common/records/userContent';
import { HAZARD_STATE } from '@libs/data-access/operations/waypoints';
import { Button } from '@libs/ui/Button';
import { CachedImage } from '@libs/ui/display/CachedImage';
import { FontAwesome, type FontAwesomeName } from '@libs/ui/icons';
import { useImageViewer } from '@libs/ui/media/useImageViewer';
import { PlainDrawer } from '@libs/ui/sheets/PlainDrawer';
import type { ComponentProps } from 'react';
import { Pressable, Text, View } from 'react-native';

import { buildHazardTitle, formatRelativeTime, type Hazard, readHazard } from '@/hazards/model/hazardRules';
import { HazardTile, WaterLine } from '@/hazards/parts';

import { useHazardVerification } from './useHazardVerification';

const small = 'shrink font-secondary-500 text-14 text-text-neutral-03';

const withTime = (text: string, time?: string | null) =>
  [text, formatRelativeTime(time)].filter(Boolean).join(' · ');

const Answer = ({ icon, children, ...button }: ComponentProps<typeof Button> & { icon: FontAwesomeName }) => (
  <Button fullWidth size="large" {...button}>
    {button.loading ? (
      <Button.ActivityIndicator />
    ) : (
      <Button.Icon icon={(look) => <FontAwesome {...look} name={icon} />} />
    )}
    <Button.Text>{children}</Button.Text>
  </Button>
);

interface Props {
  hazard: Hazard;
  onClose: () => void;
}

const HazardDrawerContent = ({ hazard: opened, onClose }: Props) => {
  const { data, complete } = useFragment({
    fragment: HAZARD_STATE,
    from: { __typename: 'ZozedUzor', uuid: opened.uuid },
  });
  const hazard = complete ? { ...opened, data: data.data } : opened;
  const { type, color, ...facts } = readHazard(hazard);
  const { confirmThrottled, sending, handleConfirm, handleClear } = useHazardVerification(hazard);
  const openViewer = useImageViewer();
  const images = readImages(hazard.images);
  const isCleared = facts.category === 'soft-cleared';
  return (
    <PlainDrawer title={buildHazardTitle(type ?? 'Unknown')} onClose={onClose}>
      <View className="gap-3">
        <View className="flex-row items-center gap-3">
          <HazardTile type={type} color={color} className="rounded-lg" />
          <View className="flex-1 gap-0.5">
            <Text className="font-primary-600 text-18 text-text-neutral-01">{type ?? 'Unknown Hazard'}</Text>
            <View className="flex-row items-center gap-1.5">
              <View className="size-2 rounded-full" style={{ backgroundColor: color }} />
              <Text className={small}>
                {withTime(
                  facts.label,
                  isCleared ? facts.clearedAt : facts.lastConfirmedAt || hazard.createdOn,
                )}
              </Text>
            </View>
          </View>
        </View>
        {isCleared && facts.clearedByName && (
          <Text className={small}>{withTime(`Cleared by ${facts.clearedByName}`, facts.clearedAt)}</Text>
        )}
        <WaterLine name={facts.waterBodyName} />
        {images[0] && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="View hazard photo"
            onPress={() => openViewer({ images, selected: 0 })}
            className="overflow-hidden rounded-xl bg-background-neutral-03 active:opacity-80"
          >
            <CachedImage
              source={{ uri: images[0].uri }}
              accessibilityLabel="Hazard photo"
              contentFit="cover"
              style={{ width: '100%', height: 180 }}
            />
          </Pressable>
        )}
        {facts.description && (
          <Text className="font-secondary-500 text-15 text-text-neutral-01">{facts.description}</Text>
        )}
        {facts.confirmCount > 1 && (
          <Text className={small}>{`Confirmed by ${facts.confirmCount} paddlers`}</Text>
        )}
      </View>
      <View className="gap-3">
        <Answer
          icon="check"
          variant={isCleared ? 'danger-01' : 'primary-01'}
          accessibilityLabel={
            isCleared ? 'Re-confirm this hazard is still there' : 'Confirm hazard is still there'
          }
          loading={sending === 'confirm'}
          onPress={handleConfirm}
        >
          {confirmThrottled ? 'Already Confirmed' : 'Still There'}
        </Answer>
        <Answer
          icon="xmark"
          variant="neutral-02"
          accessibilityLabel="Mark hazard as no longer present"
          disabled={isCleared}
          loading={sending === 'update'}
          onPress={handleClear}
        >
          {isCleared ? 'Already Cleared' : 'No Longer There'}
        </Answer>
      </View>
    </PlainDrawer>
  );
};

/** What was reported and how fresh it is, and the two answers that anybody may give. */
export const HazardDrawer = (props: Props) => <HazardDrawerContent key={props.hazard.uuid} {...props} />;
