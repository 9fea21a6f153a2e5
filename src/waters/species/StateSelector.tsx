import { Dropdown } from '@libs/ui/inputs/dropdown/Dropdown';
import { Text, View } from 'react-native';

interface Props {
  states: string[];
  value?: string;
  onChange: (state: string) => void;
}

/** The state that the page is about. With several the user chooses. */
export const StateSelector = ({ states, value = '', onChange }: Props) => (
  <View className="h-14 justify-center px-4">
    {states.length > 1 ? (
      <Dropdown
        placeholder="Select a state"
        options={states.map((state) => ({ label: state, value: state }))}
        value={value}
        minSelectableItems={1}
        onChange={onChange}
      />
    ) : (
      <Text className="font-primary-600 text-15 text-text-neutral-02">{value}</Text>
    )}
  </View>
);
