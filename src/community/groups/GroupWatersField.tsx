import { tdAmpli } from '@libs/data-access/ampli';
import { CircleButton } from '@libs/ui/buttons/CircleButton';
import { useState } from 'react';

import { allWatersLabel } from '@/community/model/groups';
import { Pill, PillRow } from '@/community/shared/Pill';
import { type PickedWater, WaterSearchPicker } from '@/community/shared/WaterSearchPicker';

interface Props {
  region: string;
  waters: PickedWater[];
  onChange: (waters: PickedWater[]) => void;
  onTyping: (isTyping: boolean) => void;
}

const analyticsOf = ({ id, name }: PickedWater) => ({ water_id: String(id), water_name: name });

/** The waters of a new group. None stands for all of its region. */
export const GroupWatersField = ({ region, waters, onChange, onTyping }: Props) => {
  const [isSearching, setSearching] = useState(false);
  const add = (water: PickedWater) => {
    setSearching(false);
    if (waters.some(({ id }) => id === water.id)) return;
    tdAmpli.groupCreateWaterAdded(analyticsOf(water));
    onChange([...waters, water]);
  };
  const remove = (water: PickedWater) => {
    tdAmpli.groupCreateWaterRemoved(analyticsOf(water));
    onChange(waters.filter((each) => each !== water));
  };
  return (
    <>
      <PillRow>
        <Pill label={allWatersLabel(region)} isSelected={waters.length === 0} onPress={() => onChange([])} />
        {waters.map((water) => (
          <Pill key={water.id} label={water.name} isSelected onPress={() => remove(water)} />
        ))}
        <CircleButton
          icon="plus"
          accessibilityLabel="Add a water"
          onPress={() => {
            setSearching(!isSearching);
            onTyping(false);
          }}
        />
      </PillRow>
      {isSearching && <WaterSearchPicker watersOnly onSelect={add} onTyping={onTyping} />}
    </>
  );
};
