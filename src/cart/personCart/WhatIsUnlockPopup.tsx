import { Image, StyleSheet, View } from 'react-native';
import Touchable from '../../components/elements/Touchable';
import LayerTitle from '../../components/layers/LayerTitle';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import { dismissPopup } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

/** Explains why a test costs less than a new one: the content of a popup. */
export default function WhatIsUnlockPopup({ is_upgrade = false }: { is_upgrade?: boolean }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const text = is_upgrade
    ? t('cart_and_shop.upgrade_price_interpretative')
    : `<span class="semiBold">${t('cart_and_shop.unlock_price')}</span> ${t('cart_and_shop.unlock_price_is')}${t('cart_and_shop.unlock_price_interpretative')}`;
  return (
    <View style={styles.card}>
      <LayerTitle style={[Fonts.text20Semi, Fonts.textCenter, styles.title]}>
        {t(is_upgrade ? 'cart_and_shop.what_is_upgrade_price' : 'cart_and_shop.what_is_unlock_price')}
      </LayerTitle>
      <HtmlParagraph htmlContent={text} />
      <Touchable style={styles.close} onPress={dismissPopup} accessibilityLabel={t('close')} testID="close-popup">
        <Image source={Images.IC_CLOSE} style={styles.cross} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: scale(20), paddingTop: scale(28) },
  title: { marginBottom: scale(12), marginHorizontal: scale(28) },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: scale(44),
    height: scale(44),
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: { width: scale(16), height: scale(16) },
});
