/*
 * Draws one step's piece of the vertical line. The head, as high as the caller says, holds a
 * stretch of line, the dot and another stretch, so the dot sits in its middle; a further stretch
 * fills the rest of the row down to the next step. The ends of the line are made transparent
 * instead of being left out, because they still have to take up their space.
 */
import { StyleSheet, View } from 'react-native';
import Sign from '../../components/pictures/Sign';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import type { Tense } from './stepRules';

interface Props {
  tense: Tense;
  hasFailed: boolean;
  isFirst: boolean;
  isLast: boolean;
  /** Where the mark stands in the middle of. */
  height: number;
}

/** The piece of the line beside one step, with its dot: a tick or cross for what lies behind. */
export default function StepMark({ tense, hasFailed, isFirst, isLast, height }: Props) {
  const { t } = useTexts();
  const isPast = tense === 'past';
  // Failure goes before tense: a failed step is crimson whether it is past or not, though only a
  // past one gets the larger disc with a sign.
  const colour = hasFailed ? Colors.crimsonColor : isPast ? Colors.protectiveColor : Colors.lightBlue;
  // Only a past step without failure is left to screen readers, where its tick reads as done.
  // Other marks would add nothing that can be read, as the cross has an empty text.
  return (
    <View style={styles.column} aria-hidden={!isPast || hasFailed}>
      <View style={[styles.head, { height }]}>
        <View style={[styles.line, isFirst && styles.unseen]} />
        <View style={[isPast ? styles.disc : styles.dot, { backgroundColor: colour }]}>
          {isPast && (
            <Sign
              source={hasFailed ? Images.IC_TRACKING_FAIL : Images.ic_correct}
              style={styles.sign}
              tintColor={Colors.white}
              resizeMode="contain"
              alt={hasFailed ? '' : t('done')}
            />
          )}
        </View>
        <View style={[styles.line, isLast && styles.unseen]} />
      </View>
      <View style={[styles.line, isLast && styles.unseen]} />
    </View>
  );
}

/**
 * Half the size as radius makes the square a circle.
 */
const round = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center' },
  head: { alignItems: 'center' },
  line: { flex: 1, width: 1.5, backgroundColor: Colors.darkGray },
  unseen: { backgroundColor: Colors.transparent },
  dot: { ...round(scale(8)), marginVertical: 2 },
  disc: { ...round(scale(14)), marginVertical: 2, alignItems: 'center', justifyContent: 'center' },
  sign: { width: scale(7), height: scale(7) },
});
