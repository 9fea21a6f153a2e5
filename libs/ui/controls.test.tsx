import { openLink } from '@libs/platform/links/links';
import { Button } from '@libs/ui/Button';
import { IconButton } from '@libs/ui/buttons/iconButton/IconButton';
import { ImageButton } from '@libs/ui/buttons/imageButtons/ImageButton';
import { RenderHtml } from '@libs/ui/display/RenderHtml';
import { CustomTextInputField } from '@libs/ui/inputs/textField/CustomTextInputField';
import { ActionModal } from '@libs/ui/modals/ActionModal';
import { Accordion } from '@libs/ui/sections/Accordion';
import { Text } from '@libs/ui/Text';
import { fireEvent, render, screen } from '@testing-library/react';

vi.mock('@libs/platform/links/links', () => ({ openLink: vi.fn<() => void>() }));

const press = vi.fn<(value?: unknown) => void>();
beforeEach(() => void press.mockClear());

test.each([
  [{ disabled: true }, 0],
  [{ loading: true }, 0],
  [{}, 1],
])('a button with %j runs its action %i times', (props, times) => {
  render(
    <Button {...props} onPress={press}>
      <Button.Text>Save</Button.Text>
    </Button>,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  expect(press).toHaveBeenCalledTimes(times);
});

test('an icon button acts once for each activation without a touch', () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  render(<IconButton accessibilityLabel="Go back." onPress={press} />);
  for (let times = 1; times <= 2; times++) {
    vi.advanceTimersByTime(1000);
    fireEvent.click(screen.getByRole('button', { name: 'Go back.' }));
    expect(press).toHaveBeenCalledTimes(times);
  }
  vi.useRealTimers();
});

test('an icon button acts with the click of a touch, which would else hit what it has opened', () => {
  render(<IconButton accessibilityLabel="Open Filters" onPress={press} />);
  const button = screen.getByRole('button', { name: 'Open Filters' });
  const finger = { identifier: 0, target: button, pageX: 5, pageY: 5 };
  for (let times = 1; times <= 2; times++) {
    fireEvent.touchStart(button, { touches: [finger], changedTouches: [finger] });
    fireEvent.touchEnd(button, { touches: [], changedTouches: [finger] });
    expect(press).toHaveBeenCalledTimes(times - 1);
    fireEvent.click(button);
    expect(press).toHaveBeenCalledTimes(times);
  }
});

test('text takes its weight from the font in headings and from the style elsewhere', () => {
  render(
    <>
      <Text type="h3" bold>
        heading
      </Text>
      <Text bold color="error">
        paragraph
      </Text>
    </>,
  );
  const styleOf = (text: string) => getComputedStyle(screen.getByText(text));
  expect(styleOf('heading').fontFamily).toBe('Rubik-SemiBold');
  expect(styleOf('heading').fontWeight).not.toBe('bold');
  expect(styleOf('paragraph').fontFamily).toBe('Figtree-Regular');
  expect(styleOf('paragraph').fontWeight).toBe('bold');
});

test('server HTML shows as text and opens its links through the list of allowed ones', () => {
  const { container } = render(
    <RenderHtml html='<p onclick="x()">Clear <a href="https://example.com/">guide</a></p><script>evil()</script>' />,
  );
  expect(container.querySelector('script, [onclick]')).toBeNull();
  expect(container.textContent).toBe('Clear guide');
  fireEvent.click(screen.getByText('guide'));
  expect(openLink).toHaveBeenCalledWith('https://example.com/');
});

test('a dialog asks with "No" and "Yes" and leaves closing to its caller', () => {
  const close = vi.fn<() => void>();
  render(<ActionModal headerText="Are you sure?" handleClose={close} handleConfirm={press} />);
  fireEvent.click(screen.getByText('Yes'));
  expect(press).toHaveBeenCalledTimes(1);
  fireEvent.click(screen.getByText('No'));
  expect(close).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Are you sure?')).toBeTruthy();
});

test('a section follows isOpen, and presses between its changes', () => {
  const section = (isOpen: boolean) => (
    <Accordion title="Photos" isOpen={isOpen} onToggle={press}>
      <Text>body</Text>
    </Accordion>
  );
  const { rerender } = render(section(false));
  const header = screen.getByRole('button', { name: 'Photos' });
  const isExpanded = () => header.getAttribute('aria-expanded');
  fireEvent.click(header);
  expect([isExpanded(), press.mock.calls.length]).toEqual(['true', 1]);
  rerender(section(true));
  expect(isExpanded()).toBe('true');
  rerender(section(false));
  expect(isExpanded()).toBe('false');
});

test('a picture button shows a friendlier name and reports the real one', () => {
  render(<ImageButton image={null} name="walk access" onPress={press} />);
  fireEvent.click(screen.getByText('Walk-in Access'));
  expect(press).toHaveBeenCalledWith('walk access');
});

test('a field shows its error, and a password only when asked to', () => {
  const field = (isObscured: boolean) => (
    <CustomTextInputField
      placeholder="Password"
      value="gravelbar"
      secureTextEntry
      isObscured={isObscured}
      icon="eye"
      handleVisibilityPress={press}
      error="Too short"
    />
  );
  const { rerender } = render(field(true));
  const typeOf = () => screen.getByLabelText('Password').getAttribute('type');
  expect(screen.getByText('Too short')).toBeTruthy();
  expect(typeOf()).toBe('password');
  rerender(field(false));
  expect(typeOf()).not.toBe('password');
});
