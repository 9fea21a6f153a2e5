/** What data-entry screens are built from. Members of this folder import each other directly. */
export { AddImageSection } from './AddImageSection';
export { CheckboxRowButton } from './CheckboxRowButton';
export { ConditionsHorizontalList } from './ConditionsHorizontalList';
export { LabeledDropdownInput } from './LabeledDropdownInput';
export { LabeledSlider } from './LabeledSlider';
export { LabeledUnitInput } from './LabeledUnitInput';
export { SaveFooterV2 } from './SaveFooterV2';
export { Section, SectionDescription, SectionHeader, SubSectionHeader } from './Section';
export { SelectableItem } from './SelectableItem';
export { SelectablePill } from './SelectablePill';
export { SelectablePillGroup } from './SelectablePillGroup';
export { SelectableTileGroup } from './SelectableTileGroup';
export { SelectorModalLayout } from './SelectorModalLayout';
export { SlidingScaleSelector } from './SlidingScaleSelector';
export { StandardModalLayout } from './StandardModalLayout';
export { SubSection } from './SubSection';
