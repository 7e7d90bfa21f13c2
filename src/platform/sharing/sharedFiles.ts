import { Directory, Paths } from 'expo-file-system';

/** What other applications have been offered. Some read it long after they were chosen. */
export const sharedFiles = new Directory(Paths.cache, 'shared');

/** It may show somebody's genes: it goes before the next file, and with the user. */
export function forgetSharedFiles(): void {
  try {
    if (sharedFiles.exists) sharedFiles.delete();
  } catch {
    // The system empties this place by itself, too
  }
}
