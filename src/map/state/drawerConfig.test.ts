import {
  type DrawerType,
  getHazardReportCameraPadding,
  getSafeSnapIndex,
  getWaypointCreateCameraPadding,
} from './drawerConfig';

test.each<[string, number | undefined, number]>([
  ['waterbody-v2', undefined, 2],
  ['layers', undefined, 3],
  ['layers', 2, 2],
  ['offline-map', undefined, 0],
  ['offline-map', 3, 1],
  ['hazard', -1, 0],
  ['unknown', undefined, 2],
])('the drawer "%s" asked for snap point %s goes to %i', (type, index, expected) => {
  expect(getSafeSnapIndex(type as DrawerType, index)).toBe(expected);
});

test('the camera keeps a point clear of a tall drawer', () => {
  expect(getHazardReportCameraPadding(800)).toMatchObject({ paddingTop: 0, paddingBottom: 360 });
  expect(getWaypointCreateCameraPadding(800)).toMatchObject({ paddingTop: 320, paddingBottom: 600 });
  expect(getWaypointCreateCameraPadding(150)).toMatchObject({ paddingTop: 70, paddingBottom: 113 });
});
