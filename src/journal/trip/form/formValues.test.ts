import type { SavedRoute } from '@/journal/trip/types';

import { newValues, prefillFromRoute } from './formValues';
import { uploadsOf } from './submission';

test('a measured route, which has no times, takes back those of another route, but none that the user has entered', () => {
  const measured = { startTime: null, endTime: null } as SavedRoute;
  const times = { startTime: '2024-06-01T15:00:00Z', endTime: '2024-06-01T18:00:00Z' };
  const values = { ...newValues(), ...times, prefill: 'picked' as const };
  expect(prefillFromRoute(values, measured, true)).toMatchObject(times);
  const filledIn = { ...values, startAutoFilled: true, endAutoFilled: true };
  expect(prefillFromRoute(filledIn, measured, true)).toMatchObject({
    startTime: expect.not.stringMatching(times.startTime),
    endTime: null,
  });
});

test('a photo that also goes to the contributed route is known there as one of the trip', () => {
  const photos = [{ uri: 'file:///a.jpg', isNew: true }];
  const values = { ...newValues(), photos, contributeRoute: true, selectedRouteUuid: 'route' };
  const [own, onRoute] = uploadsOf('trip', values);
  expect(onRoute).toMatchObject({ id: 'route', isUgc: true, goesWith: ['trip', own!.itemUuid] });
});
