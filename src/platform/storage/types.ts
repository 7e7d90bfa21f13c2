/**
 * The device's store for what the client keeps between runs. Everything in it is encrypted with a key that
 * only this installation can use.
 */
export interface SecureStorage {
  /** All entries; one that cannot be decrypted is an empty text. */
  readAll: () => Promise<Record<string, string>>;
  /** One entry as it is now: another window of the browser may have written it since. */
  read: (name: string) => Promise<string | undefined>;
  /**
   * Writes the given entries together; null removes one. `lasting`: all belongs to somebody else from now on, and of the
   * other entries only those whose names begin so stay. A second window that still shows the former user must write
   * nothing over them.
   */
  write: (entries: Record<string, string | null>, lasting?: readonly string[]) => Promise<void>;
  /** Removes the whole store, also one that can't be opened or takes no more. The next write begins a new one. */
  clear: () => Promise<void>;
}
