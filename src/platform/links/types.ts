/**
 * Hands over each address by which the client is opened: the one that started it, and those that follow.
 * The listener tells whether the address was a link into the client.
 */
export type ListenForLinks = (open: (address: string) => boolean) => void;
