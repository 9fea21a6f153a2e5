import type * as phone from './experiments';
import { localExperiments } from './localVariants';

export const experiments: typeof phone.experiments = localExperiments;
