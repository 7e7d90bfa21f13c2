/**
 * The device's store for what the client keeps between runs. Everything in it is encrypted with a key that
 * only this installation can use.
 */
export interface SecureStorage {
  /** All entries; one that cannot be decrypted is an error of the whole. */
  readAll: () => Promise<Record<string, string>>;
  /**
   * Writes the given entries together; null removes one. `isOtherUser`: they belong to somebody else than those before.
   * A second window that still shows the former user must write nothing over them.
   */
  write: (entries: Record<string, string | null>, isOtherUser?: boolean) => Promise<void>;
  clear: () => Promise<void>;
}
