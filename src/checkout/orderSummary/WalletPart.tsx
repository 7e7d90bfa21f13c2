import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Button from '../../components/elements/Button';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import InputText from '../../components/inputs/InputText';
import { isDoubleTap } from '../../components/layers/floating';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import type { cartTotals } from '../../core/money/cartTotals';
import { formatNumberToMoney } from '../../foundation/formats/money';
import { showAlert } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { walletAmount } from './walletAmount';

interface Props {
  /** In đồng. */
  balance: number;
  totals: ReturnType<typeof cartTotals>;
  onUse: (amount: number) => void;
  isOpen: boolean;
  setOpen: (isOpen: boolean) => void;
}

/** Rewards that may pay a part of the order. */
export default function WalletPart({ balance, totals, onUse, isOpen, setOpen }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const [typed, setTyped] = useState<number>();
  const switchedAt = useRef(0);
  const { subtotal, reward = 0, fromBalance: used = 0 } = totals;
  if (subtotal === undefined || (!isOpen && (used > 0 || balance <= 0))) return null;

  /** What the order costs before the wallet pays its part. */
  const toPay = subtotal - reward;
  const amount = typed ?? Math.min(used || balance, balance, toPay);
  const close = () => {
    setTyped(undefined);
    setOpen(false);
  };
  /** The way in and the way out lie in the same place: the second of two quick presses would undo the first. */
  const once = (act: () => void) => () => {
    if (isDoubleTap(switchedAt.current)) return;
    switchedAt.current = Date.now();
    act();
  };

  if (!isOpen) {
    return (
      <View style={[styles.box, styles.row]} testID="wallet-offer">
        <HtmlParagraph
          htmlContent={t('new_referral.you_have_referral_reward', { value: formatNumberToMoney(balance) })}
          FontStyle={styles.text}
          containerStyle={styles.words}
        />
        <Touchable style={styles.link} onPress={once(() => setOpen(true))} testID="open-wallet">
          <Text style={[Fonts.text14Semi, styles.linkText]}>{t('use')}</Text>
        </Touchable>
      </View>
    );
  }

  const type = (text: string) => {
    const { amount: next, limit } = walletAmount(text, balance, toPay);
    if (limit !== undefined) {
      showAlert('', t('new_referral.your_maximum_referral', { value: formatNumberToMoney(limit) }));
    }
    setTyped(next);
  };

  return (
    <View style={styles.box} testID="wallet-form">
      <View style={styles.row}>
        <Text style={[Fonts.text16Semi, styles.words]}>{t('new_referral.pay_with_referral_reward')}</Text>
        <Touchable style={styles.close} onPress={once(close)} accessibilityLabel={t('close')} testID="close-wallet">
          <Image source={Images.IC_CLOSE} style={styles.cross} alt="" />
        </Touchable>
      </View>
      <View style={styles.row}>
        <View style={styles.field}>
          <InputText
            value={formatNumberToMoney(amount)}
            onChangeText={type}
            keyboardType="number-pad"
            maxLength={15}
            accessibilityLabel={t('new_referral.pay_with_referral_reward')}
            testID="input-wallet"
          />
          <Text style={Fonts.text16}>{'đ'}</Text>
        </View>
        <Button
          title={t('use')}
          onPress={() => {
            onUse(Math.min(amount, balance, toPay));
            close();
          }}
          style={styles.use}
          testID="use-wallet"
        />
      </View>
      <HtmlParagraph
        htmlContent={t('new_referral.your_order_will_be_deducted', {
          value1: formatNumberToMoney(amount),
          value2: formatNumberToMoney(balance - amount),
        }).replace('\n', '<br>')}
        FontStyle={styles.text}
        containerStyle={styles.about}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: scale(12), padding: scale(12), borderRadius: scale(8), backgroundColor: Colors.honeydew },
  row: { flexDirection: 'row', alignItems: 'center' },
  words: { flex: 1, marginRight: scale(12) },
  text: { fontSize: scale(14), lineHeight: scale(20) },
  link: { minHeight: scale(44), justifyContent: 'center', paddingHorizontal: scale(8) },
  linkText: { color: Colors.janitor },
  close: {
    width: scale(44),
    height: scale(44),
    marginRight: -scale(12),
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: { width: scale(12), height: scale(12) },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: scale(44),
    marginRight: scale(12),
    paddingHorizontal: scale(12),
    borderBottomWidth: 1,
    borderBottomColor: Colors.gray44,
    backgroundColor: Colors.white,
  },
  use: { minHeight: scale(44) },
  about: { marginTop: scale(8) },
});
