import { useUnits } from '@libs/common/units';
import { useState } from 'react';
import { View } from 'react-native';

import { activityLabel, craftLabel } from '@/journal/model/tripOptions';
import { SmallHeading } from '@/journal/trip/shared/controls';
import { JournalRatingStars } from '@/journal/trip/shared/JournalRatingStars';

import { FieldRow } from './FieldRow';
import type { EditorProps } from './formState';
import { ActivityTypePickerModal, ClassRatingPickerModal, CraftTypePickerModal } from './pickers';

interface Props extends EditorProps {
  onOpenRouteAttach: () => void;
  onOpenWaterbodyAttach: () => void;
  onOpenWaypointAttach: () => void;
  linkedRouteTitle: string | null;
  /** They change with the route, also by one that was made on the map meanwhile. */
  stats: { distance?: number | null; averageSpeed?: number | null };
  attachedWaypoints: { uuid: string; title: string | null }[];
}

const waypointsText = ([first, ...others]: Props['attachedWaypoints']) =>
  others.length ? `${others.length + 1} waypoints` : first && (first.title || 'Untitled waypoint');

export const JournalTripDetailsTab = ({
  formState,
  updateField,
  linkedRouteTitle,
  stats: { distance, averageSpeed },
  attachedWaypoints,
  ...opens
}: Props) => {
  const { formatDistance, formatWindSpeed } = useUnits();
  const [open, setOpen] = useState<'activity' | 'craft' | 'class'>();
  const picker = (name: typeof open) => ({ visible: open === name, onClose: () => setOpen(undefined) });
  const { closestWaterbodyName: water } = formState;
  const count = attachedWaypoints.length;
  return (
    <View className="py-2">
      <FieldRow
        hideBorder
        label="Route"
        value={linkedRouteTitle}
        placeholder="Link a route"
        accessibilityLabel="Attach or change route"
        onPress={opens.onOpenRouteAttach}
      />
      <FieldRow
        hideBorder
        label="Waterbody"
        value={water}
        placeholder="Tap to attach"
        accessibilityLabel={water ? `Change waterbody, currently ${water}` : 'Attach a waterbody'}
        onPress={opens.onOpenWaterbodyAttach}
      />
      <FieldRow
        hideBorder
        label="Waypoints"
        value={waypointsText(attachedWaypoints)}
        placeholder="Tap to attach"
        accessibilityLabel={count ? `Edit waypoints, ${count} attached` : 'Attach waypoints'}
        onPress={opens.onOpenWaypointAttach}
      />
      <View className="mx-4 my-2 border-b border-border-neutral-01" />
      <FieldRow
        hideBorder
        label="Water type"
        value={activityLabel(formState.activityType)}
        placeholder="Add water type"
        accessibilityLabel="Edit water type"
        onPress={() => setOpen('activity')}
      />
      <FieldRow
        hideBorder
        label="Craft"
        value={craftLabel(formState.craftType)}
        placeholder="Add craft"
        accessibilityLabel="Edit craft"
        onPress={() => setOpen('craft')}
      />
      <FieldRow
        hideBorder
        label="Class"
        value={formState.classRating}
        placeholder="Add class"
        accessibilityLabel="Edit class rating"
        onPress={() => setOpen('class')}
      />
      <View className="pr-2.5 pl-4">
        <JournalRatingStars value={formState.rating} onChange={(rating) => updateField({ rating })} />
      </View>
      {(distance != null || averageSpeed != null) && (
        <View className="mx-4 my-2 rounded-xl bg-background-neutral-02">
          <SmallHeading className="px-4 pt-4">Trip stats</SmallHeading>
          {distance != null && (
            <FieldRow hideBorder label="Distance" value={formatDistance(distance).formatted} />
          )}
          {averageSpeed != null && (
            <FieldRow hideBorder label="Avg speed" value={formatWindSpeed(averageSpeed).formatted} />
          )}
        </View>
      )}
      <ActivityTypePickerModal
        {...picker('activity')}
        onSelect={(activityType) => updateField({ activityType })}
      />
      <CraftTypePickerModal {...picker('craft')} onSelect={(craftType) => updateField({ craftType })} />
      <ClassRatingPickerModal {...picker('class')} onSelect={(classRating) => updateField({ classRating })} />
    </View>
  );
};
