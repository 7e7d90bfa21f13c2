/**
 * The device's store for what the client keeps between runs. Everything in it is encrypted with a key that
 * only this installation can use.
 */
export interface SecureStorage {
  /** All entries; one that cannot be decrypted is an error of the whole. */
  readAll: () => Promise<Record<string, string>>;
  /** Writes the given entries together; null removes one. */
  write: (entries: Record<string, string | null>) => Promise<void>;
  clear: () => Promise<void>;
}
