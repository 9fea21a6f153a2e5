import { RowCard } from '@libs/ui/display/RowCard';
import { Titled } from '@libs/ui/sections/Titled';
import type { ComponentProps } from 'react';

/** A card with rows under its title. */
export const Section = ({ children, ...heading }: ComponentProps<typeof Titled>) => (
  <Titled {...heading}>
    <RowCard>{children}</RowCard>
  </Titled>
);
