/** Without the member, or with it at the end. */
export const toggled = (list: readonly string[], member: string) =>
  list.includes(member) ? list.filter((each) => each !== member) : [...list, member];
