import { ImageBackground, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import Picture from '../../components/pictures/Picture';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import { useNow } from '../../components/useNow';
import type { Voucher } from '../../core/payments/records';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { daysUsable } from '../../foundation/formats/daysLeft';
import { useFormats } from '../../foundation/formats/useFormats';
import { plainText } from '../../foundation/html/parseHtml';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { voucherName } from './voucherName';

interface Props {
  voucher: Voucher;
  /** What it saves here, written. */
  saving?: string;
  /** The way to another one. Without it the ticket is only looked at. */
  onChange?: () => void;
}

/** A voucher for an item: the one in its price, or one of those that it can be bought with. */
export default function VoucherTicket({ voucher, saving, onChange }: Props) {
  const { t } = useTexts();
  const { pluralizeString } = useFormats();
  const { Fonts } = useTheme();
  const { campaign, expired_at } = voucher;
  const days = daysUsable(expired_at, useNow(expired_at));
  return (
    <Touchable
      accessible={false}
      focusable={false}
      style={[styles.card, saving === undefined && styles.low]}
      onPress={onChange}
      eventName={AnalyticTracking.OPEN_VOUCHER_DETAIL}
      testID="applied-voucher"
    >
      <ImageBackground
        source={Images.BG_VOUCHER}
        resizeMode="stretch"
        style={styles.ticket}
        imageStyle={GlobalStyles.imageRemote}
      >
        <View style={saving === undefined ? styles.alone : styles.top}>
          <Picture
            source={campaign?.preview_image || Images.new_voucher}
            placeholder={Images.new_voucher}
            style={styles.picture}
          />
          <View style={styles.words}>
            {days !== undefined && (
              <Text nOfLines={1} style={[Fonts.text12, Fonts.textDavyGrey]}>
                {pluralizeString(days, 'new_referral.expired_in_day', 'new_referral.expired_in_days')}
              </Text>
            )}
            <Text nOfLines={onChange ? 1 : 2} style={Fonts.text14Semi}>
              {(!onChange && (campaign?.voucher_highlight || plainText(campaign?.highlight))) || voucherName(voucher)}
            </Text>
          </View>
        </View>
        {saving !== undefined && (
          <View style={styles.bottom}>
            <HtmlParagraph
              htmlContent={t('cart_and_shop.you_save', { value: saving })}
              FontStyle={Fonts.text14}
              containerStyle={styles.words}
            />
            <Touchable style={styles.change} onPress={onChange} testID="change-voucher">
              <Text style={[Fonts.text14Semi, styles.link]}>{t('change')}</Text>
            </Touchable>
          </View>
        )}
      </ImageBackground>
    </Touchable>
  );
}

const LOGO = scale(44);
/** The ticket's picture holds its shadow. */
const SHADOW = 6;

const styles = StyleSheet.create({
  card: { height: scale(124), marginHorizontal: -SHADOW },
  low: { height: scale(96) },
  ticket: { flex: 1, paddingHorizontal: scale(20) },
  top: { height: '65.6%', flexDirection: 'row', alignItems: 'center', paddingTop: 5 },
  alone: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  picture: { width: LOGO, height: LOGO, borderRadius: LOGO / 2, marginRight: scale(12) },
  words: { flex: 1 },
  bottom: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 7,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.lightGray,
  },
  change: { alignSelf: 'stretch', justifyContent: 'center', paddingLeft: scale(12) },
  link: { color: Colors.janitor },
});
