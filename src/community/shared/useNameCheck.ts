import { useNameGate } from '@/account';

/** The name gate for what is published: once the name is saved, the user looks at it again and sends it anew. */
export const useNameCheck = (subheaderText: string, submitText: string) => {
  const { hasName, withName, nameGate } = useNameGate({ subheaderText, submitText });
  /** Whether the user has a name; asks for it if not. */
  const checkName = () => {
    withName(() => {});
    return hasName;
  };
  return { checkName, nameGate };
};
