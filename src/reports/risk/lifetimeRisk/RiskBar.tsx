import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  label: string;
  /** Nothing is drawn without it. */
  percent: number | null | undefined;
}

/** A lifetime risk as a bar, with whose it is. */
export default function RiskBar({ label, percent }: Props) {
  const { Fonts } = useTheme();
  if (typeof percent !== 'number' || percent < 0) return null;
  const name = [label.length > 36 ? Fonts.text10 : Fonts.text12, styles.label];
  return (
    <View style={styles.track}>
      <Text nOfLines={1} style={name}>
        {label}
      </Text>
      {/* The same words once more, white where the bar lies under them */}
      <View style={[styles.fill, { width: `${Math.min(Math.round(percent), 100)}%` }]} aria-hidden>
        <Text nOfLines={1} style={[name, styles.white]}>
          {label}
        </Text>
      </View>
      <Text style={Fonts.text14Semi}>{`${percent}%`}</Text>
    </View>
  );
}

const SIDE = scale(15);

const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    height: scale(50),
    marginTop: scale(10),
    paddingRight: SIDE,
    borderRadius: scale(10),
    overflow: 'hidden',
    backgroundColor: '#eff2f9',
  },
  fill: {
    position: 'absolute',
    left: 0,
    top: 0,
    bottom: 0,
    justifyContent: 'center',
    borderRadius: scale(10),
    overflow: 'hidden',
    backgroundColor: Colors.amaranth,
  },
  // As wide as its words, whatever the width of what it lies on
  label: { position: 'absolute', left: SIDE, width: scale(270) },
  white: { color: Colors.white },
});
