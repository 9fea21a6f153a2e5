import { navigateToDashboardMap } from '@libs/common/app/dashboardNavigation';
import { navigate } from '@libs/common/app/navigationRef';
import { experiment } from '@libs/data-access/experiments/experiment';
import type { PlainRoute, Routes } from '@libs/ui/navigation/routes';

import type { MyWatersRoutes } from './routes';

/** The experiment that puts the second list into the tab. */
export const SECOND_VERSION = { key: 'my_waters_v2', value: 'treatment' };

const routes = (): {
  list: PlainRoute<MyWatersRoutes>;
  station: keyof MyWatersRoutes;
  condition: keyof MyWatersRoutes;
} =>
  experiment.variant(SECOND_VERSION.key).value === SECOND_VERSION.value
    ? { list: 'MyWatersV2List', station: 'EditFlowStation', condition: 'EditCondition' }
    : { list: 'MyWatersList', station: 'EditMyWaters', condition: 'EditCondition' };

/** From anywhere, in either version. What lies over the list is closed. */
export const openMyWaters = () =>
  navigate('Dashboard', { screen: 'MyWaters', params: { screen: routes().list, pop: true } });

/** An item's form, with the list beneath it. */
export const openInMyWaters = (
  ...[form, params]: ['station', Routes['EditMyWaters']] | ['condition', Routes['EditCondition']]
) => {
  const { list, [form]: name } = routes();
  navigate('Dashboard', {
    screen: 'MyWaters',
    params: { state: { routes: [{ name: list }, { name, params }], index: 1 } },
  });
};

export const pickGaugeOnMap = () => navigateToDashboardMap({ addToMyWaters: true });
