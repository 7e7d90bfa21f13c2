/*
 * Draws two round buttons over a picture, one with a minus and one with a plus, and reports a
 * press as a ratio by which the zoom is to be multiplied. The component holds no zoom of its own.
 * The caller applies the ratio and says through the two flags which direction is still open, so
 * the limits stay in one place outside.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import Touchable from '../elements/Touchable';
import { Path, Svg } from '../shadow/svgShapes';

interface Props {
  canShrink: boolean;
  canGrow: boolean;
  /**
   * Gets a factor, not a target zoom: above 1 grows, below 1 shrinks.
   */
  onZoom: (ratio: number) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Shrinking uses the inverse, so one press on each button cancels out: a zoom of 0.5 becomes 0.75
 * and then 0.5 again, as long as no limit cuts in between.
 */
const STEP = 1.5;

const Sign = ({ shape }: { shape: string }) => (
  <Svg width={24} height={24} viewBox="0 0 24 24" fill="none">
    <Path d={shape} stroke={Colors.white} strokeWidth={2} strokeLinecap="round" />
  </Svg>
);

/** For those who have no two fingers on the glass. */
export default function ZoomButtons({ canShrink, canGrow, onZoom, style }: Props) {
  const { t } = useTexts();
  return (
    <View style={[styles.pair, style]}>
      <Touchable
        style={styles.button}
        disable={!canShrink}
        onPress={() => onZoom(1 / STEP)}
        accessibilityLabel={t('zoom_out')}
      >
        <Sign shape="M5 12h14" />
      </Touchable>
      <Touchable
        style={styles.button}
        disable={!canGrow}
        onPress={() => onZoom(STEP)}
        accessibilityLabel={t('zoom_in')}
      >
        <Sign shape="M5 12h14M12 5v14" />
      </Touchable>
    </View>
  );
}

/**
 * `pair` sets its distance from the right edge but none from the top or bottom, so the caller's
 * `style` has to place it vertically. The radius of 22 is half of 44, which makes the button a
 * circle.
 */
const styles = StyleSheet.create({
  pair: { position: 'absolute', right: 12, flexDirection: 'row', gap: 8 },
  // Dark, since most of what is enlarged has a white ground
  button: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: Colors.gray20,
  },
});
