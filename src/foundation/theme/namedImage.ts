import type { ImageSourcePropType } from 'react-native';
import { Images } from './Images';

/** A packaged picture that the service asks for by its key; nothing when there is none. */
export const namedImage = (name: string | undefined): ImageSourcePropType | undefined =>
  name && Object.hasOwn(Images, name) ? Images[name as keyof typeof Images] : undefined;
