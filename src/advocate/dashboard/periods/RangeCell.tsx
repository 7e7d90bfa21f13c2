import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import type { EventParams } from '../../../foundation/logEvent';
import { Colors } from '../../../foundation/theme/Colors';
import { readable } from '../../../foundation/theme/readable';
import { useTheme } from '../../../foundation/theme/useTheme';
import type { Band } from './ranges';

interface Props {
  text: string;
  /** For screen readers. */
  label: string;
  width: number;
  /** Of the circle, and the height of the band. */
  size: number;
  band?: Band;
  isChosen: boolean;
  isToday?: boolean;
  /** Too early or too late. */
  isOff?: boolean;
  look: keyof typeof LOOKS;
  /** Whether the Tab key stops here; arrows lead on. */
  focusable?: boolean;
  onPress: () => void;
  eventName: string;
  eventParams?: EventParams;
  testID?: string;
}

const LOOKS = {
  day: { circle: Colors.lightBlue, band: 'rgba(80, 134, 242, 0.2)', text: Colors.gray20 },
  month: { circle: Colors.nobelGrey, band: 'rgba(0, 0, 0, 0.1)', text: Colors.gray20 },
} as const;

/** A day or month that can be chosen; between two chosen ones runs a band. */
export default function RangeCell(props: Props) {
  const { text, label, width, size, band, isChosen, isToday = false, isOff = false, look, ...press } = props;
  const { Fonts } = useTheme();
  const colors = LOOKS[look];
  const edge = (width - size) / 2;
  const words = isChosen ? Colors.white : isOff ? readable(Colors.disable) : colors.text;
  return (
    <Touchable
      {...press}
      style={[styles.cell, { width, height: size }]}
      accessibilityLabel={label}
      // Browsers know only pressed buttons, phones only selected ones
      aria-pressed={isChosen}
      accessibilityState={{ selected: isChosen }}
      aria-disabled={isOff}
    >
      {band && (
        <View
          style={[
            styles.band,
            { backgroundColor: colors.band },
            band.begins && { left: edge, borderTopLeftRadius: size / 2, borderBottomLeftRadius: size / 2 },
            band.ends && { right: edge, borderTopRightRadius: size / 2, borderBottomRightRadius: size / 2 },
          ]}
        />
      )}
      <View
        style={[
          styles.circle,
          { width: size, height: size, borderRadius: size / 2 },
          isToday && styles.today,
          isChosen && { borderWidth: 0, backgroundColor: colors.circle },
        ]}
      >
        <Text style={[Fonts.text14Semi, { color: words }]}>{text}</Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: 'center' },
  band: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0 },
  circle: { alignItems: 'center', justifyContent: 'center' },
  today: { borderWidth: 1, borderColor: Colors.darkGray },
});
