import { type ComponentType, useEffect, useLayoutEffect, useRef, useState } from 'react';

import { retryStyle } from './retryStyle';

interface StyleProps {
  styleURL?: string;
  styleJSON?: string;
  onDidFinishLoadingStyle?: () => void;
  onMapLoadingError?: () => void;
}

/** The SDK's own errors are of no use: on Android it sends none, on iOS one for each missing tile too. */
const UNTIL_FAILED_MS = 10_000;
/** The SDK loads a style only when its address changes. So for a moment it gets one that leads nowhere. */
const NOWHERE = 'asset://no-style.json';
const MOMENT_MS = 250;

/** As in the browser, the SDK's map asks again for a style that hasn't come, and reports no error but that. */
export const withStyleRetry =
  <Props extends StyleProps>(Map: ComponentType<Props>) =>
  (props: Props) => {
    const latest = useRef(props);
    useLayoutEffect(() => {
      latest.current = props;
    });

    const [isAway, setAway] = useState(false);
    useEffect(() => {
      if (!isAway) return undefined;
      const back = setTimeout(() => setAway(false), MOMENT_MS);
      return () => clearTimeout(back);
    }, [isAway]);

    const stopWaiting = useRef<() => void>(undefined);
    const hasStyle = useRef<{ style?: string }>(undefined);
    const style = props.styleURL ?? props.styleJSON;
    useEffect(() => {
      // Effects also run anew for a map that stays as it is, and that sends no second event.
      if (hasStyle.current && hasStyle.current.style === style) return undefined;
      hasStyle.current = undefined;
      let deadline: ReturnType<typeof setTimeout>;
      const wait = () => {
        clearTimeout(deadline);
        deadline = setTimeout(() => {
          retry.failed();
          latest.current.onMapLoadingError?.();
        }, UNTIL_FAILED_MS);
      };
      const retry = retryStyle(() => {
        setAway(true);
        wait();
      });
      wait();
      stopWaiting.current = () => {
        clearTimeout(deadline);
        retry.stop();
      };
      return stopWaiting.current;
    }, [style]);

    return (
      <Map
        {...props}
        styleURL={isAway ? NOWHERE : props.styleURL}
        styleJSON={isAway ? NOWHERE : props.styleJSON}
        onMapLoadingError={undefined}
        onDidFinishLoadingStyle={() => {
          hasStyle.current = { style };
          stopWaiting.current?.();
          props.onDidFinishLoadingStyle?.();
        }}
      />
    );
  };
