import { StyleSheet, View } from 'react-native';
import VoucherRow from '../../cart/lineVouchers/VoucherRow';
import LineHead from '../../cart/personCart/LineHead';
import LinePrice from '../../cart/personCart/LinePrice';
import { serviceGroups } from '../../cart/serviceCart/serviceGroups';
import Text from '../../components/elements/Text';
import { linePrices } from '../../core/cart/lineLook';
import type { CartGroup, CartItem, CartVouchers } from '../../core/cart/records';
import type { cartTotals } from '../../core/money/cartTotals';
import { arrayFormat } from '../../foundation/formats/lists';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface PersonProps {
  group: CartGroup;
  currency: string;
  /** Where the cart doesn't hold in its lines what vouchers these could take. */
  listed?: CartVouchers['items'] | null;
}

/** What is bought for one person. */
export function PersonLines({ group, currency, listed }: PersonProps) {
  const { Fonts } = useTheme();
  return (
    <>
      {Boolean(group.name) && (
        <Text role="heading" aria-level={3} style={Fonts.text16Bold}>
          {group.name}
        </Text>
      )}
      {arrayFormat(group.items).map((line) => (
        <View key={line.id} style={styles.line}>
          <LineHead line={line}>
            <LinePrice {...linePrices(line, currency)} isAtEnd />
          </LineHead>
          <VoucherRow
            line={line}
            listed={listed === undefined ? undefined : (listed?.find(({ id }) => id === line.id)?.vouchers ?? null)}
          />
        </View>
      ))}
    </>
  );
}

interface ServiceProps {
  lines: readonly CartItem[];
  textOf: ReturnType<typeof cartTotals>['textOf'];
}

/** What is bought, where nobody has said for whom. */
export function ServiceLines({ lines, textOf }: ServiceProps) {
  const { Fonts } = useTheme();
  return serviceGroups(lines).map(({ lead, lineIds, amount, before }) => (
    <View key={lead.id} style={styles.line}>
      <LineHead line={lead}>
        <View style={styles.row}>
          <Text style={[Fonts.text14, Fonts.textDavyGrey]}>{`x ${lineIds.length}`}</Text>
          <LinePrice
            now={textOf(amount)}
            before={before === undefined ? undefined : textOf(before)}
            isAtEnd
            style={styles.price}
          />
        </View>
      </LineHead>
    </View>
  ));
}

const styles = StyleSheet.create({
  line: { marginTop: scale(12) },
  row: { flexDirection: 'row', alignItems: 'center' },
  price: { flex: 1, marginLeft: scale(12) },
});
