import { qmIconImages, tdIconImages } from './iconImages';

const file = (source: unknown) => String(source).split('/images/src/')[1];

test('every icon name leads to a picture', () => {
  for (const images of [qmIconImages, tdIconImages]) {
    expect(Object.entries(images).filter(([, source]) => !file(source))).toEqual([]);
  }
});

test.each([
  ['qmDarkBoatRamp', 'pois/qm/dark/boatRamp.png', 'pois/qm/dark/boatRamp.png'],
  ['qmLightRapidClassIIISelected', undefined, 'pois/qm/light/rapidClassIIISelected.png'],
  ['qmDarkCampgroundSelected', undefined, 'pois/qm/dark/campsite.png'],
  ['qmLightFishingAccess', 'pois/qm/light/fishingAccess.png', 'pois/td/light/accessPoint.png'],
  ['qmTuEvent', 'pois/qm/light/tu-event.png', 'map/tu-event.png'],
])('%s is %s in the fishing and %s in the paddling brand', (name, fishing, paddling) => {
  expect([file(qmIconImages[name]), file(tdIconImages[name])]).toEqual([fishing, paddling]);
});
