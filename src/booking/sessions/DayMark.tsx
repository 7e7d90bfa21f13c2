import type { StyleProp, TextStyle } from 'react-native';
import Text from '../../components/elements/Text';
import { useFormats } from '../../foundation/formats/useFormats';
import { useTheme } from '../../foundation/theme/useTheme';

/** The month over the day, as on a calendar. */
export default function DayMark({ date, style }: { date: string | undefined; style?: StyleProp<TextStyle> }) {
  const { Fonts } = useTheme();
  const { dateFormat } = useFormats();
  return (
    <>
      <Text style={[Fonts.text12, style]}>{dateFormat(date, 'MMM').toUpperCase()}</Text>
      <Text style={[Fonts.text18Semi, style]}>{dateFormat(date, 'D')}</Text>
    </>
  );
}
