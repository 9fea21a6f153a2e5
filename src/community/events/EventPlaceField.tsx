import { skipToken, useQuery } from '@apollo/client/react';
import { GET_PADDLE_GROUP } from '@libs/data-access/operations/paddleGroups';
import { CircleButton } from '@libs/ui/buttons/CircleButton';
import { useState } from 'react';

import { asPosition, type EventLocation } from '@/community/model/events';
import type { GroupWater } from '@/community/model/groups';
import { isSameId, numericId } from '@/community/model/values';
import { Pill, PillRow } from '@/community/shared/Pill';

import { LocationPicker } from './LocationPicker';

interface Props {
  /** Its waters are offered before the search. */
  groupUuid?: string;
  value: EventLocation | undefined;
  onChange: (place: EventLocation | undefined) => void;
  onTyping: (isTyping: boolean) => void;
}

export const EventPlaceField = ({ groupUuid, value, onChange, onTyping }: Props) => {
  const { data } = useQuery(
    GET_PADDLE_GROUP,
    groupUuid ? { variables: { uuid: groupUuid }, fetchPolicy: 'cache-and-network' } : skipToken,
  );
  const waters = data?.paddleGroup?.waters ?? [];
  const [isSearching, setSearching] = useState(false);
  if (waters.length === 0) return <LocationPicker value={value} onChange={onChange} onTyping={onTyping} />;

  const choose = (place: EventLocation | undefined) => {
    if (place) setSearching(false);
    onChange(place);
  };
  const chooseWater = ({ id, name, centerOfWater }: GroupWater) => {
    const centre = asPosition(centerOfWater?.coordinates);
    if (centre) choose({ name, longitude: centre[0], latitude: centre[1], waterId: numericId(id) });
  };
  const isChosen = ({ id }: GroupWater) => isSameId(value?.waterId, id);
  return (
    <>
      <PillRow>
        {waters.map((water) => (
          <Pill
            key={water.id}
            label={water.name}
            isSelected={isChosen(water)}
            onPress={() => chooseWater(water)}
          />
        ))}
        {value && !waters.some(isChosen) && <Pill label={value.name} isSelected />}
        <CircleButton
          icon="plus"
          accessibilityLabel="Search for another location"
          onPress={() => {
            setSearching(!isSearching);
            onTyping(false);
          }}
        />
      </PillRow>
      {isSearching && <LocationPicker value={value} onChange={choose} onTyping={onTyping} />}
    </>
  );
};
