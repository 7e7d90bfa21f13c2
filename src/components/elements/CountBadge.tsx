import { StyleSheet } from 'react-native';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Fonts } from '../../foundation/theme/Fonts';
import Text from './Text';

/** The number over an icon. Whatever is pressed there says it too. */
export default function CountBadge({ count }: { count: number }) {
  return (
    <Text aria-hidden style={styles.badge}>
      {count}
    </Text>
  );
}

const SIZE = 14;

const styles = StyleSheet.create({
  badge: {
    minWidth: SIZE,
    height: SIZE,
    paddingTop: 0,
    paddingHorizontal: 3,
    borderRadius: SIZE / 2,
    overflow: 'hidden',
    textAlign: 'center',
    fontFamily: Fonts.SEMI_BOLD_FONT,
    fontSize: 10,
    lineHeight: SIZE,
    color: Colors.white,
    backgroundColor: Colors.lightBlue,
  },
});
