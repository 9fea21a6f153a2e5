import { toFiniteNumber } from '@libs/common/format/numbers';
import { useUnits } from '@libs/common/units';
import { choiceState } from '@libs/ui/choiceState';
import { CheckboxRowButton, Section, SectionDescription, SubSection } from '@libs/ui/forms/FormKit';
import { Button, IonIcon, MaterialCommunityIcon } from '@libs/ui/UiKit';
import { Text, View } from 'react-native';

import { useModals } from '@/account/model/ModalsContext';
import { BetaTagButton } from '@/journal/catch/display/BetaTagButton';
import { GillmarkEmblem } from '@/journal/catch/display/marks';
import { ScanMark, SpeciesRow } from '@/journal/catch/display/SpeciesRow';
import { AnalyzingFishOverlay } from '@/journal/catch/form/measuring/AnalyzingFishOverlay';
import { estimatedLengthOf } from '@/journal/catch/form/measuring/fishMeasuringResponse';
import { useFormNavigation } from '@/journal/catch/form/routes';
import { useJournalEntryForm } from '@/journal/catch/form/state/JournalEntryFormProvider';
import { useField, useJournalForm } from '@/journal/catch/form/state/JournalFormProvider';
import type { GillmarkSubmission } from '@/journal/catch/form/useGillmarkSubmission';
import { resolvedSpeciesForDisplay } from '@/journal/model/catchLabels';

import { CatchPhoto } from './CatchPhoto';
import { JournalSection, type SectionProps } from './JournalSection';
import { MoreDetailsButton } from './MoreDetailsButton';

const glyph = { size: 20, className: 'text-text-neutral-02' };

/** Each row shows what the user has entered, or else what the scan has found. */
const Fish = ({ disabled }: SectionProps) => {
  const navigation = useFormNavigation();
  const { setShowFishMeasuringToolBetaModal } = useModals();
  const { formatShortLength, formatWeight } = useUnits();
  const answer = useJournalEntryForm((state) => state.fishMeasuringResponse);
  const estimatedLength = estimatedLengthOf(answer) || null;
  const species = resolvedSpeciesForDisplay(useField('species'), answer?.species);
  const length = toFiniteNumber(useField('measuredLength')) ?? estimatedLength;
  const weight = useField('weight') || answer?.predicted_weight || null;
  const scanned = {
    species: !!species && species === answer?.species,
    length: !!length && length === estimatedLength,
    weight: !!weight && weight === answer?.predicted_weight,
  };

  const explainBeta = () => setShowFishMeasuringToolBetaModal(true);
  const tag = (
    <>
      <ScanMark />
      <BetaTagButton onPress={explainBeta} />
    </>
  );
  const row = { inline: true, disabled };
  return (
    <View className="gap-3">
      <CatchPhoto disabled={disabled} isScanShown={Object.values(scanned).some(Boolean)} />
      <SubSection>
        <MoreDetailsButton
          {...row}
          name="species"
          label="Species"
          icon={<IonIcon {...glyph} name="fish-outline" />}
          value={species}
          onPress={() => navigation.navigate('SpeciesSelector')}
        >
          {scanned.species && <SpeciesRow species={species} isSuccessfulAI onBetaPress={explainBeta} />}
        </MoreDetailsButton>
      </SubSection>
      <SubSection divided>
        <MoreDetailsButton
          {...row}
          name="measuredLength"
          label="Length"
          icon={<MaterialCommunityIcon {...glyph} name="ruler" />}
          value={formatShortLength(length).formatted}
          tag={scanned.length && tag}
          onPress={() => navigation.navigate('LengthSelector')}
        />
        <MoreDetailsButton
          {...row}
          name="weight"
          label="Weight"
          icon={<MaterialCommunityIcon {...glyph} name="weight" />}
          value={formatWeight(weight).formatted}
          tag={scanned.weight && tag}
          onPress={() => navigation.navigate('WeightSelector')}
        />
      </SubSection>
      <AnalyzingFishOverlay onLearnMore={() => navigation.navigate('FishMeasuringToolInfo')} />
    </View>
  );
};

const KeptOrReleased = ({ disabled }: SectionProps) => {
  const { setValue } = useJournalForm();
  const held = useField('keptOrReleased');
  return (
    <Section>
      <SectionDescription>Kept or released?</SectionDescription>
      <View className="w-3/4 flex-row gap-2">
        {['Kept', 'Released'].map((fate) => (
          <Button
            key={fate}
            variant={held === fate ? 'primary-01' : 'subtle-02'}
            {...choiceState(held === fate)}
            disabled={disabled}
            className="grow"
            onPress={() => setValue('keptOrReleased', held === fate ? '' : fate)}
          >
            <Button.Text>{`${fate} it`}</Button.Text>
          </Button>
        ))}
      </View>
    </Section>
  );
};

const small = 'font-secondary-500 text-xs text-text-neutral-03';

export const FishDetails = ({ disabled, gillmark }: SectionProps & { gillmark: GillmarkSubmission }) => {
  const { setShowGillmarkInfoModal } = useModals();
  return (
    <JournalSection title="Fish Details">
      <Fish disabled={disabled} />
      <KeptOrReleased disabled={disabled} />
      {gillmark.isAsked && (
        <Section className="gap-1">
          <CheckboxRowButton
            name="isGillmark"
            label="Submit to Gillmark"
            icon={<GillmarkEmblem />}
            disabled={disabled || gillmark.isLocked}
            onInfoPress={() => setShowGillmarkInfoModal(true)}
          />
          {!!gillmark.note && <Text className={small}>{`Note: ${gillmark.note}`}</Text>}
          {gillmark.isSubmitted && <Text className={small}>Photo is already submitted to Gillmark</Text>}
        </Section>
      )}
    </JournalSection>
  );
};
