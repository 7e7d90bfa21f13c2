/*
 * Draws a question or a message as a card: a title in capitals, a message that can scroll, and the
 * buttons in a row or one under the other. It keeps no state of its own; a press hands the
 * button's label to the parent, which decides whether the card goes. The parent's animated value
 * makes it fade in and grow, and screen readers get the text both as an announcement and as the
 * dialog's description.
 */
import { type ReactNode, useEffect, useId } from 'react';
import { AccessibilityInfo, type Animated, ScrollView, StyleSheet, View } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { Fonts } from '../../foundation/theme/Fonts';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { readable } from '../../foundation/theme/readable';
import { percentOfHeight, percentOfWidth, scale } from '../../foundation/theme/sizes';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';
import DialogBox from '../layers/DialogBox';
import { arriving } from './arriving';

interface Props {
  title: string;
  message: ReactNode;
  /**
   * Serve as keys and as answers, so two equal ones couldn't be told apart.
   */
  labels: string[];
  horizontal: boolean;
  /**
   * The width that is wished for; `percentOfWidth(92)` caps it.
   */
  width: number;
  appearance: Animated.Value;
  onPress: (label: string) => void;
}

export default function AlertCard({ title, message, labels, horizontal, width, appearance, onPress }: Props) {
  // Colour sets the first label apart only where there is a choice: a single one looks like any
  // other label.
  const isGroup = labels.length > 1;
  const firstColor = horizontal ? styles.grayLabel : styles.greenLabel;
  const messageId = useId();
  // 'Saved' with the message 'Done' is spoken as "Saved. Done". An empty title, or a message that
  // isn't a string, drops out and leaves no stray dot.
  const spoken = [title, typeof message === 'string' && message].filter(Boolean).join('. ');
  // On phones; browsers read what has the focus
  useEffect(() => AccessibilityInfo.announceForAccessibility(spoken), [spoken]);

  return (
    <DialogBox
      style={[styles.card, GlobalStyles.shadow, { width, maxWidth: percentOfWidth(92) }, arriving(appearance)]}
      role="alertdialog"
      aria-label={title}
      // Read after the name as soon as the card has the focus
      {...{ 'aria-describedby': messageId }}
    >
      <Text nOfLines={1} style={styles.title}>
        {title.toUpperCase()}
      </Text>
      <ScrollView style={styles.scroll}>
        <Text nativeID={messageId} style={styles.message}>
          {message}
        </Text>
      </ScrollView>
      <View style={horizontal && styles.row}>
        {/* Three at most: the card has no room for more */}
        {labels.slice(0, 3).map((label, index) => (
          <Touchable
            key={label}
            style={[styles.button, horizontal && styles.buttonInRow, index === 2 && styles.third]}
            onPress={() => onPress(label)}
          >
            <Text style={[styles.label, isGroup && index === 0 && firstColor]}>{label}</Text>
          </Touchable>
        ))}
      </View>
    </DialogBox>
  );
}

/**
 * `flexShrink` lets the message give way once the card reaches its `maxHeight`, and `flexGrow: 0`
 * keeps a short one from stretching the card.
 */
const styles = StyleSheet.create({
  // A long message scrolls, so that the buttons stay in reach
  card: { padding: 20, borderRadius: 10, backgroundColor: Colors.white, maxHeight: percentOfHeight(85) },
  scroll: { flexGrow: 0, flexShrink: 1, marginTop: 15, marginBottom: 25 },
  title: {
    height: 30,
    paddingTop: 5,
    textAlign: 'center',
    fontFamily: Fonts.BOLD_FONT,
    color: readable(Colors.eucalyptus),
  },
  message: { paddingTop: 0, textAlign: 'center', fontSize: scale(13), lineHeight: scale(19.5) },
  row: { flexDirection: 'row', justifyContent: 'center' },
  button: { height: 36, borderRadius: 3, alignItems: 'center', justifyContent: 'center' },
  buttonInRow: { flex: 1 },
  third: { marginLeft: 8 },
  label: { fontSize: scale(15), fontFamily: Fonts.BOLD_FONT, color: Colors.cyanBlue },
  greenLabel: { color: readable(Colors.eucalyptus) },
  grayLabel: { color: Colors.gray20 },
});
