/*
 * Dims the camera's picture around a square window in the middle and marks the window's corners.
 * Inside the window a line moves up and down or, without permission, a notice stands with a button
 * to the settings. The two sides share the width that the window leaves, and the two dim blocks
 * share the height, which keeps it centred on any screen. The mask only draws: whether there is
 * permission is the caller's to say.
 */
import { useState } from 'react';
import { Animated, Linking, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { nativeDriver, useEndless } from '../../components/motion';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors, themeColors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

/**
 * Both the width of the middle column and the height of the window, which makes it a square.
 */
const WINDOW = scale(200);
/**
 * Thickness of the corner marks.
 */
const EDGE = 4;
/**
 * Each corner is a small view with borders on just the two sides it is pinned to, which draws an
 * angle.
 */
const CORNERS = [
  { top: 0, left: 0, borderTopWidth: EDGE, borderLeftWidth: EDGE },
  { top: 0, right: 0, borderTopWidth: EDGE, borderRightWidth: EDGE },
  { bottom: 0, left: 0, borderBottomWidth: EDGE, borderLeftWidth: EDGE },
  { bottom: 0, right: 0, borderBottomWidth: EDGE, borderRightWidth: EDGE },
];
/** Where the line goes from the window's middle, each within a second. */
const WAY = [100, -100, 0];

/** Browsers keep the permission in a menu of their own, and have no page to open. */
const hasSettings = 'openSettings' in Linking;
/**
 * Offered only where `hasSettings` holds, since the method doesn't exist elsewhere. If the
 * settings don't open, the rejection is swallowed and the notice simply stays.
 */
const openSettings = () => Linking.openSettings().catch(() => undefined);

/**
 * One round takes three seconds: down to 100, up to -100 and back to 0. It ends where it began, so
 * the line doesn't jump when the round repeats. The middle leg covers 200 in the same second and
 * is twice as fast as the others.
 */
function useScanning() {
  // Made once, by the initializer, and kept for the component's life. A new value at each render
  // would put the line back to the middle.
  const [shift] = useState(() => new Animated.Value(0));
  // Built anew at each render, yet all of them move the same `shift`.
  const steps = WAY.map((toValue) =>
    Animated.timing(shift, { toValue, duration: 1000, useNativeDriver: nativeDriver }),
  );
  useEndless(Animated.sequence(steps));
  return shift;
}

/** Lies over the camera's picture and leaves a window for the code. */
export default function BarcodeMask({ hasPermission }: { hasPermission: boolean }) {
  const { Common, Fonts, Gutters, Layout } = useTheme();
  const { t } = useTexts();
  // Runs without permission too, when no line is drawn, because a hook can't be called
  // conditionally.
  const translateY = useScanning();

  return (
    <View style={[StyleSheet.absoluteFill, Layout.rowHCenter]}>
      <View style={styles.side} />
      <View style={styles.middle}>
        <View style={styles.dim} />
        <View style={styles.window}>
          {hasPermission ? (
            <Animated.View style={[styles.line, { transform: [{ translateY }] }]} testID="scan-line" />
          ) : (
            <View style={Gutters.size20Padding}>
              <Text style={[Fonts.text14Semi, Fonts.textCenter]}>{t('profilePage.camera_access_not_granted')}</Text>
              {hasSettings && (
                <Touchable
                  style={[
                    Layout.center,
                    Gutters.size14VPadding,
                    Gutters.size15TMargin,
                    Gutters.size30Radius,
                    Common.backgroundLightBlue,
                  ]}
                  onPress={openSettings}
                >
                  <Text style={[Fonts.text14Semi, Fonts.textWhite]}>OK</Text>
                </Touchable>
              )}
            </View>
          )}
          {CORNERS.map((corner, index) => (
            <View key={index} style={[styles.corner, corner]} />
          ))}
        </View>
        <View style={styles.dim} />
      </View>
      <View style={styles.side} />
    </View>
  );
}

/**
 * `side` and `dim` have the same colour and don't overlap, so the dimmed frame looks like one
 * piece. The corners are absolute and take no room from the line or the notice.
 */
const styles = StyleSheet.create({
  side: { flex: 1, height: '100%', backgroundColor: Colors.lightFade },
  middle: { width: WINDOW, height: '100%' },
  dim: { flex: 1, backgroundColor: Colors.lightFade },
  window: { height: WINDOW, alignItems: 'center', justifyContent: 'center' },
  line: { width: WINDOW, height: scale(2), backgroundColor: themeColors.sohiRed },
  corner: { position: 'absolute', width: scale(20), height: scale(20), borderColor: Colors.eucalyptus },
});
