import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import RadioButton from '../../../components/choices/RadioButton';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import Page from '../../../components/page/Page';
import SectionTitle from '../../../components/titles/SectionTitle';
import { getShoppingProfile } from '../../../core/advocate/endpoints';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { RouteParams } from '../../../core/navigation/routes';
import { bodyOf } from '../../../core/request/reply';
import { useLoaded } from '../../../core/request/useLoaded';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { OrderType } from '../../../foundation/constants/commerce';
import { useTexts } from '../../../foundation/texts/useTexts';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

const { SELECT_BUY_FOR_LEAD, SELECT_BUY_FOR_OTHER } = AnalyticTracking.advocate;

/** The same in every language. */
const TITLE = 'Loại đơn hàng';
const unlock = { type: OrderType.UNLOCK, name: 'Mở khóa', eventName: SELECT_BUY_FOR_OTHER };
const others = [
  { type: OrderType.NEW, name: 'Mua mới', eventName: SELECT_BUY_FOR_LEAD },
  { type: OrderType.NEW_UNLOCK, name: 'Mua mới và mở khóa', eventName: SELECT_BUY_FOR_OTHER },
];

/** What kind of order it is, chosen by hand. */
export default function SelectOrderType({ route }: NativeStackScreenProps<RouteParams, 'SelectOrderType'>) {
  const { fromCreate, leadDetail, shoppingProfile } = route.params;
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const [chosen, setChosen] = useState<number>();
  const { id = '' } = shoppingProfile;
  const profile = useLoaded([id], async () => bodyOf(await getShoppingProfile(id)));

  const choose = (order_type: number) => {
    setChosen(order_type);
    const order = { fromCreate, leadDetail, shoppingProfile: { ...shoppingProfile, items: [], order_type } };
    // The order lies below the choice of its services, which leads back to it
    NavigationHelper.navigate('EditOderLead', order);
    NavigationHelper.push('CreateOderLead', order);
  };

  return (
    <Page title={t('affiliate.create_order')}>
      <SectionTitle title={TITLE} style={styles.title} />
      {(profile.content?.can_buy_with_unlock_price ? [unlock] : others).map(({ type, name, eventName }) => (
        <Touchable
          key={type}
          style={styles.option}
          onPress={() => choose(type)}
          accessibilityRole="radio"
          aria-checked={type === chosen}
          eventName={eventName}
          eventParams={eventName === SELECT_BUY_FOR_LEAD ? { lead: { id: leadDetail.id } } : undefined}
          testID={`order-type-${type}`}
        >
          <RadioButton isSelect={type === chosen} />
          <Text style={Fonts.text16}>{name}</Text>
        </Touchable>
      ))}
    </Page>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: scale(8) },
  option: { flexDirection: 'row', alignItems: 'center', minHeight: scale(52) },
});
