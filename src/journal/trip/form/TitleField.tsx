import { useState } from 'react';

import { Muted, Touchable } from '@/journal/trip/shared/controls';

import { Field, Input } from './fields';
import { NO_SUGGESTION, type SectionProps } from './formValues';

export const TitleField = ({ values: { title, titleSuggestion }, set, isBusy }: SectionProps) => {
  const [isFocused, setFocused] = useState(false);
  const accept = () => set({ title: titleSuggestion });
  return (
    <Field label="Title" isRequired>
      <Input
        accessibilityLabel="Trip title"
        placeholder={titleSuggestion}
        editable={!isBusy}
        value={title}
        onChangeText={(text) => set({ title: text })}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
      />
      {isFocused && !title && titleSuggestion !== NO_SUGGESTION && (
        <Touchable
          accessibilityLabel={`Use suggested title: ${titleSuggestion}`}
          onPress={accept}
          // In a browser the field loses the focus, and this goes, before the press is over.
          onPointerDown={accept}
          className="self-start rounded-full bg-background-neutral-03 px-3 py-2"
        >
          <Muted className="text-text-neutral-01">{titleSuggestion}</Muted>
        </Touchable>
      )}
    </Field>
  );
};
