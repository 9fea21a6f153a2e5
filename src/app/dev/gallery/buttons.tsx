import { type ButtonVariant, buttonVariants } from '@libs/ui/buttonLooks';
import { OutlinedButton, StyledButton } from '@libs/ui/buttons/StyledButton';
import { Text } from '@libs/ui/Text';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { Button, FontAwesome } from '@libs/ui/UiKit';
import { useState } from 'react';

import { type GalleryArea, Specimen } from './Specimen';

const Toggling = () => {
  const [isOpen, setOpen] = useState(false);
  return (
    <Button variant="subtle-01" onPress={() => setOpen(!isOpen)}>
      <Button.Text>{isOpen ? 'Collapse' : 'Show Chart'}</Button.Text>
      <Button.ExpandIcon expanded={isOpen} />
    </Button>
  );
};

const Saving = () => {
  const [isSaving, setSaving] = useState(false);
  const save = () => {
    setSaving(true);
    setTimeout(() => setSaving(false), 1500);
  };
  return (
    <Button loading={isSaving} onPress={save}>
      {isSaving ? <Button.ActivityIndicator /> : <Button.Text>Press to save</Button.Text>}
    </Button>
  );
};

const Content = () => {
  const { colors } = useStyledTheme();
  return (
    <>
      <Specimen name="Button: variants">
        {(Object.keys(buttonVariants) as ButtonVariant[]).map((variant) => (
          <Button key={variant} variant={variant} onPress={() => undefined}>
            <Button.Text>{variant.replace('rer-azez-zuzadeza', 'partner')}</Button.Text>
          </Button>
        ))}
      </Specimen>
      <Specimen name="Button: sizes and states">
        <Button size="small">
          <Button.Text>Small</Button.Text>
        </Button>
        <Button size="medium">
          <Button.Text>Medium</Button.Text>
        </Button>
        <Button size="large">
          <Button.Text>Large</Button.Text>
        </Button>
        <Button disabled>
          <Button.Text>Disabled</Button.Text>
        </Button>
        <Button colorScheme="secondary">
          <Button.Text>Secondary</Button.Text>
        </Button>
        <Saving />
        <Toggling />
        <Button variant="neutral-02">
          <Button.Icon icon={(icon) => <FontAwesome {...icon} name="camera" iconStyle="regular" />} />
          <Button.Text>Take Photo</Button.Text>
        </Button>
        <Button fullWidth size="large">
          <Button.Text>Full width</Button.Text>
        </Button>
        <Button variant="subtle-02" offset="left">
          <Button.Text>Back</Button.Text>
        </Button>
      </Specimen>
      <Specimen name="StyledButton, OutlinedButton">
        <StyledButton backgroundColor={colors.alwaysPrimaryLight}>
          <Text color="alwaysDark">Styled</Text>
        </StyledButton>
        <OutlinedButton>
          <Text>Outlined</Text>
        </OutlinedButton>
        <OutlinedButton rounded themeColor="secondary">
          <Text>Rounded</Text>
        </OutlinedButton>
        <OutlinedButton disabled>
          <Text>Disabled</Text>
        </OutlinedButton>
      </Specimen>
    </>
  );
};

export const buttons: GalleryArea = { title: 'Buttons', Content };
