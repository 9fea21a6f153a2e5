import type { ComponentType } from 'react';

/**
 * The SDK throws on `null` in a layer's style. In the browser it means the same as no value, and so it does here.
 * A layer that no longer names the one above it is made anew: Android would end the app, and iPhones keep the old name.
 */
export const withoutNulls =
  <Props extends { style?: object; belowLayerID?: string }>(Layer: ComponentType<Props>) =>
  (props: Props) => (
    <Layer
      key={String(!!props.belowLayerID)}
      {...props}
      style={
        props.style && Object.fromEntries(Object.entries(props.style).filter(([, value]) => value !== null))
      }
    />
  );
