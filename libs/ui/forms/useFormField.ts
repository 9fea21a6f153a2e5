import { useController } from 'react-hook-form';

/** A field of the enclosing form by its name, with what is wrong with it. */
export const useFormField = (name: string, defaultValue?: unknown) => {
  const { field, fieldState } = useController({ name, defaultValue });
  return { field, error: fieldState.error?.message };
};
