import { StyleSheet, View } from 'react-native';
import Dialog from '../../components/dialog/Dialog';
import VoucherChoice from '../../components/vouchers/VoucherChoice';
import type { Voucher } from '../../core/payments/records';
import { useTexts } from '../../foundation/texts/useTexts';
import { scale } from '../../foundation/theme/sizes';
import { voucherName } from './voucherName';

interface Props {
  isUnlock: boolean;
  vouchers: readonly Voucher[];
  chosen?: Voucher;
  /** What a voucher saves here, written. */
  savingOf: (voucher: Voucher) => string;
  onChoose: (voucher: Voucher) => void;
  onClose: () => void;
}

const isSame = (one: Voucher, other: Voucher | undefined) =>
  one.campaign?.id === undefined ? one.id === other?.id : one.campaign.id === other?.campaign?.id;

/** The vouchers that an item can be bought with. */
export default function VoucherPicker({ isUnlock, vouchers, chosen, savingOf, onChoose, onClose }: Props) {
  const { t } = useTexts();
  return (
    <Dialog
      isForm
      title={t(isUnlock ? 'cart_and_shop.unlock_voucher' : 'cart_and_shop.new_purchase_voucher')}
      onClose={onClose}
      buttons={[{ kind: 'link', title: t('close'), onPress: onClose }]}
      testID="voucher-picker"
    >
      <View role="radiogroup" style={styles.list}>
        {vouchers.map((voucher) => (
          <VoucherChoice
            key={voucher.id}
            isSingle
            voucher={voucher}
            saving={savingOf(voucher)}
            name={voucherName(voucher)}
            isChosen={isSame(voucher, chosen)}
            onPress={() => onChoose(voucher)}
          />
        ))}
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({ list: { gap: scale(8) } });
