import { simulation } from '../simulator';
import type * as phone from './timeZone';

/** Browsers follow by themselves. */
export const hasLeftTimeZone: typeof phone.hasLeftTimeZone = () => !!simulation.getState().hasLeftTimeZone;
