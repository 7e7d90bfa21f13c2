import { File } from 'expo-file-system';
import { launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import type { ChoosePhoto } from './types';

export const choosePhoto: ChoosePhoto = async (source, fileName) => {
  if (source === 'camera' && !(await requestCameraPermissionsAsync()).granted) return 'forbidden';
  const { assets } = await (source === 'camera' ? launchCameraAsync() : launchImageLibraryAsync());
  const [asset] = assets ?? [];
  if (!asset) return 'none';
  // Requests read the content of a part through this method, and its headers from the two texts
  const part = { name: fileName, type: asset.mimeType ?? 'image/jpeg', bytes: () => new File(asset.uri).bytes() };
  return { photo: part as unknown as Blob };
};
