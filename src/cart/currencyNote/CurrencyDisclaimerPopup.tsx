import { useContext } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { TitleId } from '../../components/layers/LayerTitle';
import { disclaimerType } from '../../foundation/constants/commerce';
import { dismissPopup } from '../../foundation/popup';
import type { TextKey } from '../../foundation/texts/keys';
import { useTexts } from '../../foundation/texts/useTexts';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

export type DisclaimerType = keyof typeof disclaimerType;

const notes: Record<DisclaimerType, TextKey> = {
  [disclaimerType.DISCLAIMER_TYPE_CHECKOUT]: 'booking.checkout_currency_disclaimer',
  [disclaimerType.DISCLAIMER_TYPE_TRANSACTION]: 'booking.transaction_currency_disclaimer',
};

/** Says in the popup that prices in other currencies are a guide, and that đồng are paid. */
export default function CurrencyDisclaimerPopup({ type }: { type: DisclaimerType }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <View style={styles.card}>
      <Touchable style={styles.close} onPress={dismissPopup} accessibilityLabel={t('close')} testID="button-close">
        <Image source={Images.IC_CLOSE} style={styles.cross} />
      </Touchable>
      <Text nativeID={useContext(TitleId)} style={Fonts.text14}>
        {t(notes[type])}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: scale(20), paddingTop: scale(36) },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    padding: scale(8),
    paddingLeft: scale(20),
    paddingBottom: scale(20),
  },
  cross: { width: scale(16), height: scale(16) },
});
