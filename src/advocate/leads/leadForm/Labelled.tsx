import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import { Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  label: string;
  isRequired?: boolean;
  children: ReactNode;
}

/** A field under its name. */
export default function Labelled({ label, isRequired = false, children }: Props) {
  const { Fonts } = useTheme();
  return (
    <View style={styles.field}>
      <Text style={[Fonts.text14, Fonts.textDimGray, styles.label]}>
        {label}
        {isRequired && <Text style={[Fonts.text14, styles.star]}>{' *'}</Text>}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { marginTop: scale(4), marginBottom: scale(4) },
  label: { marginBottom: 6 },
  star: { color: Colors.crimsonColor },
});
