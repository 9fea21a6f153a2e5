import { View } from 'react-native';

import { SelectablePill } from './SelectablePill';

interface Props {
  options: readonly string[];
  selectedValue?: string | null;
  /** Also for the option that is chosen already. */
  onSelect: (option: string) => void;
}

export const SelectablePillGroup = ({ options, selectedValue, onSelect }: Props) => (
  <View role="radiogroup" className="flex-row flex-wrap gap-2">
    {options.map((option) => (
      <SelectablePill
        key={option}
        value={option}
        isSelected={option === selectedValue}
        onPress={() => onSelect(option)}
      />
    ))}
  </View>
);
