import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';

/** The platform's own picture element shows only the first frame on Android. */
export default function LoadingPicture() {
  return <Image source={Images.LOADING_GIF as number} style={styles.picture} />;
}

const styles = StyleSheet.create({ picture: { width: scale(80), height: scale(80) } });
