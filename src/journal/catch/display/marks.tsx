import { MaterialCommunityIcon } from '@libs/ui/icons';

interface Props {
  size?: number;
  className?: string;
}

export const GillmarkEmblem = ({ size = 20, className = 'text-icon-brand-01' }: Props) => (
  <MaterialCommunityIcon name="fingerprint" size={size} className={className} />
);
