import { File } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { shareAsync } from 'expo-sharing';
import { Platform, Share } from 'react-native';
import { forgetSharedFiles, sharedFiles } from './sharedFiles';
import type { MediaFile, Sharing } from './types';

const FORMATS = {
  picture: { ending: 'png', mimeType: 'image/png', UTI: 'public.png' },
  film: { ending: 'mp4', mimeType: 'video/mp4', UTI: 'public.mpeg-4' },
} as const;

/** Other applications get files only. On Android one that was shared stays for a while: nobody tells when it is read. */
async function withFile({ kind, address, name }: MediaFile, use: (file: File) => Promise<void>): Promise<boolean> {
  try {
    forgetSharedFiles();
    sharedFiles.create({ intermediates: true });
    const file = new File(sharedFiles, `${name}.${FORMATS[kind].ending}`);
    await File.downloadFileAsync(address, file, { idempotent: true });
    await use(file);
    if (Platform.OS === 'ios') forgetSharedFiles();
    return true;
  } catch {
    forgetSharedFiles();
    return false;
  }
}

/** From Android 11 on, an application may add pictures without asking. */
const mayAdd = async () =>
  Number(Platform.Version) >= 30 ||
  requestPermissionsAsync(true).then(
    ({ granted }) => granted,
    () => false,
  );

export const sharing: Sharing = {
  shareText: async (message) => {
    try {
      const result = await Share.share({ message });
      return result.action === Share.sharedAction && result.activityType ? 'sent' : 'closed';
    } catch {
      return 'failed';
    }
  },
  shareFile: async (media, onFetched) => {
    const isShared = await withFile(media, (file) => {
      onFetched?.();
      return shareAsync(file.uri, FORMATS[media.kind]);
    });
    return isShared ? 'closed' : 'failed';
  },
  saveFile: async (media, onFetched) => {
    // An iPhone's sheet saves to the pictures as well as to the files
    if (Platform.OS === 'ios') return (await sharing.shareFile(media, onFetched)) === 'failed' ? 'failed' : 'offered';
    if (!(await mayAdd())) return 'forbidden';
    const isSaved = await withFile(media, async (file) => {
      await Asset.create(file.uri);
      forgetSharedFiles();
      onFetched?.();
    });
    return isSaved ? 'saved' : 'failed';
  },
};
