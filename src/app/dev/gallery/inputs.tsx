import { toggled } from '@libs/common/format/toggled';
import { Button } from '@libs/ui/Button';
import {
  ConvertedDecimalTextInputField,
  Counter,
  createCfsDisplayConverters,
  IdealsInput,
  LocalSearchInput,
  TagInputs,
  WideToggle,
} from '@libs/ui/inputs';
import { DateTimePickerModal } from '@libs/ui/inputs/dateTime/DateTimePickerModal';
import Dropdown from '@libs/ui/inputs/dropdown';
import { SearchField } from '@libs/ui/inputs/SearchField';
import Toggle from '@libs/ui/inputs/toggle';
import { useState } from 'react';
import { Text, View } from 'react-native';

import { type GalleryArea, Specimen } from './Specimen';

const cfs = createCfsDisplayConverters(true);
const grades = ['II', 'II+', 'III-', 'III', 'III+', 'IV-', 'IV', 'IV+', 'V-', 'V', 'V+'];
const conditions = ['Clear', 'Cloudy', 'Rain', 'Snow', 'Thunderstorm', 'Fog', 'Wind'].map((label) => ({
  label,
  value: label.toLowerCase(),
  disabled: label === 'Fog',
}));

const Dates = () => {
  const [start, setStart] = useState(new Date(2026, 5, 12, 9, 30));
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button variant="subtle-01" onPress={() => setOpen(true)}>
        <Button.Text>{start.toLocaleString('en-US')}</Button.Text>
      </Button>
      {isOpen && (
        <DateTimePickerModal
          title="Start"
          value={start}
          minimumDate={new Date(2026, 5, 4, 8)}
          onCancel={() => setOpen(false)}
          onConfirm={(picked) => {
            setStart(picked);
            setOpen(false);
          }}
        />
      )}
    </>
  );
};

const Content = () => {
  const [flow, setFlow] = useState('900');
  const [score, setScore] = useState('');
  const [grade, setGrade] = useState('III+');
  const [tags, setTags] = useState(['Eddy', 'Surf Wave', 'Beach']);
  const [chosen, choose] = useState(['Eddy']);
  const [weather, setWeather] = useState('rain');
  const [search, setSearch] = useState('Ann');
  const [isPublic, setPublic] = useState(true);
  return (
    <>
      <Specimen name="IdealsInput, ConvertedDecimalTextInputField">
        <View className="w-full flex-row items-end gap-4">
          <IdealsInput label="Minimum" metric="m³/s">
            <ConvertedDecimalTextInputField
              {...cfs}
              hideLabel
              noShadow
              designType="filled"
              inputMode="decimal"
              accessibilityLabel="Minimum"
              canonicalValue={flow}
              onCanonicalChange={setFlow}
            />
          </IdealsInput>
          <Text className="font-secondary-500 text-14 text-text-neutral-03">{`stored: ${flow} CFS`}</Text>
        </View>
      </Specimen>
      <Specimen name="Counter">
        <Counter
          min={1}
          max={5}
          placeholder="3"
          value={score}
          setValue={setScore}
          error={score ? undefined : 'Rate it'}
        />
        <Counter range={grades} placeholder="III" value={grade} setValue={setGrade} />
      </Specimen>
      <Specimen name="TagInputs">
        <TagInputs
          tags={tags}
          values={chosen}
          allowCustomInput
          itemType="feature"
          onPress={(tag) => choose(toggled(chosen, tag))}
          onAddCustomTag={(tag) => {
            setTags([...tags, tag]);
            choose([...chosen, tag]);
          }}
        />
      </Specimen>
      <Specimen name="WideToggle, Toggle">
        <WideToggle
          renderContainer
          value={isPublic}
          onPress={setPublic}
          thumbTextOff="Private"
          thumbTextOn="Public"
        />
        <WideToggle
          value={isPublic}
          onPress={setPublic}
          thumbTextOff="Free Draw"
          thumbTextOn="Snap to River"
        />
        <WideToggle disabled value={false} thumbTextOff="Private" thumbTextOn="Public" />
        <Toggle value={isPublic} onPress={setPublic} leftLabel="Units" thumbTextOff="ft" thumbTextOn="m" />
      </Specimen>
      <Specimen name="SearchField">
        <SearchField
          placeholder="Search paddlers"
          clearLabel="Clear"
          value={search}
          onChangeText={setSearch}
        />
      </Specimen>
      <Specimen name="LocalSearchInput">
        <View className="w-full rounded-xl bg-background-neutral-03 p-3">
          <LocalSearchInput onChangeText={() => undefined} />
        </View>
      </Specimen>
      <Specimen name="DateTimePickerModal">
        <Dates />
      </Specimen>
      <Specimen name="Dropdown">
        <View className="w-full gap-3 rounded-xl bg-background-neutral-03 p-3">
          <Dropdown
            accessibilityLabel="Weather"
            options={conditions}
            value={weather}
            onChange={setWeather}
            placeholder="Select a condition..."
            error={weather ? undefined : 'Weather is required'}
          />
          <Dropdown
            options={[]}
            value=""
            onChange={() => undefined}
            emptyListMessage="No weather conditions found"
          />
        </View>
      </Specimen>
    </>
  );
};

export const inputs: GalleryArea = { title: 'Inputs', Content };
