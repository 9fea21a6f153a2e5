import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { Text, View } from 'react-native';

interface Props {
  /** Dots stand between them; what is missing is left out. */
  facts: (string | false | null | undefined)[];
  isWater?: boolean;
}

/** The line under the title of a route's drawer. */
export const RouteSubHeader = ({ facts, isWater = false }: Props) => (
  <View className="flex-row items-center gap-2 px-4 pb-3">
    <SectionIcon tone="waterways" material={isWater ? 'waves' : 'route'} />
    <Text numberOfLines={1} className="shrink font-secondary-500 text-14 text-text-neutral-02">
      {facts.filter(Boolean).join('  ·  ')}
    </Text>
  </View>
);
