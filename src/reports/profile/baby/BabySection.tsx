/*
 * Puts a second-level heading above its children and a wide gap above both, so that the parts of
 * the baby report are spaced alike. It sets no side padding; that is left to whoever places it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

/** A part of the baby report. */
export default function BabySection({ title, children }: { title: string; children: ReactNode }) {
  const { Fonts } = useTheme();
  return (
    <View style={styles.section}>
      <Text role="heading" aria-level={2} style={[Fonts.text20Bold, styles.title]}>
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ section: { marginTop: scale(60) }, title: { marginBottom: scale(16) } });
