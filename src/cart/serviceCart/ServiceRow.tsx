import { Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { moneyText } from '../../foundation/formats/missing';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import LineButtons from '../personCart/LineButtons';
import LinePrice from '../personCart/LinePrice';
import type { ServiceGroup } from './serviceGroups';

interface Props {
  group: ServiceGroup;
  hasLine: boolean;
  onMore: () => void;
  onLess: () => void;
  onRemove: () => void;
}

/** One test in the cart, with its number. */
export default function ServiceRow({ group, hasLine, onMore, onLess, onRemove }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { lead, name, isUnlock, lineIds, vouchers } = group;
  const eventParams = { id: lead.id, name };

  return (
    <View style={[styles.group, hasLine && styles.parted]} testID={`cart-service-${lead.test_category?.id}`}>
      <Text nOfLines={2} style={Fonts.text16Semi}>
        {isUnlock ? `${t('unlock')} ${name}` : name}
      </Text>
      {isUnlock && Boolean(lead.unlock_customer?.name) && (
        <Text nOfLines={1} style={[Fonts.text14, Fonts.textDavyGrey]}>
          {`${t('for')} ${lead.unlock_customer?.name}`}
        </Text>
      )}
      <View style={styles.row}>
        {!isUnlock && (
          <LineButtons
            name={name}
            count={lineIds.length}
            remove={{ onPress: onLess, eventName: AnalyticTracking.modalCart.CLICK_SUBTRACT_ITEM_CART, eventParams }}
            add={{ onPress: onMore, eventName: AnalyticTracking.advocate.ADD_QUANTITY_ITEM_IN_CART, eventParams }}
          />
        )}
        <LinePrice
          now={moneyText(group.amount)}
          before={group.before === undefined ? undefined : moneyText(group.before)}
          isAtEnd
          style={styles.price}
        />
      </View>
      <View style={styles.row}>
        <View style={styles.note}>
          {vouchers && (
            <HtmlParagraph
              htmlContent={t('cart_and_shop.voucher_applied_and_saved', {
                value: vouchers.count,
                value2: moneyText(vouchers.saving),
              })}
              FontStyle={styles.noteText}
            />
          )}
        </View>
        <Touchable
          style={styles.trash}
          onPress={onRemove}
          accessibilityLabel={`${t('remove')}, ${name}`}
          eventName={AnalyticTracking.advocate.CLICK_DELETE_ICON_IN_CART}
          eventParams={eventParams}
          testID="remove-service"
        >
          <Image source={Images.ICON_TRASH} style={styles.icon} alt="" />
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  group: { paddingVertical: scale(12) },
  parted: { borderBottomWidth: 1, borderBottomColor: Colors.whisperGrey },
  row: { flexDirection: 'row', alignItems: 'center', marginTop: scale(8) },
  price: { flex: 1, marginLeft: scale(12) },
  note: { flex: 1, marginRight: scale(12) },
  noteText: { fontSize: scale(14), lineHeight: scale(20) },
  trash: {
    width: scale(44),
    height: scale(44),
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: -scale(12),
  },
  icon: { width: scale(18), height: scale(18), resizeMode: 'contain' },
});
