import type { MyWatersItem } from './items';

/** `modal`: opened over the tabs. */
type StationParams = { id: string | number; modal?: boolean };

/** Of both versions of the tab. */
export type MyWatersRoutes = {
  MyWatersList: undefined;
  MyWatersV2List: undefined;
  MyWatersDetails: { item: MyWatersItem };
  EditMyWaters: StationParams;
  EditFlowStation: StationParams;
  EditCondition: { uuid: string; modal?: boolean };
};

declare global {
  interface AppRoutes extends MyWatersRoutes {}
}
