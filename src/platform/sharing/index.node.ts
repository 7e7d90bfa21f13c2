import type { MediaFile, Saved, Shared, Sharing } from './types';

/** What tests look at, and what the phone answers them. */
export const phoneSharing = {
  texts: [] as string[],
  files: [] as MediaFile[],
  answer: 'closed' as Shared,
  saveAnswer: 'saved' as Saved,
};

export const sharing: Sharing = {
  shareText: async (text) => {
    phoneSharing.texts.push(text);
    return phoneSharing.answer;
  },
  shareFile: async (file, onFetched) => {
    phoneSharing.files.push(file);
    onFetched?.();
    return phoneSharing.answer;
  },
  saveFile: async (file, onFetched) => {
    phoneSharing.files.push(file);
    onFetched?.();
    return phoneSharing.saveAnswer;
  },
};
