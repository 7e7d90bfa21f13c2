/*
 * Draws a voucher as a ticket with a radio button or a check mark beside it, and derives its
 * title, the days left and the amount saved from the record. It holds no choice itself: the ticket
 * and the mark both call `onPress`, and the result comes back as `isChosen`. The campaign's type
 * decides between radio and checkbox unless the caller does, and the clock of `useNow` keeps the
 * days current while the page stays open.
 */
import { Image, ImageBackground, StyleSheet, View } from 'react-native';
import type { Voucher } from '../../core/payments/records';
import { useMultiCurrency } from '../../core/session/useMultiCurrency';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { ApplyVoucherType } from '../../foundation/constants/commerce';
import { daysUsable } from '../../foundation/formats/daysLeft';
import { useFormats } from '../../foundation/formats/useFormats';
import { plainText } from '../../foundation/html/parseHtml';
import { getFormattedPriceByCurrency, shownCurrency } from '../../foundation/prices';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { Images } from '../../foundation/theme/Images';
import { readable } from '../../foundation/theme/readable';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import RadioButton from '../choices/RadioButton';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';
import Picture from '../pictures/Picture';
import { useNow } from '../useNow';

interface Props {
  /**
   * Its title is the first of these that isn't empty: `name`, the campaign's voucher highlight,
   * its highlight freed of markup, its voucher title, its name, and at last the voucher's own
   * code. A voucher without a campaign thus still has something to show.
   */
  voucher: Voucher;
  isChosen: boolean;
  /**
   * Called by two touch areas, the ticket and the mark, for choosing and for taking back alike;
   * the caller decides which it is.
   */
  onPress: () => void;
  /** What it saves here, written; absent: what the voucher says itself. */
  saving?: string;
  /** Absent: what a voucher of a cart's line is called. */
  name?: string;
  /** One of several, of which only one can be chosen. Absent: so for vouchers that apply alone. */
  isSingle?: boolean;
}

/** A voucher that can be chosen, with its mark beside it. `VoucherItem` is the ticket of lists. */
export default function VoucherChoice({ voucher, isChosen, onPress, saving, name, isSingle }: Props) {
  const { t } = useTexts();
  const { pluralizeString } = useFormats();
  const { Fonts } = useTheme();
  const currencyCode = useMultiCurrency();
  // `value_by_currencies` has to stand before the line that uses it as a default, because defaults
  // are worked out from left to right. It steps in only when the other amount is undefined, not
  // when it is null.
  const {
    campaign,
    expired_at,
    value_by_currencies,
    voucher_amount_by_currencies: prices = value_by_currencies,
  } = voucher;
  // A voucher without a campaign, or with a type that isn't known here, counts as one that applies
  // alone.
  const isAlone = campaign?.apply_voucher_type !== ApplyVoucherType.CAN_APPLY_WITH_OTHER_CAMPAIGN;
  // With `??` a given `false` holds: the voucher then gets a checkbox even if it applies alone.
  // The 'x1' on the ticket goes by `isAlone`, so this choice doesn't touch it.
  const isRadio = isSingle ?? isAlone;
  // `useNow` gives a new time when the day begins or the user comes back, so a page left open
  // overnight counts its days anew. If there is no number of days, an empty text is drawn all the
  // same: it fills the row and keeps 'x1' at the right edge.
  const days = daysUsable(expired_at, useNow(expired_at));
  // The voucher's own amount is worked out only when the caller gives no `saving`. `shownCurrency`
  // gets the same prices that are then formatted, so the currency is picked with a view to what
  // this voucher has.
  const amount =
    saving ?? getFormattedPriceByCurrency({ prices, currencyCode: shownCurrency({ prices, currencyCode }) });

  // The ticket carries the role, the checked state and the test's identifier. The mark does the
  // same on a press but is kept from screen readers and from the keyboard's focus; otherwise each
  // voucher would be met twice.
  return (
    <View style={styles.row}>
      <Touchable
        style={styles.card}
        onPress={onPress}
        role={isRadio ? 'radio' : 'checkbox'}
        aria-checked={isChosen}
        eventName={AnalyticTracking.OPEN_VOUCHER_DETAIL}
        testID={`voucher-${voucher.id}`}
      >
        <ImageBackground
          source={Images.BG_VOUCHER}
          resizeMode="stretch"
          style={styles.ticket}
          imageStyle={GlobalStyles.imageRemote}
        >
          <View style={styles.top}>
            <Picture
              source={campaign?.preview_image || Images.new_voucher}
              placeholder={Images.new_voucher}
              style={styles.picture}
            />
            <View style={styles.words}>
              <View style={styles.head}>
                <Text nOfLines={1} style={[Fonts.text12, Fonts.textDavyGrey, styles.days]}>
                  {days === undefined
                    ? ''
                    : pluralizeString(days, 'new_referral.expired_in_day', 'new_referral.expired_in_days')}
                </Text>
                {isAlone && !campaign?.is_infinite_voucher && (
                  <Text style={[Fonts.text12Semi, styles.count]}>{'x1'}</Text>
                )}
              </View>
              <Text nOfLines={2} style={Fonts.text14Semi}>
                {name ||
                  campaign?.voucher_highlight ||
                  plainText(campaign?.highlight) ||
                  campaign?.voucher_title ||
                  campaign?.name ||
                  voucher.code}
              </Text>
            </View>
          </View>
          <View style={styles.bottom}>
            {Boolean(amount) && (
              <Text nOfLines={1} style={Fonts.text14}>
                {`${t('cart_and_shop.you_save_2')} `}
                <Text style={[Fonts.text14Semi, styles.saving]}>{amount}</Text>
              </Text>
            )}
          </View>
        </ImageBackground>
      </Touchable>
      <Touchable accessible={false} focusable={false} style={styles.mark} onPress={onPress}>
        {isRadio ? (
          <RadioButton isSelect={isChosen} style={styles.radio} />
        ) : (
          <Image source={isChosen ? Images.IC_CHECKED_2 : Images.IC_CHECK_2} style={styles.check} alt="" />
        )}
      </Touchable>
    </View>
  );
}

/**
 * The picture's side; half of it as the radius makes the picture round.
 */
const LOGO = scale(44);
/** The ticket's picture holds its shadow. */
const SHADOW = 6;

/**
 * The card needs its fixed height, as `top` takes a share of it: of 124, 65.6% is about 81, which
 * leaves some 43 for `bottom`, less its margin of 7. The row is drawn to the left by the shadow,
 * so that the ticket's visible edge and not its shadow lines up with what is above. `mark` is 44
 * wide and at least as high, although the check is only 20, to be easy to hit. The background of
 * `count` stands twice, as `readable` gets it too: change both together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginLeft: -SHADOW },
  card: { flex: 1, height: scale(124) },
  ticket: { flex: 1, paddingHorizontal: scale(20) },
  // Down to the notches of the ticket
  top: { height: '65.6%', flexDirection: 'row', alignItems: 'center', paddingTop: 5 },
  picture: { width: LOGO, height: LOGO, borderRadius: LOGO / 2, marginRight: scale(12) },
  words: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'center' },
  days: { flex: 1 },
  count: {
    paddingHorizontal: 8,
    borderRadius: 10,
    overflow: 'hidden',
    color: readable(Colors.greenApple, '#e1f2dd'),
    backgroundColor: '#e1f2dd',
  },
  bottom: {
    flex: 1,
    justifyContent: 'center',
    marginBottom: 7,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.lightGray,
  },
  saving: { color: Colors.japaneseLaurel },
  mark: { width: scale(44), minHeight: scale(44), alignItems: 'flex-end', justifyContent: 'center' },
  radio: { marginRight: 0 },
  check: { width: scale(20), height: scale(20) },
});
