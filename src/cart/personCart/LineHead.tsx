import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Picture from '../../components/pictures/Picture';
import { lineKind, lineName, linePicture } from '../../core/cart/lineLook';
import type { CartItem } from '../../core/cart/records';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  line: CartItem;
  /** Below the title. */
  children?: ReactNode;
}

/** What a line of a cart is for: picture and title. */
export default function LineHead({ line, children }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const kind = lineKind(line);
  const reports = line.product?.limit_report;
  return (
    <View style={styles.row}>
      <Picture source={linePicture(line)} style={styles.picture} />
      <View style={styles.words}>
        <Text nOfLines={2} style={Fonts.text16}>
          {kind ? `${t(kind)} ${lineName(line)}` : lineName(line)}
        </Text>
        {Boolean(reports) && (
          <Text style={[Fonts.text14, Fonts.textDavyGrey]}>{`${t('booking.number_of_consulting')}${reports}`}</Text>
        )}
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  picture: {
    width: scale(50),
    height: scale(50),
    marginRight: scale(12),
    borderRadius: scale(5),
    backgroundColor: Colors.brilliantWhite,
  },
  words: { flex: 1 },
});
