import { MaterialCommunityIcon } from '@libs/ui/icons';

interface Props {
  size?: number;
  className?: string;
}

/** Stands before what was worked out from the photo. */
export const EstimateMark = ({ size = 20, className = 'text-text-accent-02' }: Props) => (
  <MaterialCommunityIcon name="creation" size={size} className={className} />
);

export const GillmarkEmblem = ({ size = 20, className = 'text-icon-brand-01' }: Props) => (
  <MaterialCommunityIcon name="fingerprint" size={size} className={className} />
);
