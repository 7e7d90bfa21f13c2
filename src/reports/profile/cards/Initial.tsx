/*
 * Draws a disc with the short form of a name that getName returns, while the label for screen
 * readers keeps the full name.
 */
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import { getName } from '../../../foundation/formats/words';
import { Colors } from '../../../foundation/theme/Colors';
import { Fonts } from '../../../foundation/theme/Fonts';
import { readable } from '../../../foundation/theme/readable';
import { percentOfWidth } from '../../../foundation/theme/sizes';

/** Stands for the tested person. */
export default function Initial({ name }: { name?: string }) {
  return (
    <View style={styles.circle} aria-label={name}>
      <Text style={styles.letter}>{getName(name)}</Text>
    </View>
  );
}

const SIZE = percentOfWidth(4.8);
/**
 * Used both as the background and to choose the letter's colour, so the two can't drift apart.
 */
const DISC = '#a7c2f8';

/**
 * A line height equal to the disc's centres the letter vertically.
 */
const styles = StyleSheet.create({
  circle: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, backgroundColor: DISC },
  letter: {
    paddingTop: 0,
    textAlign: 'center',
    color: readable(Colors.white, DISC),
    fontFamily: Fonts.SEMI_BOLD_FONT,
    fontSize: SIZE * 0.6,
    lineHeight: SIZE,
  },
});
