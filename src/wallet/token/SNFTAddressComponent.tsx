import { Image, StyleSheet, View } from 'react-native';
import { useCopied } from '../../components/copy/useCopied';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { MISSING, shortened } from './shortened';

/** An address on the blockchain, which is copied whole. */
export default function SNFTAddressComponent({ text = '' }: { text?: string }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { isCopied, copy } = useCopied();
  return (
    <View style={styles.chip}>
      <Text style={Fonts.text14}>{text ? shortened(text, 30, 8, 8) : MISSING}</Text>
      {Boolean(text) && !isCopied && (
        <Touchable
          style={styles.button}
          onPress={() => copy(text)}
          eventName={AnalyticTracking.myWallet.CLICK_COPY_SNFT_ADDRESSS}
          accessibilityLabel={`${t('copy')}: ${text}`}
          testID="copy-address"
        >
          <Image source={Images.COPY_ICON} tintColor={Colors.janitor} style={styles.icon} resizeMode="contain" alt="" />
        </Touchable>
      )}
      {isCopied && (
        <View style={styles.copied} role="status">
          <Image source={Images.icon_select} tintColor={Colors.eucalyptus} style={styles.tick} alt="" />
          <Text style={[Fonts.text14, Fonts.textDavyGrey]}>{t('copied')}</Text>
        </View>
      )}
    </View>
  );
}

const FINGER = scale(44);
const HEIGHT = scale(36);

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    height: HEIGHT,
    paddingHorizontal: scale(12),
    borderWidth: 1,
    borderColor: Colors.lightGray,
    borderRadius: scale(5),
  },
  button: {
    width: FINGER,
    height: FINGER,
    marginRight: -scale(12),
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { width: scale(18), height: scale(18) },
  copied: { flexDirection: 'row', alignItems: 'center', marginLeft: scale(4) },
  tick: { width: scale(24), height: scale(24) },
});
