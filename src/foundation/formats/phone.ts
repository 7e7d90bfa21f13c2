/** Groups a number that carries its dial code, "84 912 345 678"; others stay as they are. */
export const formatPhoneNumber = (phone: string | null | undefined): string =>
  String(phone ?? '').replace(/(\d{2})(\d{3})(\d{3})(\d{3})/, '$1 $2 $3 $4');

/** "+84", also where the service tells 84. */
export const dialCodeOf = (code: unknown): string => (code ? `+${String(code).replace(/^\+/, '')}` : '');

/** The national number as it follows a dial code: without leading zeros. */
export const normalizePhone = (phone: string): string => phone.replace(/^0+/, '');
