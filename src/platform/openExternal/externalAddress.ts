/** Pages, mail, calls and the chat applications that people here use. */
const OPENED = /^(https?|mailto|tel|sms|zalo|fb-messenger|viber|whatsapp|tg|line|weixin):/i;

/**
 * The address if the system may get it. Most come from servers: anything else could run code, read files or
 * reach into another application.
 */
export function externalAddress(address: string | null | undefined): string | undefined {
  const trimmed = (address ?? '').trim();
  const full = trimmed.startsWith('//') ? `https:${trimmed}` : trimmed;
  return OPENED.test(full) ? full : undefined;
}
