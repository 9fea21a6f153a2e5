import type * as phone from './pagerFrame';

export const pagerFrame: typeof phone.pagerFrame = (turn) => {
  const onKeyDown = ({ key }: KeyboardEvent) => {
    if (key === 'ArrowLeft') turn(-1);
    if (key === 'ArrowRight') turn(1);
  };
  return { tabIndex: 0, onKeyDown, style: { overflow: 'clip' } } as object;
};

export const pageReach: typeof phone.pageReach = (isCurrent) => ({
  'aria-hidden': !isCurrent,
  ref: (page) => {
    if (page) (page as unknown as HTMLElement).inert = !isCurrent;
  },
});
