import { useState } from 'react';

import { hitId, hitName, PlaceSearch } from './PlaceSearch';
import { Caption } from './texts';

export interface PickedWater {
  id: number;
  name: string;
  /** "RIVER", "LAKE" or "POI". */
  type: string;
}

interface Props {
  placeholder?: string;
  watersOnly?: boolean;
  onSelect: (water: PickedWater) => void;
  /** For a form that can be saved without a water: whether the user has typed one and not picked it. */
  onTyping?: (isTyping: boolean) => void;
}

/** Finds a river, a lake or a place. It keeps nothing: the caller shows what was picked. */
export const WaterSearchPicker = ({
  placeholder = 'Search waters...',
  watersOnly,
  onSelect,
  onTyping,
}: Props) => {
  const [text, show] = useState('');
  const setText = (typed: string) => {
    show(typed);
    onTyping?.(typed.trim() !== '');
  };
  return (
    <>
      <PlaceSearch
        placeholder={placeholder}
        accessibilityLabel="Search waters"
        clearLabel="Clear search"
        verb="Add"
        watersOnly={watersOnly}
        text={text}
        onChangeText={setText}
        onClear={() => setText('')}
        onPick={(hit) => {
          const id = hitId(hit);
          if (id === undefined) return;
          setText('');
          onSelect({ id, name: hitName(hit), type: hit.type });
        }}
      />
      {onTyping && text.trim() !== '' && (
        <Caption lines={2}>Choose a water from the results, or clear the search.</Caption>
      )}
    </>
  );
};
