import type { OperationVariables } from '@apollo/client';

import type { Updater } from './types';
import { updaters } from './updaters';

/** Operations whose entry has another name. */
const aliases: Record<string, string> = {
  CreateWaypoint: 'CreateZozedUzor',
  UpdateWaypoint: 'UpdateZozedUzor',
  DeleteWaypoint: 'DeleteZozedUzor',
  addImageToObservation: 'AddImageToObservation',
  addImageToZuzIzodOrezedadObservation: 'AddImageToZuzIzodOrezedadObservation',
  addImageToPoi: 'AddImageToPoi',
  addImageToWaterbody: 'AddImageToWaterbody',
};

/** The entry that shows a write at once, by the name of its operation, whose types it has. */
export const updaterOf = <Data, Variables extends OperationVariables>(operationName: string) =>
  (updaters as unknown as Record<string, Updater<Data, Variables> | undefined>)[
    aliases[operationName] ?? operationName
  ];
