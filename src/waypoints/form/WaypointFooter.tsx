import { Button } from '@libs/ui/Button';
import { ErrorText } from '@libs/ui/display/ErrorText';
import { commitOpenEdits } from '@libs/ui/inputs/openEdits';
import { ConfirmSubmission } from '@libs/ui/modals/ConfirmSubmission';
import { useState } from 'react';

import type { Waypoint } from '@/waypoints/model/waypoint';
import { useWaypointForm } from '@/waypoints/model/waypointForm';

import { useSaveWaypoint } from './useSaveWaypoint';

interface Props {
  /** None for a new one. */
  selectedWaypoint?: Waypoint;
  onSaveSuccess: () => void;
}

/** What stands in the footer of every waypoint form. */
export const WaypointFooter = ({ selectedWaypoint, onSaveSuccess }: Props) => {
  const { isSaving, handleSave } = useSaveWaypoint(selectedWaypoint, onSaveSuccess);
  const hasErrors = useWaypointForm(({ errors }) => !!errors);
  const [isAsking, setAsking] = useState(false);
  const press = () =>
    useWaypointForm.getState().formData.submitForUgc ? setAsking(true) : void handleSave();
  return (
    <>
      <Button fullWidth disabled={isSaving} onPressIn={commitOpenEdits} onPress={press}>
        <Button.Text>{isSaving ? 'Saving...' : 'Save'}</Button.Text>
      </Button>
      {hasErrors && (
        <ErrorText className="mt-2 text-center">
          {'There are some errors in your submission.\nPlease correct them and try again'}
        </ErrorText>
      )}
      {isAsking && <ConfirmSubmission onClose={() => setAsking(false)} onSubmit={() => void handleSave()} />}
    </>
  );
};
