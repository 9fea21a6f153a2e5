import { TD_DARK } from '@libs/ui/theme/tokens';
import { View } from 'react-native';

interface Props {
  activeIndex: number;
  slideIds: readonly string[];
}

const dot = { width: 7, height: 7, borderRadius: 4, backgroundColor: TD_DARK['text-neutral-03'] };
const activeDot = { width: 8, height: 8, borderRadius: 4, backgroundColor: TD_DARK['text-neutral-01'] };

export const EmptyStateCarouselPagination = ({ activeIndex, slideIds }: Props) => (
  <View className="flex-row items-center justify-center gap-2">
    {slideIds.map((id, index) => (
      <View key={id} style={index === activeIndex ? activeDot : dot} />
    ))}
  </View>
);
