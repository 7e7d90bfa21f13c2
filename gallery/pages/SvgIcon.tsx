/*
 * Lays out all icons of the client in a wrapping grid, each at its own width and at twice that,
 * with its name below. White ones are found by looking at their SVG source.
 */
import { StyleSheet, Text, View } from 'react-native';
import SvgIcon from '../../src/components/elements/SvgIcon';
import { Colors, themeColors } from '../../src/foundation/theme/Colors';
import { iconBoxes, type SvgIconName, Svgxmls } from '../../src/foundation/theme/Svgxmls';
import { States } from '../States';

/**
 * Needs a white stroke and no other hex colour: a white stroke with fill="none" counts as white,
 * while one blue fill is enough to rule it out.
 */
const isWhite = (name: SvgIconName) =>
  Svgxmls[name].includes('stroke="#fff"') && !/fill="#(?!fff)|stroke="#(?!fff)/.test(Svgxmls[name]);

/** White icons stand on a colour here, as they do in the client. */
export default function SvgIconPage() {
  // Widths stop at 94 to stay within the cell's 108: a box of 24 gives 24 and 48, one of 60 gives
  // 60 and 94.
  return (
    <States>
      <View style={styles.grid}>
        {(Object.keys(Svgxmls) as SvgIconName[]).map((name) => (
          <View key={name} style={[styles.cell, isWhite(name) && styles.dark]}>
            <SvgIcon name={name} width={Math.min(iconBoxes[name][0], 94)} />
            <SvgIcon name={name} width={Math.min(iconBoxes[name][0] * 2, 94)} />
            <Text style={[styles.name, isWhite(name) && styles.onDark]}>{name}</Text>
          </View>
        ))}
      </View>
    </States>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  cell: { width: 108, height: 118, alignItems: 'center', justifyContent: 'space-evenly', backgroundColor: '#fff' },
  dark: { backgroundColor: Colors.lightBlue, borderRadius: 6 },
  name: { fontSize: 9, color: themeColors.rockBlue },
  onDark: { color: Colors.white },
});
