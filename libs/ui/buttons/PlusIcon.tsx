import type { ButtonIconProps } from '@libs/ui/Button';
import { FontAwesome } from '@libs/ui/icons';

/** For `Button.Icon`: `<Button.Icon icon={PlusIcon} />`. */
export const PlusIcon = (props: Partial<ButtonIconProps>) => <FontAwesome {...props} name="plus" />;
