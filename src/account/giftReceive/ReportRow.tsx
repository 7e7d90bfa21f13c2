import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import Picture from '../../components/pictures/Picture';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { readable } from '../../foundation/theme/readable';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import type { ReportLook } from './ReportCard';

export default function ReportRow({ person, name, picture, availability, onPress }: ReportLook) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  return (
    <Touchable style={[styles.row, Common.shadowAround]} onPress={onPress} testID="gifted-report">
      <Picture source={picture} style={styles.picture} contentFit="cover" />
      <View style={styles.texts}>
        <Text nOfLines={2} style={Fonts.text16Semi}>
          {name}
        </Text>
        <Text nOfLines={1} style={[Fonts.text12, Fonts.textDardGray]}>
          {person}
        </Text>
        <View style={styles.foot}>
          <Text nOfLines={1} style={[Fonts.text12Semi, styles.availability]}>
            {availability}
          </Text>
          <Text style={[Fonts.text12Semi, Fonts.textlightBlue]}>{t('view')}</Text>
        </View>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    // As far in as the tickets of vouchers are drawn
    marginHorizontal: 6,
    marginTop: 10,
    minHeight: scale(100),
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  picture: { width: scale(100), borderTopLeftRadius: 10, borderBottomLeftRadius: 10 },
  texts: { flex: 1, paddingTop: 10, paddingHorizontal: 12 },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 'auto',
    paddingVertical: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.lightGray,
  },
  availability: { flex: 1, marginRight: 8, color: readable(Colors.eucalyptus) },
});
