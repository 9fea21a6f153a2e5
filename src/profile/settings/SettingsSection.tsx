/*
 * Groups rows under a heading: children go into a RowCard, and all other props pass unchanged to
 * Titled.
 */
import { RowCard } from '@libs/ui/display/RowCard';
import { Titled } from '@libs/ui/sections/Titled';
import type { ComponentProps } from 'react';

export const SettingsSection = ({ children, ...heading }: ComponentProps<typeof Titled>) => (
  <Titled {...heading}>
    <RowCard className="bg-background-neutral-03" lineClassName="bg-background-neutral-04">
      {children}
    </RowCard>
  </Titled>
);
