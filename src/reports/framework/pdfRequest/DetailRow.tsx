import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  label: string;
  value: string | undefined;
  onPress: () => void;
}

/** One thing to check before the report leaves, and the way to change it. */
export default function DetailRow({ label, value, onPress }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <Touchable style={styles.row} onPress={onPress} accessibilityHint={t('update')}>
      <View style={styles.words}>
        <Text style={[Fonts.text12, Fonts.textDavyGrey]}>{label}</Text>
        <Text nOfLines={2} style={Fonts.text16Semi}>
          {value || t('profilePage.need_update')}
        </Text>
      </View>
      <Image source={Images.IC_EDIT} tintColor={Colors.lightBlue} resizeMode="contain" style={styles.pencil} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(72),
    marginTop: scale(12),
    padding: scale(16),
    borderRadius: scale(10),
    backgroundColor: Colors.azure,
  },
  words: { flex: 1 },
  pencil: { width: scale(18), height: scale(18), marginLeft: scale(12) },
});
