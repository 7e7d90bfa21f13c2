import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import Text from '../elements/Text';

interface Props {
  title: string;
  /** The space above it follows from its place: a report has more of it, a card none. */
  place?: keyof typeof ABOVE;
  /** Stands at the right edge: a link, as a rule. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const ABOVE = { page: scale(28), report: scale(40), card: 0 };

/** The heading of a part of a page or of a card. */
export default function SectionTitle({ title, place = 'page', children, style }: Props) {
  const { Fonts } = useTheme();
  return (
    <View style={[styles.row, { marginTop: ABOVE[place] }, style]}>
      <Text
        role="heading"
        aria-level={2}
        style={[place === 'card' ? Fonts.text18Semi : Fonts.text20Semi, styles.title]}
      >
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12), marginBottom: scale(12) },
  title: { flex: 1 },
});
