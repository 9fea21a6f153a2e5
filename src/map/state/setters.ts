import type { StoreApi } from 'zustand';

type Update<Value> = Value | ((current: Value) => Value);

/** For each member `zoom` a `setZoom`, which takes the new value or a function of the current one. */
export type Setters<Members> = {
  [Name in keyof Members & string as `set${Capitalize<Name>}`]: (value: Update<Members[Name]>) => void;
};

const setterName = (member: string) => `set${member.charAt(0).toUpperCase()}${member.slice(1)}`;

/** They stay the same for the store's life, so that nothing is redrawn because of them. */
export const settersFor = <Members extends object>(
  members: Members,
  set: StoreApi<Members>['setState'],
): Setters<Members> =>
  Object.fromEntries(
    Object.keys(members).map((member) => [
      setterName(member),
      (value: unknown) =>
        set(
          (current) =>
            ({
              [member]: typeof value === 'function' ? value(current[member as keyof Members]) : value,
            }) as Partial<Members>,
        ),
    ]),
  ) as Setters<Members>;
