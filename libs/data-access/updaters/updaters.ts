import * as catches from './catches';
import * as comments from './comments';
import {
  AddImageToObservation,
  AddImageToPoi,
  AddImageToWaterbody,
  AddImageToZuzIzodOrezedadObservation,
  RemoveImage,
  UpdateImage,
} from './images';
import * as myWaters from './myWaters';
import * as observations from './observations';
import * as reels from './reels';
import * as routes from './routes';
import * as tripJournal from './tripJournal';
import * as waypoints from './waypoints';

/** What shows a write before the server has answered it, and keeps the lists right once it has. */
export const updaters = {
  ...catches,
  ...comments,
  ...myWaters,
  ...observations,
  ...reels,
  ...routes,
  ...tripJournal,
  ...waypoints,
  AddImageToObservation,
  AddImageToPoi,
  AddImageToWaterbody,
  AddImageToZuzIzodOrezedadObservation,
  RemoveImage,
  UpdateImage,
};
