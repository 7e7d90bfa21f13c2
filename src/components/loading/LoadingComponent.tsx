import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Dimens } from '../../foundation/theme/Dimens';
import { Images } from '../../foundation/theme/Images';
import LoadingPicture from './LoadingPicture';
import { useSpokenLoading } from './useSpokenLoading';

interface Props {
  style?: StyleProp<ViewStyle>;
  /** Leaves the navigation bar free. */
  paddingHeader?: boolean;
  /** Lays the splash picture under the loading picture. */
  haveLogo?: boolean;
}

/** Covers its parent while something loads, and keeps touches from it. */
export default function LoadingComponent({ style, paddingHeader = false, haveLogo = false }: Props) {
  const words = useSpokenLoading();
  return (
    <View
      testID="loading-component"
      role="progressbar"
      accessible
      aria-label={words}
      style={[styles.overlay, { top: paddingHeader ? Dimens.navBarHeight : 0 }, style]}
    >
      {haveLogo && <Image source={Images.FLASH_BG} resizeMode="cover" style={styles.splash} />}
      <LoadingPicture />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    backgroundColor: 'rgba(0,0,0,0.3)',
    justifyContent: 'center',
    alignItems: 'center',
    zIndex: 1,
  },
  splash: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
});
