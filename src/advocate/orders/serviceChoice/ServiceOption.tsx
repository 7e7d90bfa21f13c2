import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable, { type TouchableProps } from '../../../components/elements/Touchable';
import { useLeadGroup } from '../../../core/advocate/access';
import type { OrderableService } from '../../../core/advocate/records';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { leadDefinitionGroup } from '../../../foundation/constants/leads';
import { moneyText } from '../../../foundation/formats/missing';
import { themeColors } from '../../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props extends Omit<TouchableProps, 'children' | 'style'> {
  service: OrderableService;
  isUnlock: boolean;
  isChosen?: boolean;
  /** At the right: a mark or a link. */
  children?: ReactNode;
}

/** A test that can be ordered, with what it costs here. */
export default function ServiceOption({ service, isUnlock, isChosen = false, children, ...press }: Props) {
  const { Fonts } = useTheme();
  const isOfBank = useLeadGroup() === leadDefinitionGroup.VOZ;
  const { name, display_name, voz_display_name, unlock_price, new_purchase_price } = service;
  return (
    <Touchable
      style={[styles.row, isChosen && styles.chosen]}
      eventName={AnalyticTracking.advocate.SELECT_TEST_CATEGORY}
      eventParams={{ test_category: { name } }}
      testID={`service-${service.id}`}
      {...press}
    >
      <View style={styles.words}>
        <Text nOfLines={2} style={Fonts.text16Semi}>
          {display_name || name}
        </Text>
        {isOfBank && Boolean(voz_display_name) && (
          <Text style={[Fonts.text14, Fonts.textDimGray]}>{voz_display_name}</Text>
        )}
        <Text style={[Fonts.text14, Fonts.textDimGray]}>
          {moneyText(isUnlock ? unlock_price : new_purchase_price, ' đ')}
        </Text>
      </View>
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: scale(64),
    paddingVertical: scale(8),
    paddingHorizontal: percentOfWidth(5),
  },
  chosen: { backgroundColor: themeColors.brilliantWhite },
  words: { maxWidth: '75%' },
});
