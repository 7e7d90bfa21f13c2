import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { optionName } from '../../cart/purchaseOption/PurchaseOption';
import Card from '../../components/elements/Card';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import SectionTitle from '../../components/titles/SectionTitle';
import type { Cart, CartGroup, CartItem, CartVouchers } from '../../core/cart/records';
import { sumOf } from '../../core/money/cartArithmetic';
import type { cartTotals } from '../../core/money/cartTotals';
import { useMultiCurrency } from '../../core/session/useMultiCurrency';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { purchaseMethod } from '../../foundation/constants/commerce';
import { capitalizeFirstLetter } from '../../foundation/formats/words';
import { Currency } from '../../foundation/prices';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import AmountRow from './AmountRow';
import { PersonLines, ServiceLines } from './OrderLines';
import TotalPrice from './TotalPrice';
import WalletPart from './WalletPart';

interface Props {
  cart: Pick<Cart, 'purchase_method'>;
  lines: readonly CartItem[];
  /** By person; absent where the cart isn't held so. */
  groups?: readonly CartGroup[];
  totals: ReturnType<typeof cartTotals>;
  /** Per cent off the first order. */
  rewardRate: number;
  /** Where the cart doesn't hold in its lines what vouchers these could take. */
  listed?: CartVouchers['items'] | null;
  /** Rewards in the wallet, for whoever may pay with them. Those that come late are offered elsewhere. */
  wallet?: { balance: number; onUse: (amount: number) => void; isLate: boolean };
  /** A cart that others have filled can't be changed here. */
  onEdit?: () => void;
  /** Only for whoever may pay a part later. */
  onOption?: () => void;
}

/** The order: what is bought, and what it comes to. */
export default function OrderProduct(props: Props) {
  const { cart, lines, groups, totals, rewardRate, listed, wallet, onEdit, onOption } = props;
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const isInDollars = useMultiCurrency() === Currency.USD;
  const [isWalletOpen, setWalletOpen] = useState(false);
  const { subtotal, reward, fromBalance = 0, payable, textOf, currency } = totals;
  const value = sumOf(lines, ({ new_purchase_amount }) => new_purchase_amount);
  const vouchers = sumOf(lines, ({ voucher_extra_data }) => voucher_extra_data?.voucher_amount ?? 0);
  // What reward and wallet pay now is no debt
  const rest =
    value === undefined || subtotal === undefined ? undefined : Math.max(value - subtotal - (vouchers ?? 0), 0);
  const isSplit = cart.purchase_method === purchaseMethod.pay20;

  return (
    <Card>
      <SectionTitle place="card" title={t('your_order')} style={styles.title}>
        {onEdit && (
          <Touchable
            style={styles.link}
            onPress={onEdit}
            eventName={AnalyticTracking.payment.CLICK_SHOW_MODAL_EDIT_CART}
            testID="edit-order"
          >
            <Text style={[Fonts.text14Semi, styles.linkText]}>{capitalizeFirstLetter(t('edit'))}</Text>
          </Touchable>
        )}
      </SectionTitle>

      {groups ? (
        groups.map((group, place) => (
          <View key={group.id ?? 'nobody'} style={place > 0 && styles.part}>
            <PersonLines group={group} currency={currency} listed={listed} />
          </View>
        ))
      ) : (
        <ServiceLines lines={lines} textOf={textOf} />
      )}

      <View style={styles.part}>
        {onOption && (
          <View style={[styles.row, styles.option]}>
            <Text style={[Fonts.text14, Fonts.textDavyGrey, styles.words]}>{t('my_wallet.payment_option')}</Text>
            <Touchable style={styles.link} onPress={onOption} testID="purchase-option">
              <Text style={[Fonts.text16Semi, styles.linkText]}>{t(optionName(cart.purchase_method))}</Text>
            </Touchable>
          </View>
        )}
        {(rewardRate > 0 || fromBalance > 0) && <AmountRow label={t('subtotal')} amount={textOf(subtotal)} />}
        {rewardRate > 0 && (
          <AmountRow
            label={
              <HtmlParagraph
                htmlContent={t('new_referral.reward_off', { reward_rate: rewardRate })}
                FontStyle={styles.label}
              />
            }
            amount={textOf(reward)}
            amountStyle={styles.saving}
          />
        )}
        {fromBalance > 0 && (
          <Touchable onPress={() => setWalletOpen(true)} testID="change-wallet">
            <AmountRow
              label={`${t('new_referral.pay_with_referral_reward')} (${t('edit')})`}
              amount={textOf(fromBalance)}
              amountStyle={styles.saving}
            />
          </Touchable>
        )}
        <TotalPrice
          payable={textOf(payable)}
          later={isSplit ? { value: textOf(value), rest: textOf(rest) } : undefined}
        />
        {isInDollars && (
          <View style={[styles.row, styles.note]}>
            <Image source={Images.IC_INFO} style={styles.info} alt="" />
            <Text style={[Fonts.text14, Fonts.textDavyGrey, styles.words]}>
              {t('booking.checkout_currency_disclaimer')}
            </Text>
          </View>
        )}
        {wallet && (!wallet.isLate || isWalletOpen) && (
          <WalletPart {...wallet} totals={totals} isOpen={isWalletOpen} setOpen={setWalletOpen} />
        )}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: scale(8) },
  row: { flexDirection: 'row', alignItems: 'center' },
  link: { minHeight: scale(44), justifyContent: 'center' },
  linkText: { color: Colors.janitor },
  part: { marginTop: scale(16), paddingTop: scale(12), borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
  words: { flex: 1 },
  option: { minHeight: scale(44) },
  label: { fontSize: scale(14), color: Colors.davyGrey },
  saving: { color: Colors.japaneseLaurel },
  note: {
    marginTop: scale(8),
    padding: scale(12),
    borderWidth: 1,
    borderColor: Colors.lightGray,
    borderRadius: scale(8),
  },
  info: { width: scale(16), height: scale(16), marginRight: scale(8) },
});
