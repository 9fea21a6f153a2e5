import { GlyphButton } from '@libs/ui/buttons/GlyphButton';

import type { ShopWater } from '@/shops/model/records';
import { WaterTypeChip } from '@/shops/parts/chips';
import { Glyph, NoRows, Row, RowText, SectionActionRow } from '@/shops/parts/rows';
import { Section } from '@/shops/parts/Section';

interface Props {
  waterbodies: ShopWater[];
  isOwner: boolean;
  onAddPress: () => void;
  onRemove: (water: ShopWater) => void;
}

export const WaterbodiesSection = ({ waterbodies, isOwner, onAddPress, onRemove }: Props) => (
  <Section icon="water" title="Waterbodies We Report On">
    {waterbodies.map((water) => (
      <Row key={water.id}>
        <Glyph name="water" />
        <RowText title={water.name} />
        <WaterTypeChip waterType={water.waterType} />
        {isOwner && (
          <GlyphButton
            icon="xmark"
            accessibilityLabel={`Remove ${water.name}`}
            onPress={() => onRemove(water)}
          />
        )}
      </Row>
    ))}
    {!isOwner && waterbodies.length === 0 && <NoRows>No waterbodies yet.</NoRows>}
    {isOwner && (
      <SectionActionRow label="Add Waterbody" accessibilityLabel="Add waterbody" onPress={onAddPress} />
    )}
  </Section>
);
