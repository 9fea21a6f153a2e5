import { useUnits } from '@libs/common/units';
import { FormScrollView } from '@libs/ui/forms/FormScrollView';
import { useEffect, useRef, useState } from 'react';
import { type TextInput, View } from 'react-native';

import type { JournalFormParams } from '@/journal/trip/types';

import { PhotosSection, WaypointsSection } from './attachments';
import { ConditionsSection } from './ConditionsSection';
import { DetailsSection } from './DetailsSection';
import { CheckRow, Input, StatTiles } from './fields';
import { chooseRoute } from './formValues';
import { RoutePicker } from './pickers';
import { RouteDetailsSection } from './RouteDetailsSection';
import { TitleField } from './TitleField';
import type { TripFormState } from './useTripForm';

/** Until the screen has slid in. */
const FOCUS_DELAY_MS = 400;
const FOOTER_HEIGHT = 88;

interface Props extends Pick<JournalFormParams, 'focusField'> {
  form: TripFormState;
  isBusy: boolean;
}

export const TripFields = ({ form, isBusy, focusField }: Props) => {
  const { values, set } = form;
  const section = { values, set, isBusy };
  const { formatDistance, formatWindSpeed } = useUnits();
  const notes = useRef<TextInput>(null);
  const [isPickingRoute, setPickingRoute] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => {
      if (focusField === 'notes') notes.current?.focus();
      if (focusField === 'route') setPickingRoute(true);
    }, FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, [focusField]);

  return (
    <FormScrollView bottomSpace={FOOTER_HEIGHT}>
      <View className="gap-4 p-4">
        <TitleField {...section} />
        <CheckRow
          label="Share to Community"
          text="Post this trip report to the community feed"
          accessibilityLabel="Share to community toggle"
          isOn={values.isPublic}
          onPress={() => set({ isPublic: !values.isPublic })}
        />
        {!!values.selectedRouteUuid && (
          <CheckRow
            label="Contribute Route"
            text="Submit this route for community review"
            accessibilityLabel="Contribute route for community review"
            isOn={values.contributeRoute}
            onPress={() => set({ contributeRoute: !values.contributeRoute })}
          />
        )}
        <Input
          ref={notes}
          multiline
          accessibilityLabel="Trip notes"
          placeholder="Description..."
          textAlignVertical="top"
          editable={!isBusy}
          value={values.notes}
          onChangeText={(text) => set({ notes: text })}
          className="h-36 py-3 web:resize-none"
        />
        <StatTiles
          distance={formatDistance(values.distance).formatted}
          speed={formatWindSpeed(values.averageSpeed || null).formatted}
        />
        <ConditionsSection {...section} lookUp={form.lookUp} />
        <DetailsSection
          {...section}
          route={form.route}
          startsOpen={focusField === 'details'}
          onPickRoute={() => setPickingRoute(true)}
        />
        <RouteDetailsSection {...section} />
        <PhotosSection {...section} />
        <WaypointsSection {...section} waypoints={form.waypoints} />
      </View>
      {isPickingRoute && (
        <RoutePicker
          routes={form.routes}
          onClose={() => setPickingRoute(false)}
          onSelect={(route) => {
            set(chooseRoute(values, route));
            setPickingRoute(false);
          }}
        />
      )}
    </FormScrollView>
  );
};
