import { Spinner } from '@libs/ui/display/Spinner';

export const FlowStationsSpinner = () => (
  <Spinner
    size="large"
    label="Flow stations loading indicator."
    accessibilityHint="Loading flow stations."
    className="p-6"
  />
);
