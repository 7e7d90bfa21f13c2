import { useEffect } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { announce } from '../../platform/assistance/announce';
import Text from '../elements/Text';
import LoadingPicture from './LoadingPicture';
import { useIsLate } from './useIsLate';
import { useSpokenLoading } from './useSpokenLoading';

interface Props {
  style?: StyleProp<ViewStyle>;
  /** Leaves the navigation bar free. */
  paddingHeader?: boolean;
  /** Lays the splash picture under the loading picture. */
  haveLogo?: boolean;
  /** What is waited for, where that may take long: it stands there after a while. */
  text?: string;
}

/** In milliseconds. */
const PATIENCE = 3000;

/** Covers its parent while something loads, and keeps touches from it. */
export default function LoadingComponent({ style, paddingHeader = false, haveLogo = false, text }: Props) {
  const { Fonts } = useTheme();
  const words = useSpokenLoading();
  const isLate = useIsLate(PATIENCE, text !== undefined);
  const explained = isLate ? text : undefined;
  useEffect(() => {
    if (explained) announce(explained);
  }, [explained]);
  return (
    <View
      testID="loading-component"
      role="progressbar"
      accessible
      aria-label={explained ?? words}
      style={[styles.overlay, { top: paddingHeader ? Dimens.navBarHeight : 0 }, style]}
    >
      {haveLogo && <Image source={Images.FLASH_BG} resizeMode="cover" style={styles.splash} />}
      <LoadingPicture />
      {explained && <Text style={[Fonts.text14, Fonts.textCenter, styles.text]}>{explained}</Text>}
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
  text: {
    maxWidth: scale(280),
    marginTop: scale(12),
    padding: scale(12),
    // The text's own is 0
    paddingTop: scale(12),
    borderRadius: scale(8),
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
  splash: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
});
