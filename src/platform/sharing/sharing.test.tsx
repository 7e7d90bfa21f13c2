import { Platform } from 'react-native';
import type { MediaFile, Sharing } from './types';

const mockFiles = new Set<string>();
const mockShare = jest.fn(async () => undefined);
const mockAsk = jest.fn(async () => ({ granted: false }));
const mockAdded: string[] = [];

jest.mock('expo-file-system', () => {
  class File {
    static downloadFileAsync = async (address: string, { uri }: File) => {
      if (address.includes('missing')) throw new Error('404');
      mockFiles.add(uri);
    };
    uri: string;
    constructor({ uri }: { uri: string }, name: string) {
      this.uri = `${uri}/${name}`;
    }
  }
  class Directory {
    uri: string;
    constructor(folder: string, name: string) {
      this.uri = `${folder}/${name}`;
    }
    exists = true;
    create() {}
    delete() {
      for (const uri of mockFiles) if (uri.startsWith(this.uri)) mockFiles.delete(uri);
    }
  }
  return { File, Directory, Paths: { cache: 'cache' } };
});
jest.mock('expo-sharing', () => ({ shareAsync: mockShare }));
jest.mock('expo-media-library', () => ({
  requestPermissionsAsync: mockAsk,
  Asset: { create: async (uri: string) => mockAdded.push(uri) },
}));

const { sharing } = jest.requireActual<{ sharing: Sharing }>('./index');

const film: MediaFile = { kind: 'film', address: 'https://films.example/1', name: 'video_1' };

const onPhone = (os: 'android' | 'ios', version: number) =>
  Object.defineProperties(Platform, { OS: { value: os }, Version: { value: version } });

test('a shared film stays only on Android, where it may be read late, and only until the next one', async () => {
  onPhone('ios', 18);
  const seen = jest.fn(() => [...mockFiles]);
  expect(await sharing.shareFile(film, seen)).toBe('closed');
  expect(seen).toHaveReturnedWith(['cache/shared/video_1.mp4']);
  mockShare.mockRejectedValueOnce(new Error('no application takes it'));
  expect(await sharing.shareFile(film)).toBe('failed');
  expect(await sharing.shareFile({ ...film, address: 'https://films.example/missing' })).toBe('failed');
  expect(mockFiles.size).toBe(0);
  onPhone('android', 34);
  await sharing.shareFile(film);
  expect([...mockFiles]).toEqual(['cache/shared/video_1.mp4']);
  await sharing.shareFile({ ...film, name: 'video_2' });
  expect([...mockFiles]).toEqual(['cache/shared/video_2.mp4']);
});

test('Android adds to its pictures, old ones after a question; an iPhone offers its sheet', async () => {
  onPhone('android', 34);
  expect(await sharing.saveFile(film)).toBe('saved');
  expect(mockAsk).not.toHaveBeenCalled();
  onPhone('android', 28);
  expect(await sharing.saveFile(film)).toBe('forbidden');
  mockAsk.mockResolvedValueOnce({ granted: true });
  expect(await sharing.saveFile(film)).toBe('saved');
  expect(mockAdded).toHaveLength(2);
  onPhone('ios', 18);
  expect(await sharing.saveFile(film)).toBe('offered');
  expect(mockAdded).toHaveLength(2);
});
