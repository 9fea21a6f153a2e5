import { MoreActionsSheet } from '@libs/ui/sheets/actionSheet/MoreActionsSheet';

interface Props {
  visible: boolean;
  onClose: () => void;
  onSubmitNewData: () => void;
}

/** Behind the three dots of a group, in the list and in the details. */
export const MoreSheet = ({ onSubmitNewData, ...sheet }: Props) => (
  <MoreActionsSheet
    {...sheet}
    actions={[
      {
        icon: 'plus',
        title: 'Submit new data for this location',
        accessibilityLabel: 'Submit more observations for this location.',
        onPress: onSubmitNewData,
      },
    ]}
  />
);
