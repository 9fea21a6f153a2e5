import { JournalFormStack, type JournalFormStackProps } from '@/journal';
import { PickerLayers } from '@/map/layers/PickerLayers';

/** The catch form, with the layers of the main map that it can't reach itself. */
export const CatchFormScreen = ({ route }: JournalFormStackProps) => (
  <JournalFormStack route={route} mapLayers={<PickerLayers />} />
);
