import { Button } from '@libs/ui/UiKit';
import type { ComponentProps } from 'react';

interface Props extends Omit<ComponentProps<typeof Button>, 'children'> {
  label: string;
}

export const AuthSubmitButton = ({ label, loading, ...props }: Props) => (
  <Button size="large" fullWidth accessibilityLabel={label} loading={loading} {...props}>
    {loading ? <Button.ActivityIndicator /> : <Button.Text>{label}</Button.Text>}
  </Button>
);
