import type { BottomSheetFooterProps } from '@gorhom/bottom-sheet';
import { getFirstCoordinate } from '@libs/common/geo/readGeometry';
import { DrawerFooter, type DrawerFooterAction, DrawerFooterActions } from '@libs/ui/sheets/DrawerKit';
import type { Feature } from 'geojson';

import type { DrawerServices } from '@/map/state/drawerServices';
import { directionsAction } from '@/map/state/placeActions';

interface Props {
  sheet: BottomSheetFooterProps;
  services: DrawerServices;
  site: Feature;
  /** For analytics. */
  about: Parameters<DrawerServices['previewDirections']>[1];
  directionsLabel: string;
  /** Leads to the partner's page, for a site that has one. */
  link?: DrawerFooterAction;
}

export const SiteFooter = ({ sheet, services, site, about, directionsLabel, link }: Props) => {
  const place = getFirstCoordinate(site);
  const directions = place && {
    ...directionsAction(() => services.previewDirections({ long: place[0], lat: place[1] }, about)),
    accessibilityLabel: directionsLabel,
  };
  const actions = [directions, link].filter((action) => !!action);
  if (actions.length === 0) return null;
  return (
    <DrawerFooter sheet={sheet}>
      <DrawerFooterActions actions={actions} />
    </DrawerFooter>
  );
};
