/** "(406) 555-0142". What is no such number stays as it was written. */
export const formatPhoneNumber = (phone: string | null | undefined) => {
  const digits = (phone ?? '').replace(/\D/g, '');
  if (digits.length < 10) return phone ?? '';
  const ten = digits.length === 11 && digits.startsWith('1') ? digits.slice(1) : digits;
  return `(${ten.slice(0, 3)}) ${ten.slice(3, 6)}-${ten.slice(6, 10)}`;
};
