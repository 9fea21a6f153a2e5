import { moonPhaseGlyphs } from '@libs/common/format/weather';
import { MaterialCommunityIcon } from '@libs/ui/icons';

interface Props {
  /** "Full Moon" and the like; nothing is drawn for other texts. */
  phase: string | null | undefined;
  size?: number;
  color?: string;
}

export const MoonPhaseIcon = ({ phase, size = 24, color }: Props) => {
  const name = Object.entries(moonPhaseGlyphs).find(([known]) => known === phase)?.[1];
  return name ? (
    <MaterialCommunityIcon name={name} size={size} color={color} className="text-icon-accent-01" />
  ) : null;
};
