import { useState } from 'react';

import { asPosition, type EventLocation } from '@/community/model/events';
import { hitId, hitName, PlaceSearch } from '@/community/shared/PlaceSearch';
import { Fact } from '@/community/shared/texts';
import { parseCenterPoint } from '@/search/model/readHits';
import type { IndexHit } from '@/search/model/records';

interface Props {
  value: EventLocation | undefined;
  onChange: (place: EventLocation | undefined) => void;
  /** Whether the user has typed a place and not picked it. */
  onTyping: (isTyping: boolean) => void;
}

/** Finds the water or the place of an event. */
export const LocationPicker = ({ value, onChange, onTyping }: Props) => {
  // Who types means another place than the chosen one, and has none until they choose it.
  const [typed, showTyped] = useState<string>();
  const setTyped = (text?: string) => {
    showTyped(text);
    onTyping(text !== undefined);
  };
  const choose = (place: EventLocation | undefined) => {
    setTyped(undefined);
    onChange(place);
  };
  const pick = (hit: IndexHit) => {
    const centre = asPosition(parseCenterPoint(hit.centerPoint)?.coordinates);
    const id = hit.type === 'POI' ? { poiId: hitId(hit) } : { waterId: hitId(hit) };
    if (centre) choose({ name: hitName(hit), longitude: centre[0], latitude: centre[1], ...id });
  };
  return (
    <>
      <PlaceSearch
        placeholder="Search waters & locations..."
        accessibilityLabel="Event location search"
        clearLabel="Clear location"
        verb="Select"
        text={typed ?? value?.name ?? ''}
        isSettled={typed === undefined}
        onChangeText={(text) => {
          setTyped(text);
          onChange(undefined);
        }}
        onClear={() => choose(undefined)}
        onPick={pick}
      />
      {value && (
        <Fact icon="location-dot" className="text-text-accent-01">
          {value.name}
        </Fact>
      )}
    </>
  );
};
