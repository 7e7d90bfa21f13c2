import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import TextViewMore from '../../../components/elements/TextViewMore';
import { type OrderRow, orderRows, orderTotal, profilesOf } from '../../../core/advocate/orders';
import type { AdvocateOrder } from '../../../core/advocate/records';
import { moneyText } from '../../../foundation/formats/missing';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors, themeColors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  order: AdvocateOrder;
  /** Nothing but the lines and what they cost: no persons, no address, no note. */
  isPlain?: boolean;
  /** Of the note, before it can be opened. */
  noteLines?: number;
}

/** What an order buys for whom, and what it costs. */
export default function OrderItemsCard({ order, isPlain = false, noteLines = 5 }: Props) {
  const { t } = useTexts();
  const { Fonts, Common } = useTheme();
  const profiles = profilesOf(order);
  const { delivery_address, payment_note } = order;

  return (
    <View style={[Common.shadowReport, styles.card]} testID="order-items">
      {profiles.map(({ name, items }, index) => (
        <View key={index}>
          {!isPlain && (
            <View style={styles.band}>
              <Image source={Images.IC_TAB_USER_ADVOCATE} style={styles.person} resizeMode="contain" alt="" />
              <Text nOfLines={1} style={[Fonts.text14Semi, styles.name]}>
                {name}
              </Text>
            </View>
          )}
          <View style={isPlain ? undefined : styles.lines}>
            {orderRows(items).map((row, place) => (
              <OrderLine key={place} {...row} isPlain={isPlain} />
            ))}
          </View>
        </View>
      ))}
      <View style={[styles.total, profiles.length > 0 && styles.line]}>
        <Text style={[Fonts.text16Semi, styles.label]}>{t('total')}</Text>
        <Text style={Fonts.text24Semi}>{moneyText(orderTotal(profiles))}</Text>
      </View>
      {!isPlain && Boolean(delivery_address) && (
        <Text style={[Fonts.text14, styles.detail]}>
          <Text style={[Fonts.text14, Fonts.textDimGray]}>{`${t('delivery_address')}: `}</Text>
          {delivery_address}
        </Text>
      )}
      {!isPlain && Boolean(payment_note) && (
        <View style={styles.detail}>
          <TextViewMore numberOfLines={noteLines} textStyle={[Fonts.text14, styles.note]}>
            <Text style={[Fonts.text14, Fonts.textDimGray]}>{`${t('affiliate.note')}: `}</Text>
            {payment_note}
          </TextViewMore>
        </View>
      )}
    </View>
  );
}

function OrderLine({ count, isUnlock, service, amount, isPlain }: OrderRow & { isPlain: boolean }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const name = isPlain ? service?.name : service?.display_name || service?.name;
  return (
    <View style={styles.row}>
      <Text nOfLines={2} style={[Fonts.text16, styles.service]}>
        <Text style={[Fonts.text16, Fonts.textDimGray]}>{`${count} x `}</Text>
        {isUnlock && !isPlain ? `${t('unlock')} ${name}` : name}
      </Text>
      <Text style={Fonts.text16Semi}>{moneyText(amount, ' đ')}</Text>
    </View>
  );
}

const SIDE = scale(18);

const styles = StyleSheet.create({
  card: { paddingBottom: scale(12), borderRadius: scale(10), backgroundColor: Colors.white, overflow: 'hidden' },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scale(40),
    paddingHorizontal: SIDE,
    backgroundColor: themeColors.brilliantWhite,
  },
  person: { width: scale(16), height: scale(16), marginRight: scale(12) },
  name: { flex: 1 },
  lines: { paddingVertical: scale(6) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(40),
    paddingVertical: scale(6),
    paddingHorizontal: SIDE,
    gap: scale(12),
  },
  service: { flex: 1 },
  total: { flexDirection: 'row', alignItems: 'center', minHeight: scale(56), paddingHorizontal: SIDE },
  line: { borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
  label: { flex: 1 },
  detail: { marginTop: scale(4), marginHorizontal: SIDE, lineHeight: scale(22) },
  note: { lineHeight: scale(22) },
});
