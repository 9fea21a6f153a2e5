import type { ComponentType } from 'react';

/**
 * The SDK throws on `null` in a layer's style. In the browser it means the same as no value, and so it does here.
 * Android also ends the app when a layer no longer names the one above it, so it is then made anew.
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
