/*
 * Draws the loading picture as a square; a given `size` is used unchanged, only the default is
 * scaled.
 */
import { Image } from 'react-native';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';

/** Browsers play the picture themselves. */
export default function LoadingPicture({ size = scale(80) }) {
  return <Image source={Images.LOADING_GIF} style={{ width: size, height: size }} />;
}
