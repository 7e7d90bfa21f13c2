import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import Dialog from '../../../components/dialog/Dialog';
import Button from '../../../components/elements/Button';
import Loaded from '../../../components/loading/Loaded';
import LoadingComponent from '../../../components/loading/LoadingComponent';
import Band from '../../../components/page/Band';
import Page from '../../../components/page/Page';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { RouteParams } from '../../../core/navigation/routes';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { OrderType } from '../../../foundation/constants/commerce';
import { useTexts } from '../../../foundation/texts/useTexts';
import SelectServiceComponent from './SelectServiceComponent';
import { useServiceChoice } from './useServiceChoice';

/** What one person gets with an order. */
export default function CreateOrderLead({ route }: NativeStackScreenProps<RouteParams, 'CreateOderLead'>) {
  const { fromCreate, leadDetail, shoppingProfile } = route.params;
  const { order_type: orderType } = shoppingProfile;
  const { t } = useTexts();
  const choice = useServiceChoice(shoppingProfile);
  const { lines, asked } = choice;
  const isUnlock = orderType === OrderType.UNLOCK;
  const isBoth = orderType === OrderType.NEW_UNLOCK;
  const report = asked?.service.name;
  const common = { listServicesSelect: lines, onPressItem: choice.press, orderType };

  return (
    <>
      <Page
        toEdge
        title={t(isUnlock ? 'affiliate.choose_unlock_service' : 'affiliate.choose_services')}
        footer={
          <Button
            title={t(fromCreate ? 'next_profile' : 'done')}
            disabled={!lines.length}
            onPress={() =>
              NavigationHelper.navigate('EditOderLead', {
                fromCreate,
                leadDetail,
                shoppingProfile: { ...shoppingProfile, items: lines },
              })
            }
            eventName={AnalyticTracking.advocate.ON_NEXT_CREATE_ORDER}
            testID="services-next"
          />
        }
      >
        <Loaded page={isUnlock ? choice.unlockServices : choice.newServices}>
          {({ popular, others }) => (
            <SelectServiceComponent
              {...common}
              listPopular={popular}
              listService={others}
              title={isBoth ? t('affiliate.new_service') : ''}
              isUnlock={isUnlock}
            />
          )}
        </Loaded>
        {isBoth && lines.length > 0 && (
          <>
            <Band toEdge />
            <Loaded page={choice.unlockServices} isPart>
              {({ popular, others }) => (
                <SelectServiceComponent
                  {...common}
                  listPopular={popular}
                  listService={others}
                  title={t('affiliate.unlock_service')}
                  isUnlock
                />
              )}
            </Loaded>
          </>
        )}
      </Page>
      {choice.isChanging && <LoadingComponent paddingHeader />}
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
    </>
  );
}
