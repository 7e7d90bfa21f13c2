import { Image, ScrollView, StyleSheet, View } from 'react-native';
import BottomBar from '../../components/elements/BottomBar';
import Button from '../../components/elements/Button';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import LayerTitle from '../../components/layers/LayerTitle';
import { getEvenTrackingParamsDao } from '../../core/dao/getEvenTrackingParamsDao';
import type { WithdrawalRequest } from '../../core/dao/records';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useFormats } from '../../foundation/formats/useFormats';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import FactRow from './FactRow';
import { MINUTE_AND_DAY } from './MoneyTransactionItem';

interface Props {
  requestDetail: WithdrawalRequest;
  /** The money account's uuid. */
  account_id?: string;
  close: () => void;
}

const { TAPPED_CLOSE_MODAL_BUTTON, CLICK_BACK_TO_WALLET } = AnalyticTracking.VelunorDAO;

/** The withdrawal as the service has taken it, in a popup that fills the window. The wallet lies below it. */
export default function WithdrawalResult({ requestDetail, account_id, close }: Props) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const { dateFormat } = useFormats();
  const { id, to_address, transaction_fee, from_asset, created_at, transaction_id } = requestDetail;
  const fee = transaction_fee?.amount_display;
  const eventParams = getEvenTrackingParamsDao({ from: 'Transaction Result', account_id, transaction_id });
  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        <Touchable
          style={styles.close}
          onPress={close}
          accessibilityLabel={t('close')}
          eventName={TAPPED_CLOSE_MODAL_BUTTON}
          eventParams={eventParams}
        >
          <Image
            source={Images.ic_close}
            tintColor={Colors.textBlack}
            style={styles.cross}
            resizeMode="contain"
            alt=""
          />
        </Touchable>
        <LayerTitle style={[Fonts.text18Semi, Fonts.textCenter, styles.title]}>
          {t('velunor_dao.transaction_result')}
        </LayerTitle>
        <View style={styles.close} />
      </View>
      <ScrollView contentContainerStyle={Common.viewContent}>
        <View style={styles.head}>
          <Image source={Images.icon_doru_withdrawal_success} style={styles.sign} resizeMode="contain" alt="" />
          <Text style={[Fonts.text16, Fonts.textDavyGrey]}>
            {`${t('velunor_dao.withdrawal_doru')} ${t('velunor_dao.successful')}`}
          </Text>
          <Text style={Fonts.text24Semi}>{from_asset?.amount_display}</Text>
        </View>
        <FactRow label={t('velunor_dao.wallet_address')} value={to_address} valueStyle={Fonts.text14} />
        <FactRow label={t('velunor_dao.transaction_fee')} value={fee && `-${fee}`} />
        <FactRow label={t('velunor_dao.request_id')} value={String(id)} />
        <FactRow label={t('velunor_dao.time')} value={dateFormat(created_at, MINUTE_AND_DAY)} />
      </ScrollView>
      <BottomBar>
        <Button
          title={t('velunor_dao.back_to_wallet')}
          onPress={close}
          eventName={CLICK_BACK_TO_WALLET}
          eventParams={eventParams}
          testID="result-to-wallet"
        />
      </BottomBar>
    </View>
  );
}

const BAR = scale(52);

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: Dimens.navBarPaddingTop },
  bar: { flexDirection: 'row', alignItems: 'center', height: BAR },
  close: { width: BAR, height: BAR, alignItems: 'center', justifyContent: 'center' },
  cross: { width: scale(16), height: scale(16) },
  title: { flex: 1 },
  head: {
    alignItems: 'center',
    gap: scale(8),
    marginBottom: scale(16),
    paddingVertical: scale(28),
    borderBottomWidth: 1,
    borderBottomColor: Colors.whisperGrey,
  },
  sign: { width: scale(72), height: scale(72), marginBottom: scale(8) },
});
