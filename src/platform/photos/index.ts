import { File } from 'expo-file-system';
import {
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { endingOf } from './endingOf';
import type { ChoosePhoto } from './types';

/** Without a quality the phone hands over its own file: large, and on iPhones in a format that few others can show. */
const options: ImagePickerOptions = { mediaTypes: ['images'], allowsEditing: true, aspect: [1, 1], quality: 0.7 };

export const choosePhoto: ChoosePhoto = async (source, name) => {
  if (source === 'camera' && !(await requestCameraPermissionsAsync()).granted) return 'forbidden';
  const { assets } = await (source === 'camera' ? launchCameraAsync(options) : launchImageLibraryAsync(options));
  const [asset] = assets ?? [];
  if (!asset) return 'none';
  const type = asset.mimeType ?? 'image/jpeg';
  // Requests read the content of a part through this method, and its headers from the two texts
  const part = { name: name + endingOf(type), type, bytes: () => new File(asset.uri).bytes() };
  return { photo: part as unknown as Blob };
};
