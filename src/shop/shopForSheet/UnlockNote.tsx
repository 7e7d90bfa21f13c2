import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import type { EventParams } from '../../foundation/logEvent';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  price: string;
  /** For whom the price is, after "… (Unlock price)". */
  text: string;
  eventParams: EventParams;
}

/** Why a second test of the same person costs less. */
export default function UnlockNote({ price, text, eventParams }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.box}>
      <Text style={[Fonts.text14, styles.text]}>
        <Text style={Fonts.text14Semi}>{`${price} (${t('cart_and_shop.unlock_price')}) `}</Text>
        {text}
      </Text>
      {isOpen && (
        <HtmlParagraph
          htmlContent={t('cart_and_shop.unlock_price_interpretative')}
          FontStyle={[Fonts.text14, styles.text]}
          containerStyle={styles.more}
        />
      )}
      <Touchable
        style={styles.link}
        onPress={() => setOpen(!isOpen)}
        aria-expanded={isOpen}
        eventName={AnalyticTracking.shopV2.SHOW_WHAT_IS_UNLOCK}
        eventParams={{ ...eventParams, expand: !isOpen }}
        testID="unlock-note"
      >
        <Text style={[Fonts.text14Semi, styles.words]}>{t(isOpen ? 'collapse' : 'see_more')}</Text>
        <Image
          source={Images.IC_DOWN_CHEVRON}
          resizeMode="contain"
          tintColor={Colors.janitor}
          style={[styles.chevron, isOpen && styles.up]}
        />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginTop: scale(12),
    paddingHorizontal: scale(12),
    paddingTop: scale(12),
    borderWidth: 1,
    borderColor: Colors.greenApple,
    borderRadius: scale(8),
    backgroundColor: Colors.honeydew,
  },
  text: { lineHeight: scale(21) },
  more: { marginTop: scale(8) },
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: scale(6), minHeight: scale(40) },
  words: { color: Colors.janitor },
  chevron: { width: scale(10), height: scale(10) },
  up: { transform: [{ rotate: '180deg' }] },
});
