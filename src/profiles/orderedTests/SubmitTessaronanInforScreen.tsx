import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import DeliveryAddressView from '../../checkout/deliveryAddress/DeliveryAddressView';
import Dialog from '../../components/dialog/Dialog';
import SvgIcon from '../../components/elements/SvgIcon';
import Text from '../../components/elements/Text';
import Loaded from '../../components/loading/Loaded';
import FormPage from '../../components/page/FormPage';
import type { RouteParams } from '../../core/navigation/routes';
import { useLeaveRefused } from '../../core/navigation/useLeaveRefused';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { operator } from '../../foundation/operator';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import ModalUpdateSuccess from './ModalUpdateSuccess';
import TestedPersonCard from './TestedPersonCard';
import { useOrderedTests } from './useOrderedTests';

type Props = NativeStackScreenProps<RouteParams, 'SubmitTessaronanInforScreen'>;

/** For whom the tests of a paid order are, and where their kits go. */
export default function SubmitTessaronanInforScreen({ route, navigation }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { payment_request_id } = route.params;
  const ordered = useOrderedTests(payment_request_id);
  const { form, infos, isReadOnly, hasTried } = ordered;
  const [isLeaving, setLeaving] = useState(false);
  useLeaveRefused(infos.error);

  if (ordered.isSent) return <ModalUpdateSuccess onClose={() => navigation.goBack()} />;

  const goBack = () => {
    ordered.logClosing();
    if (isReadOnly || !infos.content) navigation.goBack();
    else setLeaving(true);
  };

  return (
    <>
      <FormPage
        title={t('profile.service_user')}
        isHidden
        bar={{ customBackAction: goBack }}
        busy={ordered.isSending}
        ground={Colors.azure}
        toEdge
        button={
          isReadOnly
            ? { title: t('profile.submitted'), disabled: true }
            : {
                title: t('profile.submit'),
                onPress: ordered.submit,
                disabled: !infos.content,
                eventName: AnalyticTracking.profile.SUBMIT_TESSARONAN_INFO,
                eventParams: { payment_request_id },
                testID: 'button-submit',
              }
        }
        aboveButton={
          isReadOnly && (
            <Text style={[Fonts.text14, Fonts.textCenter, styles.hotline]}>{t('hotline') + operator.hotline}</Text>
          )
        }
        testID="form"
      >
        <Loaded page={infos}>
          {() => (
            <>
              <View style={styles.hint}>
                <SvgIcon name="icon_light_bulb" width={scale(24)} />
                <Text style={[Fonts.text14, styles.words]}>{t('profile.customer_decoding_their_genes')}</Text>
              </View>
              <View style={styles.address}>
                <DeliveryAddressView form={form} countries={ordered.countries} is_submitted={isReadOnly} level={2} />
              </View>
              {form.values.items.map((item, index) => (
                <TestedPersonCard
                  key={String(item.payment_item ?? index)}
                  item={item}
                  is_submitted={isReadOnly}
                  hasTried={hasTried}
                  onChange={(changes) => ordered.change(index, changes)}
                />
              ))}
            </>
          )}
        </Loaded>
      </FormPage>
      <Dialog
        isOpen={isLeaving}
        title={t('profile.exit')}
        text={t('profile.entered_information_will_lose')}
        onClose={() => setLeaving(false)}
        buttons={[
          { title: t('profile.exit'), kind: 'outline', onPress: () => navigation.goBack() },
          { title: t('profile.stay'), onPress: () => setLeaving(false) },
        ]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  hint: {
    flexDirection: 'row',
    gap: scale(14),
    paddingVertical: scale(12),
    paddingHorizontal: percentOfWidth(5),
    backgroundColor: Colors.zumthor,
  },
  words: { flex: 1 },
  address: {
    marginBottom: scale(16),
    paddingVertical: scale(12),
    paddingHorizontal: percentOfWidth(5),
    backgroundColor: Colors.white,
  },
  hotline: { marginBottom: scale(8) },
});
