import { GenericToast } from './GenericToast';

/** More wouldn't fit on a small screen. The others follow once these are closed. */
const AT_ONCE = 4;

interface Props {
  texts: readonly string[];
  onChange: (left: string[]) => void;
}

/** Bad news that stays until it is closed. */
export const Notices = ({ texts, onChange }: Props) => (
  <GenericToast variant="error" onClose={() => onChange(texts.slice(AT_ONCE))}>
    {texts.slice(0, AT_ONCE).join('\n')}
  </GenericToast>
);
