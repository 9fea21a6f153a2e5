import { getRegionLabel } from '@libs/common/records/homeRegions';
import { tdAmpli } from '@libs/data-access/ampli';
import { CircleButton } from '@libs/ui/buttons/CircleButton';
import { RegionPickerModal } from '@libs/ui/profile/RegionPickerModal';
import { useState } from 'react';

import { Pill, PillRow } from '@/community/shared/Pill';

const texts = {
  title: 'Select state or region',
  close: 'Close state picker',
  placeholder: 'Search states & regions...',
  search: 'Search states and regions',
};

/** The empty text stands for all regions. */
export const GroupRegionField = ({
  value,
  onChange,
}: {
  value: string;
  onChange: (region: string) => void;
}) => {
  const [isPicking, setPicking] = useState(false);
  return (
    <PillRow>
      <Pill label="All" isSelected={!value} onPress={() => onChange('')} />
      {!!value && <Pill label={getRegionLabel(value)} isSelected onPress={() => onChange('')} />}
      <CircleButton
        icon="plus"
        accessibilityLabel="Choose a state or region"
        onPress={() => setPicking(true)}
      />
      <RegionPickerModal
        visible={isPicking}
        texts={texts}
        autoFocus
        selectedValue={value}
        onClose={() => setPicking(false)}
        onSelect={(state) => {
          onChange(state);
          tdAmpli.groupCreateStateSelected({ state });
        }}
      />
    </PillRow>
  );
};
