import { cn, MaterialCommunityIcon, normalize } from '@libs/ui/UiKit';

import type { WaterSearchItem } from '@/search/model/records';

import { getSearchResultIcon, glyphOfKind, shouldUseSVGIcon } from './resultIcons';

interface Props {
  result: WaterSearchItem;
  size?: number;
  className?: string;
}

export const SearchResultIcon = ({ result, size = 28, className }: Props) => {
  const ofSubtype = shouldUseSVGIcon(result) ? getSearchResultIcon(result) : undefined;
  const isWater = result.type === 'RIVER' || result.type === 'LAKE';
  return (
    <MaterialCommunityIcon
      name={ofSubtype ?? glyphOfKind(result.type)}
      size={normalize(size)}
      role={ofSubtype && 'img'}
      accessibilityLabel={ofSubtype && `${result.type} icon`}
      className={cn(isWater && 'text-brand-waterways', className)}
    />
  );
};
