import type { EventArg, NavigationAction } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNoFloatingButtons } from '../../components/floating/freeScreens';
import LoadingComponent from '../../components/loading/LoadingComponent';
import Page from '../../components/page/Page';
import GatewayPage from '../../components/payment/GatewayPage';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { RouteParams } from '../../core/navigation/routes';
import { PaymentType } from '../../foundation/constants/commerce';
import { closeOpenQuestion, showConfirm } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { phone } from '../../foundation/theme/phone';
import { useTheme } from '../../foundation/theme/useTheme';

const onePay: readonly unknown[] = [
  PaymentType.ONEPAY_DOMESTIC,
  PaymentType.ONEPAY_INTERNATIONAL,
  PaymentType.ONEPAY_INSTALLMENT,
];

/** A payment gateway's page. Whoever has opened it learns how it was left. */
export default function WebPayScreen({ route, navigation }: NativeStackScreenProps<RouteParams, 'WebviewPay'>) {
  const { t } = useTexts();
  const { Common } = useTheme();
  useNoFloatingButtons();
  const { params } = route;
  const payment = 'payment_url' in params ? params : undefined;
  const address = 'payment_url' in params ? params.payment_url : params.url;
  const isOnePay = onePay.includes(payment?.type);
  // Elsewhere, and on OnePay's pages, nobody tells reliably that a page has loaded
  const [isLoading, setLoading] = useState(Boolean(payment) && !isOnePay && phone.os === 'ios');
  const hasEnded = useRef(false);

  useEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);

  const end = (leave: () => void) => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    closeOpenQuestion();
    leave();
  };

  const comeBack = (address: string) =>
    end(() => {
      payment?.answer(address);
      if (navigation.isFocused()) NavigationHelper.goBack();
    });

  /** The arrow is not alone in closing the page: messages and links lead to tabs, and to pages below this one. */
  const ask = useEffectEvent((event: EventArg<'beforeRemove', true, { action: NavigationAction }>) => {
    if (!payment || hasEnded.current) return;
    event.preventDefault();
    const cancel = t('velunor_dao.cancel_payment');
    showConfirm(
      'Tessaron',
      t('velunor_dao.sure_cancel_payment'),
      cancel,
      t('velunor_dao.continue_payment'),
      (label) => {
        if (label === cancel) end(() => navigation.dispatch(event.data.action));
        // What a message has opened over it goes
        else if (!navigation.isFocused()) NavigationHelper.navigate('WebviewPay', params);
      },
    );
  });
  useEffect(() => navigation.addListener('beforeRemove', ask), [navigation]);

  const title = payment ? (isOnePay ? 'ONEPAY' : 'VNPAY') : '';
  return (
    <Page title={title} bar={{ titleColor: Colors.black }} hasList>
      <View style={styles.page}>
        <GatewayPage
          address={address}
          label={title}
          onLoading={(loads) => !loads && setLoading(false)}
          onReturn={payment && comeBack}
        />
        {isLoading && <LoadingComponent style={Common.backgroundReset} />}
      </View>
    </Page>
  );
}

// Gateways like to have "Pay" at the foot, where Android has its buttons
const styles = StyleSheet.create({ page: { flex: 1, paddingBottom: Dimens.tabBarPaddingBottom } });
