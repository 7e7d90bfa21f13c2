import { Image, StyleSheet } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

/** Looks like a field, and opens the search. */
export default function SearchButton({ onPress }: { onPress: () => void }) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  return (
    <Touchable style={styles.field} onPress={onPress} testID="open-search">
      <Image source={Images.IC_SEARCH} resizeMode="contain" style={Common.image.icon16} />
      <Text style={[Fonts.text14, styles.text]}>{t('search_products')}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(10),
    height: 44,
    paddingHorizontal: 14,
    borderRadius: scale(8),
    backgroundColor: Colors.white,
  },
  text: { color: Colors.dimGray },
});
