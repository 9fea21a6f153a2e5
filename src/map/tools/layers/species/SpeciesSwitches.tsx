import { IonIcon } from '@libs/ui/icons';
import { RadioButton } from '@libs/ui/inputs/RadioButton';
import { Accordion } from '@libs/ui/sections/Accordion';
import { Pressable, Text, View } from 'react-native';

import type { SpeciesGroup } from '@/map/state/catalogues/useGetSpeciesVisibilities';
import { useMapLayersContext, useMapLayersStore } from '@/map/state/MapLayersContext';

/** A copy: the list is shared, and may be frozen. */
const byName = <Named extends { name: string }>(list: readonly Named[]) =>
  list.toSorted((a, b) => a.name.localeCompare(b.name));

const ActiveGroup = ({ name, visibilities: species }: SpeciesGroup) => {
  const { setSpeciesVisibilities } = useMapLayersStore().getState();
  const resetActiveSpecies = () =>
    setSpeciesVisibilities((shown) => ({
      ...shown,
      ...Object.fromEntries(species.map(({ speciesCode }) => [speciesCode, false])),
    }));
  return (
    <View className="flex-row gap-2 pb-3">
      <Text className="flex-1 font-secondary-700 text-14 text-text-neutral-01">{name}</Text>
      <Text className="flex-2 font-secondary text-14 text-text-neutral-02">
        {species.map((each) => each.name).join('\n')}
      </Text>
      <View className="flex-1 items-end">
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`Switch off ${name}`}
          hitSlop={14}
          onPress={resetActiveSpecies}
        >
          <IonIcon name="close" size={16} className="text-icon-danger-01" />
        </Pressable>
      </View>
    </View>
  );
};

interface Props {
  /** Gets whether the species was shown, and what makes its control follow. */
  onToggle: (speciesCode: string, speciesName: string, value: boolean, commit: () => void) => void;
}

/** The species that are on, then all of them by group. */
export const SpeciesSwitches = ({ onToggle }: Props) => {
  const list = useMapLayersContext((layers) => layers.groupedSpeciesList);
  const shown = useMapLayersContext((layers) => layers.speciesVisibilities);
  const isOn = (code: string) => shown[code] === true;

  const groups = byName(list).map(({ name, visibilities }) => ({ name, visibilities: byName(visibilities) }));
  const isAnyOn = Object.keys(shown).some(isOn);
  const active = groups
    .map(({ name, visibilities }) => ({
      name,
      visibilities: visibilities.filter(({ speciesCode }) => isOn(speciesCode)),
    }))
    .filter(({ visibilities }) => visibilities.length > 0);

  return (
    <View>
      {isAnyOn && (
        <Accordion title="Active Layers" defaultExpanded noBorderTop>
          {active.map((group) => (
            <ActiveGroup key={group.name} {...group} />
          ))}
        </Accordion>
      )}
      {groups.map((group, index) => (
        <Accordion key={group.name} title={group.name} noBorderTop={index === 0 && !isAnyOn}>
          <View className="flex-row flex-wrap">
            {group.visibilities.map(({ name, speciesCode }) => (
              <View key={speciesCode} className="w-1/2 pr-2">
                <RadioButton
                  label={name}
                  value={isOn(speciesCode)}
                  onPress={(_, commit) => onToggle(speciesCode, name, isOn(speciesCode), commit)}
                />
              </View>
            ))}
          </View>
        </Accordion>
      ))}
    </View>
  );
};
