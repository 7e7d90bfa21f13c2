import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import Sign from '../../../components/pictures/Sign';
import { phoneOf, phoneText } from '../../../core/advocate/leads';
import { orderDate, orderStateLook } from '../../../core/advocate/orders';
import type { AdvocateOrder } from '../../../core/advocate/records';
import { ADVOCATE_ORDER_STATE } from '../../../foundation/constants/commerce';
import { useFormats } from '../../../foundation/formats/useFormats';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

const icons: Record<number, () => ImageSourcePropType> = {
  [ADVOCATE_ORDER_STATE.DONE]: () => Images.ic_done_order,
  [ADVOCATE_ORDER_STATE.CANCEL]: () => Images.ic_cancel_order,
  [ADVOCATE_ORDER_STATE.FAIL]: () => Images.ic_failed_order,
};

interface Props {
  order: AdvocateOrder;
  onPress: (order: AdvocateOrder) => void;
}

export default function OrderRow({ order, onPress }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { formatDateDisplay } = useFormats();
  const { lead, state } = order;
  const { text } = orderStateLook(state);
  return (
    <Touchable style={styles.row} onPress={() => onPress(order)} testID="order-row">
      <View style={styles.words}>
        <Text nOfLines={1} style={Fonts.text16Semi}>
          {lead?.contact_name || t('name_is_not_available')}
        </Text>
        <Text nOfLines={1} style={[Fonts.text14, Fonts.textDimGray]}>
          {phoneText(lead && phoneOf(lead))}
        </Text>
      </View>
      <View style={styles.state}>
        <Text style={[Fonts.text12, Fonts.textDimGray]}>{formatDateDisplay(orderDate(order))}</Text>
        {state && text && (
          <Sign
            source={icons[state]?.() ?? Images.ic_pending_order}
            style={styles.icon}
            resizeMode="contain"
            alt={t(text)}
          />
        )}
      </View>
      <Image source={Images.IC_RIGHT_CHEVRON} style={styles.chevron} resizeMode="contain" alt="" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(68),
    marginHorizontal: percentOfWidth(5),
  },
  words: { flex: 1, marginRight: scale(12) },
  state: { alignItems: 'flex-end', gap: scale(4) },
  icon: { width: scale(20), height: scale(20) },
  chevron: { width: scale(12), height: scale(12), marginLeft: scale(12) },
});
