import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import Picture from '../pictures/Picture';

/** The platform's own picture element shows only the first frame on Android. */
export default function LoadingPicture({ size = scale(80) }) {
  return <Picture source={Images.LOADING_GIF} style={{ width: size, height: size }} />;
}
