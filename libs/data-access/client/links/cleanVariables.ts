import type { Step } from './context';

/** The variables that have a value; null counts as one only where it clears a field on purpose. */
export const withoutEmpty = (variables: Record<string, unknown>, allowNulls?: boolean) =>
  Object.fromEntries(
    Object.entries(variables).filter(
      ([, value]) => value !== undefined && (value !== null || allowNulls === true),
    ),
  );

export const cleanVariables: Step = (operation, forward) => {
  operation.variables = withoutEmpty(operation.variables, operation.getContext().allowNulls);
  return forward(operation);
};
