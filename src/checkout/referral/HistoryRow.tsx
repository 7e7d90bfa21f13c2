import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import type { ReferralHistoryEntry } from '../../core/payments/records';
import { ReferralRewardType, ReferralStatus } from '../../foundation/constants/commerce';
import { moneyText, readNumber } from '../../foundation/formats/missing';
import { useFormats } from '../../foundation/formats/useFormats';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { readable } from '../../foundation/theme/readable';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

/** One friend, known by the end of the number alone, with what the first order has brought. */
export default function HistoryRow({ entry }: { entry: ReferralHistoryEntry }) {
  const { t } = useTexts();
  const { formatDateDisplay } = useFormats();
  const { Fonts } = useTheme();
  const { state, created_at, last_change, total_paid, reward_type } = entry;
  const day = (date: string | undefined) => (date ? formatDateDisplay(date, false) : '');
  const isPaid = (readNumber(state) ?? 0) >= ReferralStatus.PAYMENT_FIRST_ORDER_SUCCESS;
  const isPending = state === ReferralStatus.PAYMENT_FIRST_ORDER;
  const colour = isPaid ? Colors.greenApple : isPending ? Colors.riskColor : Colors.davyGrey;
  const text = isPaid
    ? day(last_change)
    : isPending
      ? t('new_referral.payment_pending')
      : state === ReferralStatus.NO_ORDER && t('new_referral.no_order');
  const end = String(entry.referral_user?.userprofile?.phone ?? '').slice(-3);

  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <Text style={Fonts.text16Semi}>{`****\u00a0****\u00a0${end}`}</Text>
        <Text style={[Fonts.text16Semi, { color: readable(colour) }]}>
          {reward_type?.type === ReferralRewardType.DONATE && `${t('new_referral.donated')} `}
          {moneyText(total_paid, '\u00a0')}
          {readNumber(total_paid) !== undefined && (
            <Text style={[{ color: readable(colour) }, Fonts.text16Semi, styles.currency]}>{'đ'}</Text>
          )}
        </Text>
      </View>
      <View style={styles.line}>
        <Text style={[Fonts.text14, Fonts.textDavyGrey]}>{day(created_at)}</Text>
        <Text style={[Fonts.text14, Fonts.textDavyGrey]}>{text}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    justifyContent: 'center',
    minHeight: scale(68),
  },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  currency: { textDecorationLine: 'underline' },
});
