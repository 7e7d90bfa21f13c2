import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ScrollView, StyleSheet, View } from 'react-native';
import Dialog from '../../../components/dialog/Dialog';
import BottomBar from '../../../components/elements/BottomBar';
import Button from '../../../components/elements/Button';
import LoadingComponent from '../../../components/loading/LoadingComponent';
import TryAgain from '../../../components/loading/TryAgain';
import NavBar from '../../../components/navBar/NavBar';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { RouteParams } from '../../../core/navigation/routes';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { OrderType } from '../../../foundation/constants/commerce';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import SelectServiceComponent from './SelectServiceComponent';
import { useServiceChoice } from './useServiceChoice';

/** What one person gets with an order. */
export default function CreateOderLead({ route }: NativeStackScreenProps<RouteParams, 'CreateOderLead'>) {
  const { fromCreate, leadDetail, shoppingProfile, onCallBack } = route.params;
  const { order_type: orderType } = shoppingProfile;
  const { t } = useTexts();
  const choice = useServiceChoice(shoppingProfile);
  const { lines, asked } = choice;
  const isUnlock = orderType === OrderType.UNLOCK;
  const isBoth = orderType === OrderType.NEW_UNLOCK;
  const lists = isUnlock ? choice.unlockServices : choice.newServices;
  const report = asked?.service.name;

  const goOn = () =>
    NavigationHelper.navigate('EditOderLead', {
      fromCreate,
      leadDetail,
      shoppingProfile: { ...shoppingProfile, items: lines },
      onCallBack: (result) => {
        if (result !== 1) return;
        NavigationHelper.goBack();
        onCallBack?.(1);
      },
    });

  return (
    <View style={styles.page}>
      <NavBar title={t(isUnlock ? 'affiliate.choose_unlock_service' : 'affiliate.choose_services')} />
      {(isUnlock ? choice.hasNoUnlocks : choice.hasNoNew) ? (
        <View style={styles.page}>
          <TryAgain onPress={choice.reload} />
        </View>
      ) : (
        <ScrollView contentContainerStyle={styles.content}>
          <SelectServiceComponent
            listPopular={lists.popular}
            listService={lists.others}
            listServicesSelect={lines}
            onPressItem={choice.press}
            title={isBoth ? t('affiliate.new_service') : ''}
            isUnlock={isUnlock}
            orderType={orderType}
          />
          {isBoth && lines.length > 0 && (
            <>
              <View style={styles.band} />
              {choice.hasNoUnlocks && <TryAgain onPress={choice.reload} />}
              <SelectServiceComponent
                listPopular={choice.unlockServices.popular}
                listService={choice.unlockServices.others}
                listServicesSelect={lines}
                onPressItem={choice.press}
                title={t('affiliate.unlock_service')}
                isUnlock
                orderType={orderType}
              />
            </>
          )}
        </ScrollView>
      )}
      <BottomBar>
        <Button
          title={t(fromCreate ? 'next_profile' : 'done')}
          disabled={!lines.length}
          onPress={goOn}
          eventName={AnalyticTracking.advocate.ON_NEXT_CREATE_ORDER}
          testID="services-next"
        />
      </BottomBar>
      <Dialog
        isOpen={Boolean(asked)}
        onClose={() => choice.answer(false)}
        title={t('cart_and_shop.report_found', { report })}
        text={t('cart_and_shop.included_in_cart', {
          report,
          reports: choice.included.map(({ test_category }) => test_category?.name).join(', '),
        })}
        buttons={[
          { title: t('cancel'), kind: 'outline', onPress: () => choice.answer(false) },
          { title: t('cart_and_shop.accept'), onPress: () => choice.answer(true), testID: 'accept-overlap' },
        ]}
        testID="overlap"
      />
      {choice.isLoading && <LoadingComponent paddingHeader />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { paddingBottom: scale(28) },
  band: { height: 10, marginTop: scale(16), backgroundColor: Colors.azure },
});
