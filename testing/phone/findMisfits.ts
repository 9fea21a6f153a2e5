import type { NativeView } from './views';

/** Only a plain view takes a share for its corners. */
const numbers = (view: string) =>
  view === 'RCTView'
    ? /^(opacity|elevation|zIndex|outline(Width|Offset)|border\w*Width)$/
    : /^(opacity|elevation|zIndex|fontSize|letterSpacing|numberOfLines|blurRadius|border\w*(Width|Radius))$/;
const texts = /^(accessibility(Label|Hint)|testID|nativeID|placeholder)$/;

const isMisfit = (view: string, name: string, value: unknown) => {
  if (value === null || value === undefined) return false;
  if (view === 'RNSVGPath' && name === 'd') return /NaN|undefined|Infinity/.test(String(value));
  // A text within a text has no view of its own.
  if (/^(RCT(?!Virtual)|Android)/.test(view) && numbers(view).test(name)) return typeof value !== 'number';
  return texts.test(name) && typeof value !== 'string';
};

/** What Android's views take for a number or a text without a look. Anything else ends the app, and only there. */
export const findMisfits = (views: NativeView[]) =>
  views.flatMap(({ name: view, props }) =>
    Object.entries(props)
      .filter(([name, value]) => isMisfit(view, name, value))
      .map(([name, value]) => `Android ends the app over ${name} ${JSON.stringify(value)} of ${view}.`),
  );
