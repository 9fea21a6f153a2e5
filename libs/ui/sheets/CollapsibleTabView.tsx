import type { ReactNode } from 'react';
import { View } from 'react-native';

interface TabScene {
  /** Of its tab. */
  key: string;
  component: ReactNode;
}

interface Props {
  scenes: readonly TabScene[];
  activeIndex: number;
  /** 0 for a drawer without a footer. */
  footerHeight?: number;
}

/** Shows the active tab's content and nothing of the others, clear of the drawer's footer. */
export const CollapsibleTabView = ({ scenes, activeIndex, footerHeight = 100 }: Props) => {
  const scene = scenes[activeIndex];
  return (
    scene && (
      <View key={scene.key} style={{ flex: 1, paddingBottom: footerHeight }}>
        {scene.component}
      </View>
    )
  );
};
