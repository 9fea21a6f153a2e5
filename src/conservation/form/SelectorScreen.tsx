import { toggled } from '@libs/common/format/toggled';
import { SelectableItem, SelectorModalLayout } from '@libs/ui/forms/FormKit';
import { MaterialCommunityIcon, type MaterialCommunityIconName } from '@libs/ui/icons';
import { View } from 'react-native';

import { OTHER } from '@/conservation/model/options';

import { Photos } from './fields/Photos';
import { useObservationForm, useValue } from './state/ObservationForm';

const drawing = (name?: MaterialCommunityIconName) =>
  name && (() => <MaterialCommunityIcon name={name} size={26} className="text-text-accent-on-accent-01" />);

/** One answer with several choices, its free text and its photos. Each tap goes into the form at once. */
export const SelectorScreen = ({ route }: { route: { name: string } }) => {
  const {
    kind: { look, selectors },
    set,
  } = useObservationForm();
  const { field, options, notesLabel, pictures } = selectors.find((each) => each.route === route.name)!;
  const chosen = useValue(field);
  return (
    <SelectorModalLayout
      showNotes={chosen.includes(OTHER)}
      notesLabel={notesLabel}
      notes={useValue(`${field}FreeForm`)}
      onChangeNotes={(text) => set({ [`${field}FreeForm`]: text })}
      colorClassname={look.text}
      bottomComponent={
        <View className="py-4">
          <Photos subType={field} />
        </View>
      }
    >
      {options.map((option) => (
        <SelectableItem
          key={option}
          value={option}
          selected={chosen.includes(option)}
          onPress={() => set({ [field]: toggled(chosen, option) })}
          icon={drawing(pictures?.[option])}
          displayEmptyIcon={!!pictures}
          checkboxColor={look.tick}
          textColorClassname={look.text}
        />
      ))}
    </SelectorModalLayout>
  );
};
