import type { ComponentType } from 'react';

/** The SDK throws on `null` in a layer's style. In the browser it means the same as no value, and so it does here. */
export const withoutNulls =
  <Props extends { style?: object }>(Layer: ComponentType<Props>) =>
  (props: Props) => (
    <Layer
      {...props}
      style={
        props.style && Object.fromEntries(Object.entries(props.style).filter(([, value]) => value !== null))
      }
    />
  );
