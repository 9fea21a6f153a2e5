import { toggled } from '@libs/common/format/toggled';
import { useState } from 'react';
import { View } from 'react-native';

import { Body, CheckSquare, Muted, Touchable } from '@/journal/trip/shared/controls';
import { EditFieldModal } from '@/journal/trip/shared/EditFieldModal';
import { Loading, Notice } from '@/journal/trip/shared/notices';
import { useWaypoints } from '@/waypoints/model/useWaypoints';

interface Props {
  visible: boolean;
  onClose: () => void;
  currentUuids: string[];
  onApply: (uuids: string[]) => void;
}

const OpenSheet = ({ onClose, currentUuids, onApply }: Props) => {
  const { waypoints, loading } = useWaypoints();
  const [selection, select] = useState(currentUuids);
  return (
    <EditFieldModal
      visible
      onClose={onClose}
      title={currentUuids.length ? 'Edit waypoints' : 'Attach waypoints'}
      onSave={() => {
        onApply(selection);
        onClose();
      }}
      items={waypoints?.filter((waypoint) => !!waypoint)}
      renderItem={({ uuid, title, type }) => (
        <Touchable
          accessibilityLabel={`${selection.includes(uuid) ? 'Detach' : 'Attach'} waypoint ${title || 'Untitled'}`}
          onPress={() => select(toggled(selection, uuid))}
          className="min-h-14 flex-row items-center gap-3 border-b border-border-neutral-01 px-4 py-3"
        >
          <CheckSquare isOn={selection.includes(uuid)} />
          <View className="flex-1">
            <Body numberOfLines={1}>{title || 'Untitled waypoint'}</Body>
            {!!type && <Muted>{type}</Muted>}
          </View>
        </Touchable>
      )}
      empty={
        loading ? (
          <Loading what="Your waypoints">
            <Muted>Loading your waypoints…</Muted>
          </Loading>
        ) : (
          <Notice text="No saved waypoints yet." />
        )
      }
    />
  );
};

/** Each opening starts with what is attached. */
export const WaypointAttachModal = (props: Props) =>
  props.visible && <OpenSheet key={props.currentUuids.join()} {...props} />;
