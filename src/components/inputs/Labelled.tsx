/*
 * Sets a name above whatever field it is given, with a star behind the name if the field is
 * required.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import Text from '../elements/Text';

interface Props {
  /**
   * Drawn as text and not linked to the child, so the child needs its own name for screen readers,
   * as `PhoneField` gives with `accessibilityLabel`.
   */
  label: string;
  /**
   * Adds the star and nothing else; whether a value is demanded is up to the form's check.
   */
  isRequired?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A field under its name. */
export default function Labelled({ label, isRequired = false, style, children }: Props) {
  const { Fonts } = useTheme();
  return (
    <View style={[styles.field, style]}>
      <Text style={[Fonts.text14, Fonts.textDimGray, styles.label]}>
        {label}
        {isRequired && <Text style={[Fonts.text14, styles.star]}>{' *'}</Text>}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { marginVertical: scale(4) },
  label: { marginBottom: 6 },
  star: { color: Colors.crimsonColor },
});
