import { spokenValue } from '@libs/ui/spokenValue';
import { useState } from 'react';
import { Text } from 'react-native';

import type { ShopWater } from '@/shops/model/records';
import { WaterTypeChip } from '@/shops/parts/chips';
import { Glyph, Row, RowText } from '@/shops/parts/rows';

import { SelectModal } from './SelectModal';

interface Props {
  waterbodies: ShopWater[];
  selected: Pick<ShopWater, 'id' | 'name'> | null;
  /** Missing for a published report, which keeps its water. */
  onSelect?: (water: ShopWater) => void;
}

export const WaterbodyField = ({ waterbodies, selected, onSelect }: Props) => {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Row
        accessibilityLabel="Select waterbody"
        {...spokenValue(selected?.name)}
        onPress={onSelect && (() => setOpen(true))}
        className="rounded-xl bg-background-neutral-02"
      >
        <Glyph name="water" />
        {selected ? (
          <RowText title={selected.name} />
        ) : (
          <Text className="flex-1 font-secondary text-15 text-text-neutral-03">Select a waterbody</Text>
        )}
        {onSelect && <Glyph name="chevron-down" />}
      </Row>
      {onSelect && (
        <SelectModal
          visible={isOpen}
          onClose={() => setOpen(false)}
          title="Select Waterbody"
          emptyText="This shop has no waterbodies configured yet. Add one from the shop dashboard."
          icon="water"
          items={waterbodies}
          renderExtra={({ waterType }) => <WaterTypeChip waterType={waterType} />}
          selectedId={selected?.id}
          onSelect={onSelect}
        />
      )}
    </>
  );
};
