import { setStringAsync } from 'expo-clipboard';
import type { MediaFile, Sharing } from './types';

const FORMATS = {
  picture: { ending: 'png', type: 'image/png' },
  film: { ending: 'mp4', type: 'video/mp4' },
} as const;

async function fetchFile({ kind, address, name }: MediaFile): Promise<File | undefined> {
  const { ending, type } = FORMATS[kind];
  try {
    const reply = await fetch(address);
    return reply.ok ? new File([await reply.blob()], `${name}.${ending}`, { type }) : undefined;
  } catch {
    return undefined;
  }
}

function download(file: File): void {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  // The browser has begun to read it by then
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}

/** Whether the browser's own sheet took it or was closed; it also refuses when the last press is too long ago. */
const offer = (data: ShareData): Promise<boolean> =>
  navigator.share(data).then(
    () => true,
    (error) => error instanceof DOMException && error.name === 'AbortError',
  );

const canShare = (data: ShareData) => Boolean(navigator.canShare?.(data));

export const sharing: Sharing = {
  shareText: async (text) => {
    if (canShare({ text }) && (await offer({ text }))) return 'closed';
    const isCopied = await setStringAsync(text).catch(() => false);
    return isCopied ? 'copied' : 'failed';
  },
  shareFile: async (media, onFetched) => {
    const file = await fetchFile(media);
    onFetched?.();
    if (!file) return 'failed';
    if (canShare({ files: [file] }) && (await offer({ files: [file] }))) return 'closed';
    download(file);
    return 'saved';
  },
  saveFile: async (media, onFetched) => {
    const file = await fetchFile(media);
    onFetched?.();
    if (file) download(file);
    return file ? 'offered' : 'failed';
  },
};
