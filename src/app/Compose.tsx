import type { ComponentType, PropsWithChildren, ReactNode } from 'react';

interface Entry {
  Component: ComponentType<PropsWithChildren>;
  props: object;
}

/** A provider for `Compose`, with its own properties. */
export const component = <Own extends object>(
  Component: ComponentType<Own>,
  props: Omit<Own, 'children'> = {} as Omit<Own, 'children'>,
): Entry => ({ Component: Component as ComponentType<PropsWithChildren>, props });

interface Props {
  /** Outermost first: each provider can read those before it. */
  components?: Entry[];
  children: ReactNode;
}

export const Compose = ({ components = [], children }: Props) =>
  components.reduceRight<ReactNode>(
    (inside, { Component, props }) => <Component {...props}>{inside}</Component>,
    children,
  );
