import { makeSafeAmpli } from './makeSafeAmpli';
import { createQuillmerePlan } from './src/quillmere/ampli';
import { createTandrelPlan } from './src/tandrel/ampli';

/** The paddling brand's events, `ampli.routeSaved({ … })`. No call ever throws. */
export const ampli = makeSafeAmpli(createTandrelPlan, 'Tandrel');
/** The same, where the brand matters. */
export const tdAmpli = ampli;

/**
 * The fishing brand's events. Switched off until it is loaded, which the other brand never does: there only the
 * messaging service gets any.
 */
export const qmAmpli = makeSafeAmpli(
  () => Object.assign(createQuillmerePlan(), { disabled: true }),
  'Quillmere',
);
