import { Image } from 'expo-image';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';

/** The platform's own picture element shows only the first frame on Android. */
export default function LoadingPicture({ size = scale(80) }) {
  return <Image source={Images.LOADING_GIF as number} style={{ width: size, height: size }} />;
}
