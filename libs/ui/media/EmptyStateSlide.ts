import type { Picture } from '@libs/ui/assets/picture';
import type { ReactNode } from 'react';

export interface EmptyStateSlide {
  id: string;
  imageComponent: Picture;
  title: string;
  description: string;
  /** A small note below. */
  optionalDescription?: string;
  optionalDescriptionSupplement?: ReactNode;
  /** Of the large button, unless this slide is the last. */
  nextButtonLabel?: string;
}
