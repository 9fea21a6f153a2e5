import { useScheme, useThemeColors } from '@libs/ui/theme/useTheme';
import { format } from 'date-fns/format';

import type * as phone from './TimeInput';

export const TimeInput: typeof phone.TimeInput = ({ value, onChange }) => {
  const colors = useThemeColors();
  const colorScheme = useScheme();
  return (
    <input
      type="time"
      aria-label="Time"
      value={format(value, 'HH:mm')}
      onChange={({ target }) => {
        const [hours, minutes] = target.value.split(':').map(Number);
        if (hours === undefined || minutes === undefined) return; // emptied
        const next = new Date(value);
        next.setHours(hours, minutes);
        onChange(next);
      }}
      style={{
        alignSelf: 'center',
        padding: '8px 16px',
        border: 0,
        borderRadius: 8,
        font: '18px Figtree-SemiBold',
        colorScheme,
        color: colors['text-neutral-01'],
        backgroundColor: colors['background-neutral-02'],
      }}
    />
  );
};
