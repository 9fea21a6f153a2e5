import { toggled } from '@libs/common/format/toggled';
import { useUnits } from '@libs/common/units';
import { createCfsDisplayConverters } from '@libs/ui/inputs/cfsDisplayConverters';
import { ConvertedDecimalInput } from '@libs/ui/inputs/ConvertedDecimalInput';
import { TagInputs } from '@libs/ui/inputs/TagInputs';
import { View } from 'react-native';

import { Field, Input, useInputLook } from './fields';
import { routeTypeFor, type SectionProps } from './formValues';

const bounds = [
  { field: 'routeFlowMin', placeholder: 'Min', accessibilityLabel: 'Minimum ideal flow' },
  { field: 'routeFlowMax', placeholder: 'Max', accessibilityLabel: 'Maximum ideal flow' },
] as const;

/** What others learn of a route that is offered to them. It depends on the kind of water. */
export const RouteDetailsSection = ({ values, set }: SectionProps) => {
  const { system, formatFlow } = useUnits();
  const look = useInputLook();
  const routeType = routeTypeFor(values);
  if (!values.selectedRouteUuid || !routeType) return null;
  const { routeFeatures, customFeatures } = values;
  const withNew = (list: string[], tag: string) => [...new Set([...list, tag])];
  return (
    <View className="gap-3 border-t border-border-neutral-01 pt-4">
      {'flowRange' in routeType.details && (
        <Field label={`Ideal Flow Range (${formatFlow(null).unit})`}>
          <View className="flex-row gap-3">
            {bounds.map(({ field, ...texts }) => (
              <View key={field} className="flex-1">
                <ConvertedDecimalInput
                  {...texts}
                  {...look}
                  {...createCfsDisplayConverters(system === 'metric')}
                  canonicalValue={values[field]}
                  onCanonicalChange={(value) => set({ [field]: value })}
                />
              </View>
            ))}
          </View>
        </Field>
      )}
      {routeType.type === 'whitewater' && (
        <Field label="Stick Gage Notes">
          <Input
            accessibilityLabel="Stick gage notes"
            placeholder="Stick gage notes..."
            value={values.routeStickGage}
            onChangeText={(routeStickGage) => set({ routeStickGage })}
          />
        </Field>
      )}
      <Field label="Features">
        <TagInputs
          allowCustomInput
          itemType="feature"
          tags={[...new Set([...routeType.tags, ...customFeatures])]}
          values={routeFeatures}
          onPress={(tag) => set({ routeFeatures: toggled(routeFeatures, tag) })}
          onAddCustomTag={(tag) =>
            set({ customFeatures: withNew(customFeatures, tag), routeFeatures: withNew(routeFeatures, tag) })
          }
        />
      </Field>
    </View>
  );
};
