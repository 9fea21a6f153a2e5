// The form's lists to choose from. Each is shown as long as it is mounted.
import { useUnits } from '@libs/common/units';
import { TextLink } from '@libs/ui/buttons/TextLink';
import { cn } from '@libs/ui/cn';
import { FontAwesome } from '@libs/ui/icons';
import { type ReactNode, useState } from 'react';
import { FlatList, View } from 'react-native';

import { WEATHER_PHRASES } from '@/journal/model/tripOptions';
import { CardModal } from '@/journal/trip/shared/CardModal';
import { Body, CheckCircle, Heading, Muted, Touchable } from '@/journal/trip/shared/controls';
import { Notice } from '@/journal/trip/shared/notices';
import { asOptions, PickerModal } from '@/journal/trip/shared/PickerModal';
import { RouteListItem } from '@/journal/trip/shared/rows';
import type { SavedRoute, Trip } from '@/journal/trip/types';

import { Input } from './fields';

const row = 'min-h-14 flex-row items-center gap-3 border-b border-border-neutral-01 px-4 py-2';

const ListSheet = ({
  title,
  closeLabel,
  onClose,
  children,
}: {
  title: string;
  closeLabel: string;
  onClose: () => void;
  children: ReactNode;
}) => (
  <CardModal isAtBottom onClose={onClose} label={title} className="max-h-96">
    <View className="flex-row items-center justify-between border-b border-border-neutral-01 p-4">
      <Heading>{title}</Heading>
      <TextLink label="Done" accessibilityLabel={closeLabel} onPress={onClose} />
    </View>
    {children}
  </CardModal>
);

interface RouteProps {
  routes: readonly SavedRoute[];
  onSelect: (route: SavedRoute | null) => void;
  onClose: () => void;
}

export const RoutePicker = ({ routes, onSelect, onClose }: RouteProps) => {
  const { formatDistance } = useUnits();
  return (
    <ListSheet title="Select Route" closeLabel="Close route picker" onClose={onClose}>
      <FlatList
        data={routes}
        keyExtractor={({ uuid }) => uuid}
        ListHeaderComponent={
          <Touchable accessibilityLabel="No route selected" onPress={() => onSelect(null)} className={row}>
            <Body className="text-text-neutral-03">None</Body>
          </Touchable>
        }
        renderItem={({ item }) => (
          <RouteListItem
            title={item.title}
            distanceText={formatDistance(item.distance || null).formatted}
            onPress={() => onSelect(item)}
          />
        )}
      />
    </ListSheet>
  );
};

interface WaypointProps {
  waypoints: Trip['zozedUzors'];
  selected: readonly string[];
  onToggle: (uuid: string) => void;
  onClose: () => void;
}

export const WaypointPicker = ({ waypoints, selected, onToggle, onClose }: WaypointProps) => (
  <ListSheet title="Select Waypoints" closeLabel="Close waypoint picker" onClose={onClose}>
    <FlatList
      data={waypoints}
      keyExtractor={({ uuid }) => uuid}
      ListEmptyComponent={<Notice text="No waypoints yet. Create waypoints from the map to add them here." />}
      renderItem={({ item: { uuid, title, type } }) => (
        <Touchable
          accessibilityLabel={`${selected.includes(uuid) ? 'Deselect' : 'Select'} ${title || 'waypoint'}`}
          onPress={() => onToggle(uuid)}
          className={row}
        >
          <CheckCircle isOn={selected.includes(uuid)} />
          <FontAwesome
            name="location-dot"
            className={cn(type === 'hazard' ? 'text-text-danger-01' : 'text-text-accent-01')}
          />
          <View className="flex-1">
            <Body numberOfLines={1}>{title || 'Untitled Waypoint'}</Body>
            {!!type && <Muted className="capitalize">{type}</Muted>}
          </View>
        </Touchable>
      )}
    />
  </ListSheet>
);

export const WeatherPicker = (props: { onSelect: (phrase: string | null) => void; onClose: () => void }) => {
  const [search, setSearch] = useState('');
  const phrases = WEATHER_PHRASES.filter((phrase) =>
    phrase.toLowerCase().includes(search.trim().toLowerCase()),
  );
  return (
    <PickerModal
      {...props}
      visible
      options={asOptions(phrases)}
      noneLabel="None"
      maxRows={5}
      spoken={{ none: 'No weather condition selected', prefix: 'Select ' }}
      header={
        <View className="p-1">
          <Input
            autoFocus
            autoCorrect={false}
            accessibilityLabel="Search weather conditions"
            placeholder="Search conditions..."
            value={search}
            onChangeText={setSearch}
          />
        </View>
      }
      footer={!phrases.length && <Muted className="p-4 text-center">No matches</Muted>}
    />
  );
};
