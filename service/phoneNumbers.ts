/** Dial codes have one, two or three digits, and none begins another. */
const NUMBER = /^\+?(1|7|2[07]|3[0-469]|4[013-9]|5[1-8]|6[0-6]|8[1246]|9[0-58]|\d{3})(\d+)$/;

/** Parts a number that begins with its dial code; both parts are empty for anything else. */
export function splitNumber(phone = ''): { dialCode: string; national: string } {
  const [, dialCode = '', national = ''] = NUMBER.exec(phone) ?? [];
  return { dialCode, national };
}
