/*
 * Frames a section of the stroke report in a bordered white card, with an optional heading above
 * the children. The heading has level 2, so headings inside a card belong at level 3. SIDE is both
 * exported and used as the card's side padding, so widths reckoned from it follow the card.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

/** Inside the cards. */
export const SIDE = percentOfWidth(3.2);

/** A part of the stroke report. */
export default function StrokeCard({ title, children }: { title?: string; children: ReactNode }) {
  const { Fonts } = useTheme();
  // With no title the children start right at the top padding, as in TVasoSuggestionView.
  return (
    <View style={styles.card}>
      {title && (
        <Text role="heading" aria-level={2} style={[Fonts.text20Semi, styles.title]}>
          {title}
        </Text>
      )}
      {children}
    </View>
  );
}

/**
 * Margins of 5 and padding of 3.2 on both sides leave the content 100 - 10 - 6.4 = 83.6 per cent
 * of the width, less the borders.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: percentOfWidth(5),
    marginBottom: scale(20),
    paddingVertical: scale(16),
    paddingHorizontal: SIDE,
    borderWidth: 1,
    borderColor: Colors.brightGray,
    borderRadius: scale(8),
    backgroundColor: Colors.white,
  },
  title: { marginBottom: scale(12), color: Colors.rhino1 },
});
