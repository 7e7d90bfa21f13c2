import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import Text from '../../components/elements/Text';
import type { Appointment } from '../../core/booking/records';
import { sessionNames } from '../../core/booking/sessionNames';
import { useTexts } from '../../foundation/texts/useTexts';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  session: Appointment;
  style?: StyleProp<TextStyle>;
  isNameSemi?: boolean;
}

/** "For Lê Hoài An and 2 others": a long name is cut, the number never. */
export default function ForWhom({ session, style, isNameSemi }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { name, others } = sessionNames(session);
  if (!name) return null;
  return (
    <View style={styles.row}>
      <Text nOfLines={1} style={[Fonts.text14, style, styles.name]}>
        {`${t('for')} `}
        <Text style={[isNameSemi ? Fonts.text14Semi : Fonts.text14, style]}>{name}</Text>
      </Text>
      {others > 0 && <Text style={[Fonts.text14, style]}>{t('booking.and_others', { value: others })}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', marginTop: scale(2) }, name: { flexShrink: 1 } });
