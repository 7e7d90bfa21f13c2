import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { isLastStep } from '../../../core/reports/issue';
import { Colors } from '../../../foundation/theme/Colors';
import { percentOfWidth } from '../../../foundation/theme/sizes';
import { isWaitingForSample } from './sampleProgress';

const DASHES = [0, 1, 2, 3];

/** The way of a sample from top to bottom: what lies behind it, where it is, and what is still to come. */
export default function StepGraphic({ code }: { code?: string }) {
  const isLast = isLastStep(code);
  return (
    <View style={styles.track} aria-hidden>
      {!isWaitingForSample(code) && (
        <LinearGradient colors={['rgba(80, 134, 242, 0)', Colors.lightBlue]} style={styles.behind} />
      )}
      <View style={[styles.dot, styles.current]} />
      <View style={[styles.line, { height: percentOfWidth(isLast ? 10.13 : 3.73) }]} />
      <View style={styles.dot} />
      {!isLast && (
        <>
          {DASHES.map((dash) => (
            <View key={dash} style={styles.dash} />
          ))}
          <View style={styles.dot} />
        </>
      )}
    </View>
  );
}

const DOT = percentOfWidth(1.87);

const styles = StyleSheet.create({
  track: { alignItems: 'center' },
  behind: { width: 2, height: percentOfWidth(4) },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: Colors.disable },
  current: { backgroundColor: Colors.lightBlue },
  line: { width: 1, backgroundColor: Colors.disable },
  dash: { width: 1, height: 3, marginVertical: 1, backgroundColor: Colors.disable },
});
