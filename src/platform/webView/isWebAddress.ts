/** Any other scheme could run code in the client or reach into the phone. */
export const isWebAddress = (address: unknown): address is string =>
  typeof address === 'string' && /^(https?:\/\/|\/(?!\/))./i.test(address);
