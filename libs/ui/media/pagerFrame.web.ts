import type * as phone from './pagerFrame';

export const pagerFrame: typeof phone.pagerFrame = (turn) => {
  const onKeyDown = ({ key, target }: KeyboardEvent) => {
    // There they move the cursor.
    if ((target as HTMLElement).matches('input, textarea')) return;
    if (key === 'ArrowLeft') turn(-1);
    if (key === 'ArrowRight') turn(1);
  };
  return { tabIndex: 0, onKeyDown, style: { overflow: 'clip' } } as object;
};
