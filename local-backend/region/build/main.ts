/*
 * Makes and saves the region only when isUpToDate returns false.
 */
import { isUpToDate, saveRegion } from '../files';
import { makeRegion } from './region';

if (!isUpToDate()) {
  console.log('Making the sample region');
  saveRegion(makeRegion());
}
