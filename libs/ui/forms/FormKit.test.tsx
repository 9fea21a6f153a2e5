import { zodResolver } from '@hookform/resolvers/zod';
import {
  CheckboxRowButton,
  LabeledDropdownInput,
  LabeledSlider,
  LabeledUnitInput,
  SaveFooterV2,
} from '@libs/ui/forms/FormKit';
import { fireEvent, render, screen, waitFor, within } from '@testing-library/react';
import { FormProvider, useForm } from 'react-hook-form';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { z } from 'zod';

const announce = vi.hoisted(() => vi.fn<(text: string) => void>());
vi.mock('@libs/platform/device/announce', () => ({ announce }));

const save = vi.fn<(values: unknown) => void>();

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

const schema = z.object({
  fly: z.string().min(1, 'Fly is required'),
  temperature: z.string().refine((text) => Number.isFinite(Number(text)), 'Temperature must be a number'),
  weather: z.string().min(1, 'Weather is required'),
  depth: z.number(),
  released: z.boolean(),
});

const Catch = ({ isMeasuring }: { isMeasuring: boolean }) => {
  const form = useForm({
    resolver: zodResolver(schema),
    defaultValues: { fly: '', temperature: '', weather: '', released: false },
  });
  return (
    <SafeAreaProvider initialMetrics={metrics}>
      <FormProvider {...form}>
        <LabeledUnitInput name="fly" label="Fly" suggestions={['Red Fox', 'Fox Tail', 'Silver Fox']} />
        {isMeasuring && <LabeledUnitInput name="temperature" label="Water" unit="°F" />}
        <LabeledDropdownInput name="weather" label="Weather" options={[{ label: 'Rain', value: 'rain' }]} />
        <LabeledSlider name="depth" stops={5} leftLabel="Surface" rightLabel="Bottom" />
        <CheckboxRowButton name="released" label="Released" />
        <SaveFooterV2 errors={form.formState.errors} onSubmit={form.handleSubmit((values) => save(values))} />
      </FormProvider>
    </SafeAreaProvider>
  );
};

const type = (label: string, value: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value } });
const submit = () => fireEvent.click(screen.getByRole('button', { name: 'Submit' }));

test('a form shows what is wrong, keeps what was typed and saves it', async () => {
  const { rerender } = render(<Catch isMeasuring />);
  type('Water', 'cold');
  submit();
  for (const message of ['Fly is required', 'Temperature must be a number', 'Weather is required'])
    expect(await screen.findByText(message)).toBeTruthy();
  expect(screen.getByText('Please fix the errors above and try again.')).toBeTruthy();
  expect(announce).toHaveBeenCalledWith('Temperature must be a number');
  expect(screen.getByRole('textbox', { description: 'Temperature must be a number' })).toBe(
    screen.getByLabelText('Water'),
  );
  expect(save).not.toHaveBeenCalled();

  type('Fly', 'FOX');
  const flies = within(screen.getByRole('menu')).getAllByRole('menuitem');
  expect(flies.map(({ textContent }) => textContent)).toEqual(['Fox Tail', 'Red Fox', 'Silver Fox']);
  fireEvent.click(flies[0]!);
  type('Water', '52.5');
  // A page of the form that is closed takes nothing with it.
  rerender(<Catch isMeasuring={false} />);
  rerender(<Catch isMeasuring />);
  expect(screen.getByLabelText<HTMLInputElement>('Water').value).toBe('52.5');

  fireEvent.click(screen.getByRole('combobox', { name: /^Weather/ }));
  fireEvent.click(screen.getByRole('radio', { name: 'Rain' }));
  const slider = screen.getByRole('slider');
  expect(slider.getAttribute('aria-valuetext')).toBe('Surface');
  fireEvent.keyDown(slider, { key: 'ArrowRight' });
  expect(slider.getAttribute('aria-valuetext')).toBe('2 of 5');
  fireEvent.click(screen.getByRole('checkbox', { name: 'Released' }));
  submit();
  await waitFor(() =>
    expect(save).toHaveBeenCalledWith({
      fly: 'Fox Tail',
      temperature: '52.5',
      weather: 'rain',
      depth: 2,
      released: true,
    }),
  );
  await waitFor(() => expect(screen.queryByText(/is required|Please fix/)).toBeNull());
});

test('the line about errors stays until the press that has corrected the last one is over', async () => {
  const footer = (errors: object) => (
    <SafeAreaProvider initialMetrics={metrics}>
      <SaveFooterV2 errors={errors} onSubmit={() => undefined} />
    </SafeAreaProvider>
  );
  const { rerender } = render(footer({ humidity: {} }));
  rerender(footer({}));
  const line = screen.getByText('Please fix the errors above and try again.');
  await waitFor(() => expect(line.isConnected).toBe(false));
});
