export interface MediaFile {
  kind: 'picture' | 'film';
  /** Where it is fetched, on http or https. */
  address: string;
  /** Without an ending, as in "qr_1700000000". */
  name: string;
}

/**
 * What became of a text or file: `sent` only where the phone names the application that took it, `closed` where
 * nobody knows, `copied` to the clipboard or `saved` as a file by a browser that cannot share: tell the user of `copied`.
 */
export type Shared = 'sent' | 'closed' | 'copied' | 'saved' | 'failed';

/**
 * `saved` among the phone's pictures: tell the user. `offered`: the system itself shows where it goes. `forbidden`: the
 * user has refused access to the pictures.
 */
export type Saved = 'saved' | 'offered' | 'forbidden' | 'failed';

/** Neither function ever rejects. */
export interface Sharing {
  shareText: (text: string) => Promise<Shared>;
  /** `onFetched`: the file is there, and the system's sheet opens over the page: a loader ends now. */
  shareFile: (file: MediaFile, onFetched?: () => void) => Promise<Shared>;
  saveFile: (file: MediaFile, onFetched?: () => void) => Promise<Saved>;
}
