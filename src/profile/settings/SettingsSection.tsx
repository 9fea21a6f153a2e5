import type { ComponentProps } from 'react';

import { Card, Titled } from '@/profile/parts/Card';

export const SettingsSection = ({ children, ...heading }: ComponentProps<typeof Titled>) => (
  <Titled {...heading}>
    <Card className="bg-background-neutral-03" lineClassName="border-background-neutral-04">
      {children}
    </Card>
  </Titled>
);
