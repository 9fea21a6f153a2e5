import type { FontAwesomeName } from '@libs/ui/icons';
import { View } from 'react-native';

import { ActionSheet } from './ActionSheet';

export interface MoreAction {
  icon: FontAwesomeName;
  /** The background of the icon, in place of the variant's. */
  iconClassName?: string;
  title: string;
  subtitle?: string;
  accessibilityLabel: string;
  variant?: 'default' | 'danger';
  /** Runs once the sheet has closed. */
  onPress: () => void;
}

interface Props {
  visible: boolean;
  onClose: () => void;
  actions: readonly MoreAction[];
}

/** Behind the "More" button of a drawer's footer. */
export const MoreActionsSheet = ({ visible, onClose, actions }: Props) => (
  <ActionSheet visible={visible} onClose={onClose}>
    <ActionSheet.Items>
      {actions.map(({ icon, iconClassName, title, subtitle, ...item }, index) => (
        <ActionSheet.Item key={title} showDivider={index > 0} {...item}>
          <ActionSheet.Icon name={icon} backgroundClassName={iconClassName} />
          <View className="flex-1">
            <ActionSheet.Title>{title}</ActionSheet.Title>
            {subtitle && <ActionSheet.Subtitle>{subtitle}</ActionSheet.Subtitle>}
          </View>
          <ActionSheet.RightIcon />
        </ActionSheet.Item>
      ))}
    </ActionSheet.Items>
    <ActionSheet.Cancel />
  </ActionSheet>
);
