import { makeSafeAmpli } from './makeSafeAmpli';
import { createQuillmerePlan } from './src/quillmere/ampli';
import { createTandrelPlan } from './src/tandrel/ampli';

/** The paddling brand's events, `ampli.routeSaved({ … })`. No call ever throws. */
export const ampli = makeSafeAmpli(createTandrelPlan, 'Tandrel');
/** The same, where the brand matters. */
export const tdAmpli = ampli;

/** The fishing brand's events. The other brand doesn't load this plan: there only the messaging service gets any. */
export const qmAmpli = makeSafeAmpli(createQuillmerePlan, 'Quillmere');
