import type { ReactNode } from 'react';
import { View } from 'react-native';

interface Props {
  expanded: boolean;
  onPress: () => void;
  /** The header: it is what the user presses. */
  renderTrigger: (trigger: Pick<Props, 'onPress' | 'expanded'>) => ReactNode;
  children: ReactNode;
}

/** A header with a body that the caller opens and closes. */
export const ExpandableSection = ({ expanded, onPress, renderTrigger, children }: Props) => (
  <View>
    {renderTrigger({ onPress, expanded })}
    {expanded && children}
  </View>
);
