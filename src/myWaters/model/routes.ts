import type { MyWatersItem } from './items';

/**
 * `modal`: opened over the tabs. `isNew`: followed only now. The phone knows all of it, and the server may still answer
 * without it.
 */
type Opening = { modal?: boolean; isNew?: boolean };
type StationParams = Opening & { id: string | number };

/** Of both versions of the tab. */
export type MyWatersRoutes = {
  MyWatersList: undefined;
  MyWatersV2List: undefined;
  MyWatersDetails: { item: MyWatersItem };
  EditMyWaters: StationParams;
  EditFlowStation: StationParams;
  EditCondition: Opening & { uuid: string };
};

declare global {
  interface AppRoutes extends MyWatersRoutes {}
}
