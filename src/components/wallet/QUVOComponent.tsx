import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { actionUpdateGeneWallet } from '../../core/wallet/geneWalletSlice';
import type { BlockchainWallet } from '../../core/wallet/records';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { balanceType } from '../../foundation/constants/wallet';
import { getUnitValue } from '../../foundation/formats/lists';
import { ifKnown, MISSING_TEXT, readNumber } from '../../foundation/formats/missing';
import { useTexts } from '../../foundation/texts/useTexts';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';

interface Props {
  profile?: BlockchainWallet;
  /** The small form for cards. */
  isCard?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A wallet's tokens and what they are worth. One eye hides and shows the balances of all wallets. */
export default function QUVOComponent({ profile, isCard, style }: Props) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const isShown = useAppSelector(({ geneWallet }) => geneWallet.geneWallet.showQuvo);
  const { balance, token } = getUnitValue(profile?.balances, balanceType.currency) ?? {};
  const amount = readNumber(balance);
  const worth = readNumber(token?.unit_value);
  const tokens = ifKnown(amount, (known) => `${known} ${t('my_wallet.quvo')}`);
  const dollars = amount === undefined || worth === undefined ? MISSING_TEXT : `$ ${(amount * worth).toFixed(2)}`;

  return (
    <View style={[!isCard && styles.centred, style]}>
      <View style={isCard ? styles.row : styles.centred}>
        <Image source={Images.icon_oren} style={isCard ? styles.smallPicture : styles.picture} />
        <Text
          style={isCard ? GlobalStyles.text14Semi : GlobalStyles.text18Semi}
          {...(!isShown && { role: 'img', 'aria-label': t('my_wallet.balance_hidden') })}
        >
          {isShown ? tokens : `*****${t('my_wallet.quvo')}`}
        </Text>
      </View>
      <View style={styles.row}>
        <Text style={isCard ? GlobalStyles.text14 : styles.dollars} aria-hidden={!isShown}>
          {isShown ? dollars : `$ ${'*'.repeat(isCard ? 8 : 4)}`}
        </Text>
        <Touchable
          style={styles.eye}
          onPress={() => dispatch(actionUpdateGeneWallet({ showQuvo: !isShown }))}
          eventName={AnalyticTracking.myWallet[isShown ? 'CLICK_HIDDEN_BALANCE_WALLET' : 'CLICK_SHOW_BALANCE_WALLET']}
          accessibilityRole="switch"
          accessibilityLabel={t('my_wallet.show_balances')}
          aria-checked={isShown}
          testID="button-show-balance"
        >
          <Image source={isShown ? Images.icon_eyes_close : Images.icon_eyes_open} />
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  centred: { alignItems: 'center' },
  picture: { marginBottom: 6 },
  smallPicture: { width: 16, height: 16, marginRight: 6 },
  dollars: { fontSize: scale(32) },
  eye: { marginLeft: 8 },
});
