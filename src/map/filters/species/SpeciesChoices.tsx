import { toggled } from '@libs/common/format/toggled';
import { Button } from '@libs/ui/Button';
import { LoadNotice } from '@libs/ui/display/LoadNotice';
import { LocalSearchInput } from '@libs/ui/inputs/LocalSearchInput';
import { SelectableChip } from '@libs/ui/inputs/SelectableChip';
import { ThumbnailSelectCard } from '@libs/ui/inputs/ThumbnailSelectCard';
import { SelectableGroup } from '@libs/ui/sheets/SelectableGroup';
import { useState } from 'react';
import { Text, View } from 'react-native';

import { type Labels } from '@/map/filters/filterRules';

import { keepRecentSpecies, readRecentSpecies } from './recentSpecies';
import { useSpeciesChoices } from './useSpeciesChoices';

/** How far the list of all species is unfolded. It outlives the sheet. */
export interface Unfolded {
  showsAll: boolean;
  groups: Labels;
}

interface Props {
  selected: Labels;
  setSelected: (species: Labels) => void;
  unfolded: Unfolded;
  setUnfolded: (unfolded: Unfolded) => void;
  onSearchFocus: () => void;
}

const SubHeading = ({ children }: { children: string }) => (
  <Text accessibilityRole="header" className="font-primary-600 text-14 text-text-neutral-02">
    {children}
  </Text>
);
const Divider = () => <View className="h-px bg-border-neutral-02" />;

/** The card in which species are searched for and chosen. */
export const SpeciesChoices = ({ selected, setSelected, unfolded, setUnfolded, onSearchFocus }: Props) => {
  const { all, popular, groups, notice } = useSpeciesChoices();
  const [typed, setTyped] = useState('');
  const [recent, setRecent] = useState(readRecentSpecies);

  /** Takes them all away if all are chosen, or else adds the missing ones. */
  const toggle = (names: string[]) => {
    const missing = names.filter((name) => !selected.includes(name));
    if (missing.length === 0) return setSelected(selected.filter((name) => !names.includes(name)));
    setRecent(keepRecentSpecies(missing.filter((name) => !popular.some(({ label }) => label === name))));
    return setSelected([...selected, ...missing]);
  };
  const choiceOf = (label: string) => ({
    label,
    isSelected: selected.includes(label),
    onPress: () => toggle([label]),
  });
  const chips = (names: string[]) => (
    <View className="flex-row flex-wrap gap-2">
      {[...new Set(names)].map((name) => (
        <SelectableChip key={name} {...choiceOf(name)} />
      ))}
    </View>
  );

  const search = typed.trim().toLowerCase();
  const found = all.map(({ label }) => label).filter((name) => name.toLowerCase().includes(search));
  const { showsAll } = unfolded;
  return (
    <View className="gap-3 rounded-xl bg-background-neutral-02 p-3">
      <LocalSearchInput accessibilityLabel="Search species" onChangeText={setTyped} onFocus={onSearchFocus} />
      {notice && <LoadNotice what="the species" {...notice} />}
      {search ? (
        <>
          <SubHeading>Search Results</SubHeading>
          {found.length > 0 ? (
            chips(found)
          ) : (
            <Text className="font-secondary text-14 text-text-neutral-02">{`No species found matching "${typed}"`}</Text>
          )}
        </>
      ) : (
        <>
          {recent.length > 0 && <SubHeading>Recent</SubHeading>}
          {recent.length > 0 && chips(recent)}
          <Divider />
          {popular.length > 0 && <SubHeading>Popular species</SubHeading>}
          <View className="-m-1 flex-row flex-wrap">
            {popular.map(({ id, label, thumbnailUrl }) => (
              <View key={id} className="w-1/2 flex-row p-1">
                <ThumbnailSelectCard thumbnailUrl={thumbnailUrl} {...choiceOf(label)} />
              </View>
            ))}
          </View>
          {showsAll && (
            <>
              <Divider />
              <SubHeading>All species</SubHeading>
              {groups.map(({ name, items }) => (
                <SelectableGroup
                  key={name}
                  groupName={name}
                  items={items}
                  selectedItems={selected}
                  onToggleItem={(label) => toggle([label])}
                  onToggleAll={toggle}
                  isExpanded={unfolded.groups.includes(name)}
                  onToggleExpand={() => setUnfolded({ showsAll, groups: toggled(unfolded.groups, name) })}
                />
              ))}
            </>
          )}
          <Button
            variant="subtle-01"
            size="small"
            offset="left"
            accessibilityLabel={showsAll ? 'Show less species' : 'Show more species'}
            onPress={() => setUnfolded({ ...unfolded, showsAll: !showsAll })}
          >
            <Button.Text>{showsAll ? 'Show Less' : 'Show More'}</Button.Text>
            <Button.ExpandIcon expanded={showsAll} />
          </Button>
        </>
      )}
    </View>
  );
};
