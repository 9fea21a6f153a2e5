import { requestReview } from '@libs/common/app/requestReview';
import type { Route } from '@libs/common/records/Route';
import { SaveFooter } from '@libs/ui/forms/SaveFooter';
import { ConfirmSubmission } from '@libs/ui/modals/ConfirmSubmission';
import { DrawerScrollView } from '@libs/ui/sheets/DrawerScrollView';
import type { SheetRef } from '@libs/ui/sheets/SheetHandle';
import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { RouteDrawerReadContent } from './RouteDrawerReadContent';
import { RouteForm } from './RouteForm';
import { type RouteFormSave, useSaveRouteForm } from './useSaveRouteForm';

interface Props {
  creatingRoute?: boolean;
  isEditing?: boolean;
  selectedRoute?: Partial<Route>;
}

/**
 * A route in folding sections, to read or to edit with all its fields. No screen shows it: the map has
 * `SavedRouteDrawer` and `RouteFormDrawer`.
 */
export const RouteDrawerV2 = ({ creatingRoute, isEditing = false, selectedRoute }: Props) => (
  <DrawerScrollView keyboardShouldPersistTaps="handled">
    <View className="gap-3 pb-32">
      {isEditing || creatingRoute ? (
        <RouteForm isFolding showExtendedFields isEditing={isEditing} route={selectedRoute} />
      ) : (
        <RouteDrawerReadContent route={selectedRoute} />
      )}
    </View>
  </DrawerScrollView>
);

interface FooterProps extends Omit<RouteFormSave, 'onSaved'>, ComponentProps<typeof SaveFooter> {
  drawerRef?: SheetRef;
  onSaveSuccess: () => void;
  setUserSelectedRoute: (route: Route) => void;
}

export const RouteFooter = ({
  selectedRoute,
  isEditing,
  drawerRef,
  onSaveSuccess,
  setUserSelectedRoute,
  ...footer
}: FooterProps) => {
  const { isSaving, question, ...saving } = useSaveRouteForm({
    selectedRoute,
    isEditing,
    onSaved: (route) => {
      requestReview('savedRoute');
      onSaveSuccess();
      setUserSelectedRoute(route);
      drawerRef?.current?.snapToIndex(2);
    },
  });
  return (
    <>
      <SaveFooter isBottomSheet isSubmitting={isSaving} {...saving} {...footer} />
      {question && <ConfirmSubmission {...question} />}
    </>
  );
};
