import { type ComponentProps, useState } from 'react';

import { type DetailField, detailFields, type ReportForm } from '@/shops/model/reportForm';
import { LabeledTextField } from '@/shops/parts/fields';
import { Glyph, Row, RowText } from '@/shops/parts/rows';

const fields: Record<DetailField, ComponentProps<typeof LabeledTextField>> = {
  hatches: {
    label: 'Hatches Observed',
    accessibilityLabel: 'Hatches observed',
    placeholder: 'Trico spinners 8–10am, BWOs 12–2pm…',
  },
  recommendedFlies: {
    label: 'Recommended Flies',
    accessibilityLabel: 'Recommended flies',
    placeholder: "Trico Spinner #22, Griffith's Gnat #20…",
  },
  techniques: {
    label: 'Techniques',
    accessibilityLabel: 'Techniques',
    placeholder: 'Sight fishing with dry flies, 6–7x tippet…',
  },
  outlook: {
    label: 'Outlook',
    accessibilityLabel: 'Outlook',
    placeholder: 'Trico spinners should continue through early fall.',
    lines: 3,
  },
};

interface Props {
  form: ReportForm;
  onChange: (changes: Partial<ReportForm>) => void;
}

/** Open from the start for a report that has any of them. */
export const CollapsibleDetailsSection = ({ form, onChange }: Props) => {
  const [expanded, setExpanded] = useState(() => detailFields.some((name) => form[name]));
  return (
    <>
      <Row
        accessibilityLabel={`${expanded ? 'Hide' : 'Show'} Add Details`}
        aria-expanded={expanded}
        onPress={() => setExpanded(!expanded)}
        className="min-h-11 px-0 py-0"
      >
        <RowText title="Add Details" />
        <Glyph name={expanded ? 'chevron-up' : 'chevron-down'} />
      </Row>
      {expanded &&
        detailFields.map((name) => (
          <LabeledTextField
            key={name}
            {...fields[name]}
            value={form[name]}
            onChangeText={(text) => onChange({ [name]: text })}
          />
        ))}
    </>
  );
};
