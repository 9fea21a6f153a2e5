import { timeSince } from '@libs/platform/pause';

/** One picture of the weather: a field of the weather service at an ISO time. */
export interface WeatherFrame {
  field: string;
  time: string;
}

const BETWEEN_CHANGES_MS = 400;
/** The frame before stays beneath a new one, whose tiles take a moment. */
const OVERLAP_MS = 300;
/** After this long on one time the user has stopped scrubbing. */
const AT_REST_MS = 600;
const BETWEEN_PREFETCHES_MS = 150;
const PREFETCHED_AHEAD = 3;

interface Surroundings {
  /** What to draw, the newest last. */
  draw: (frames: WeatherFrame[]) => void;
  prefetch: (frame: WeatherFrame) => Promise<void>;
}

/** Goes from one time to the next without a gap, and loads ahead while the user rests. */
export const createWeatherFrames = ({ draw, prefetch }: Surroundings) => {
  let frames: WeatherFrame[] = [];
  let changedAt = 0;
  let queue: WeatherFrame[] = [];
  let isPrefetching = false;
  const prefetched = new Set<string>();
  const timers: Partial<Record<'change' | 'trim' | 'prefetch', ReturnType<typeof setTimeout>>> = {};

  const setFrames = (next: WeatherFrame[]) => draw((frames = next));

  const change = (frame: WeatherFrame) => {
    clearTimeout(timers.trim);
    if (frames[0]?.field !== frame.field) return setFrames([frame]);
    if (frames.at(-1)?.time !== frame.time)
      setFrames([...frames.filter(({ time }) => time !== frame.time).slice(-2), frame]);
    timers.trim = setTimeout(() => setFrames(frames.slice(-1)), OVERLAP_MS);
    changedAt = Date.now();
    return undefined;
  };

  const prefetchNext = async () => {
    const frame = isPrefetching ? undefined : queue.shift();
    if (!frame) return;
    isPrefetching = true;
    prefetched.add(frame.time);
    await prefetch(frame);
    isPrefetching = false;
    if (queue.length > 0) timers.prefetch = setTimeout(() => void prefetchNext(), BETWEEN_PREFETCHES_MS);
  };

  return {
    /** `times` are all that the user can choose, earliest first. */
    show: (frame: WeatherFrame, times: string[]) => {
      const elapsed = timeSince(changedAt);
      if (frames[0]?.field !== frame.field) prefetched.clear();
      const next = times.indexOf(frame.time) + 1;
      const ahead = next > 0 && elapsed >= AT_REST_MS ? times.slice(next, next + PREFETCHED_AHEAD) : [];
      queue = ahead.filter((time) => !prefetched.has(time)).map((time) => ({ ...frame, time }));
      clearTimeout(timers.prefetch);
      void prefetchNext();

      clearTimeout(timers.change);
      if (elapsed >= BETWEEN_CHANGES_MS) change(frame);
      else timers.change = setTimeout(() => change(frame), BETWEEN_CHANGES_MS - elapsed);
    },

    stop: () => {
      queue = [];
      Object.values(timers).forEach(clearTimeout);
    },
  };
};
