import type { ComponentProps } from 'react';

import { Button } from '../Button';

interface Props extends Omit<ComponentProps<typeof Button>, 'children'> {
  label: string;
}

/** A button that shows a spinner in place of its label while it is `loading`. */
export const LabelButton = ({ label, ...props }: Props) => (
  <Button accessibilityLabel={label} {...props}>
    {props.loading ? <Button.ActivityIndicator /> : <Button.Text>{label}</Button.Text>}
  </Button>
);
