/** Without the member, or with it at the end. */
export const toggled = <Member>(list: readonly Member[], member: Member) =>
  list.includes(member) ? list.filter((each) => each !== member) : [...list, member];
