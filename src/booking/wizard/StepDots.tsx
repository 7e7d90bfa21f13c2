import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import DoneMark from './DoneMark';

interface Props {
  count: number;
  /** From 0 */
  active: number;
}

/** How far the user has come. */
export default function StepDots({ count, active }: Props) {
  return (
    <View style={styles.row} accessible aria-label={`${active + 1}/${count}`}>
      {Array.from({ length: count }, (_, step) => (
        <View key={step} style={styles.row}>
          {step > 0 && <View style={styles.line} />}
          <StepDot number={step + 1} state={step < active ? 'done' : step === active ? 'active' : 'later'} />
        </View>
      ))}
    </View>
  );
}

export function StepDot({ number, state }: { number: number; state: 'done' | 'active' | 'later' }) {
  const { Fonts } = useTheme();
  if (state === 'done') return <DoneMark size={24} />;
  return (
    <View style={[styles.dot, styles[state]]}>
      <Text style={[Fonts.text14Semi, state === 'active' ? Fonts.textWhite : Fonts.textDavyGrey]}>{number}</Text>
    </View>
  );
}

const DOT = scale(24);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  line: { width: scale(24), height: 1, marginHorizontal: scale(6), backgroundColor: Colors.disable },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, alignItems: 'center', justifyContent: 'center' },
  active: { backgroundColor: Colors.lightBlue },
  later: { backgroundColor: Colors.whisperGrey },
});
