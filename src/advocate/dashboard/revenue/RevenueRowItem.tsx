import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import type { RevenueRow } from '../../../core/advocate/records';
import { ifKnown, moneyText } from '../../../foundation/formats/missing';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { rowName } from './breakdown';
import MiniColumnChart from './MiniColumnChart';

interface Props {
  row: RevenueRow;
  showsOrders: boolean;
  onPress: (row: RevenueRow) => void;
}

/** A branch, an advocate or a lead with what came from there. */
export default function RevenueRowItem({ row, showsOrders, onPress }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <Touchable style={styles.row} onPress={() => onPress(row)} testID="revenue-row">
      <Text nOfLines={2} style={[Fonts.text16Semi, styles.name]}>
        {rowName(row) || t('name_is_not_available')}
      </Text>
      <View style={styles.figure}>
        <Text style={Fonts.text16Semi}>
          {showsOrders ? ifKnown(row.total_orders, String) : moneyText(row.total_revenue, ' đ')}
        </Text>
        {!showsOrders && <MiniColumnChart history={row.revenue_history_data} />}
      </View>
      <Image source={Images.IC_RIGHT_CHEVRON} style={styles.arrow} resizeMode="contain" alt="" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(76),
    marginHorizontal: percentOfWidth(5),
    paddingVertical: scale(8),
  },
  name: { flex: 1, marginRight: scale(12) },
  figure: { alignItems: 'flex-end' },
  arrow: { width: scale(12), height: scale(12), marginLeft: scale(12) },
});
