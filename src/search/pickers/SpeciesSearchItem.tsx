import { cn, MaterialCommunityIcon, useThemeColors } from '@libs/ui/UiKit';

import { ResultTexts } from '@/search/results/ResultRow';

import { type PickerItemProps, PickerRow } from './PickerRow';

export interface PickedSpecies {
  id?: string;
  nameCommon: string;
  occurrenceGrouping?: string | null;
  speciesCode?: string | null;
}

interface Props extends PickerItemProps<PickedSpecies> {
  isSelected?: boolean;
}

export const SpeciesSearchItem = ({ item, onPress, isSelected = false, isLastResult, className }: Props) => {
  const colors = useThemeColors();
  // What a photo suggests has no group but its own name.
  const group = item.occurrenceGrouping === item.nameCommon ? undefined : item.occurrenceGrouping;
  return (
    <PickerRow
      type="SPECIES"
      isSelected={isSelected}
      isLastResult={isLastResult}
      className={cn(isSelected && 'border border-border-neutral-01', className)}
      onPress={() => onPress(item)}
    >
      <ResultTexts title={item.nameCommon} subtitle={group} subtitleLines={1} />
      {isSelected && <MaterialCommunityIcon name="check-circle" size={16} color={colors['icon-brand-01']} />}
    </PickerRow>
  );
};
