/*
 * Shows the bank account, the amount and the message for a transfer that the customer makes
 * outside the app. Everything comes from the route's parameters and nothing is requested here. The
 * chosen account number is the only state: it marks a bank among the logos and picks the account
 * whose details fill the rows. Both ways out name their target screen instead of going one step
 * back, because the form that led here is finished.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import CopyButton from '../../components/copy/CopyButton';
import Button from '../../components/elements/Button';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import Page from '../../components/page/Page';
import Picture from '../../components/pictures/Picture';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { RouteParams } from '../../core/navigation/routes';
import { exactAmount } from '../../foundation/formats/money';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

/** Where the money of a contribution is to be sent, and with which words. */
export default function TransferScreen({
  route: { params },
  navigation,
}: NativeStackScreenProps<RouteParams, 'MoneyTransferDaoScreen'>) {
  const { t, tServer } = useTexts();
  const { Common, Fonts } = useTheme();
  // The currency falls back to US dollars only when it is undefined. It is used for display alone;
  // no amount is converted here.
  const { data, amount, currency = 'USD' } = params;
  // `?? {}` covers a contribution without gateway data. The list of accounts is then empty and the
  // message blank, so the page still draws: it shows the other notice, no logos, and rows without
  // values except for the amount.
  const { bank_accounts: accounts = [], transfer_message: message = '' } = data.payment_gateway ?? {};
  // Starts with the first account, so the rows are filled before anything is pressed, and a single
  // account needs no choice: the logos appear from two accounts on. The initial value counts for
  // the first render only; parameters that change later don't reset it.
  const [number, setNumber] = useState(accounts[0]?.account_number);
  // Found by number, which therefore has to be unique among the accounts; it is the key of the
  // logos, too. Say the numbers are 11 and 22: pressing the second logo sets 22, and number,
  // holder and branch all change together, while amount and message stay. Without accounts this is
  // undefined, which the rows bear.
  const account = accounts.find(({ account_number }) => account_number === number);
  // The form below has done its work: a swipe would bring it back
  useEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);

  return (
    <Page
      title={t('bank_transfer')}
      bar={{ customBackAction: () => NavigationHelper.navigate('DaoDetailScreen') }}
      toEdge
      contentStyle={styles.page}
      testID="transfer"
      footer={
        <Button
          title={t('velunor_dao.see_my_dao')}
          onPress={() => NavigationHelper.navigate('VelunorMyDAOScreen', { showMyDao: true })}
          testID="see-own-projects"
        />
      }
    >
      <View style={Common.viewContent}>
        <Image source={Images.IC_DONE} style={styles.sign} resizeMode="contain" alt="" />
        <Text role="heading" aria-level={2} style={[Fonts.text24Semi, Fonts.textCenter]}>
          {t('velunor_dao.joining_request_sent')}
        </Text>
        <Text style={[Fonts.text16, Fonts.textDavyGrey, Fonts.textCenter, styles.notice]}>
          {t(accounts.length ? 'velunor_dao.you_will_get_notified' : 'velunor_dao.you_will_get_notified_voz')}
        </Text>
        {accounts.length > 1 && (
          <View style={styles.banks} role="radiogroup" aria-label={t('bank_name')}>
            {accounts.map(({ account_number, account_name, bank }) => (
              <Touchable
                key={account_number}
                style={[styles.bank, account_number === number && styles.chosen]}
                onPress={() => setNumber(account_number)}
                role="radio"
                aria-checked={account_number === number}
                accessibilityLabel={`${account_name} ${account_number}`}
              >
                <Picture source={bank?.icon} style={styles.logo} contentFit="contain" />
              </Touchable>
            ))}
          </View>
        )}
        <Row label={t('priceTransfer')} value={`${exactAmount(amount)} ${currency}`} />
        <Row label={t('acc_number')} value={account?.account_number} isCopied />
        <Row label={t('acc_holder')} value={account?.account_name} />
        <Row label={t('bank_address')} value={tServer(account?.account_branch ?? '')} isLast />
      </View>
      <View style={styles.band}>
        <View style={styles.words}>
          <Text style={Fonts.text14}>{t('content_transfer')}</Text>
          <Text style={Fonts.text24Bold}>{message}</Text>
        </View>
        <CopyButton value={message} label={t('content_transfer')} />
      </View>
    </Page>
  );
}

/**
 * One labelled line of the transfer's details.
 */
interface RowProps {
  label: string;
  /**
   * May be missing, as when there is no account. The row then keeps its label and its place with
   * an empty text.
   */
  value?: string;
  /**
   * Asks for a copy button. It appears only when there is a value, so nobody copies an empty text.
   */
  isCopied?: boolean;
  /**
   * Drops the line beneath, which would otherwise stand directly above the coloured band.
   */
  isLast?: boolean;
}

/**
 * Label and value share the flexible column, so a long value wraps there instead of pushing the
 * copy button out of the row. The label is also handed to that button, which tells it apart from
 * the one for the message.
 */
function Row({ label, value = '', isCopied, isLast }: RowProps) {
  const { Fonts } = useTheme();
  return (
    <View style={[styles.row, !isLast && styles.line]}>
      <View style={styles.words}>
        <Text style={[Fonts.text14, Fonts.textDimGray]}>{label}</Text>
        <Text style={Fonts.text16Semi}>{value}</Text>
      </View>
      {isCopied && Boolean(value) && <CopyButton value={value} label={label} />}
    </View>
  );
}

/**
 * `band` brings its own side padding because the page is drawn to the edge: its background spans
 * the full width while its words keep a margin. `words` serves both the rows and the band.
 */
const styles = StyleSheet.create({
  page: { paddingTop: scale(12) },
  sign: { alignSelf: 'center', width: scale(72), height: scale(72), marginBottom: scale(20) },
  notice: { marginTop: scale(12), marginBottom: scale(16), lineHeight: scale(24) },
  banks: { flexDirection: 'row', gap: scale(12), marginBottom: scale(8) },
  bank: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: scale(8),
    borderWidth: 1,
    borderRadius: scale(5),
    borderColor: Colors.whisperGrey,
  },
  chosen: { borderColor: Colors.lightBlue, backgroundColor: Colors.zumthor },
  logo: { width: scale(73), height: scale(39) },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: scale(68) },
  line: { borderBottomWidth: 1, borderBottomColor: Colors.whisperGrey },
  words: { flex: 1, gap: scale(2) },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: scale(12),
    paddingHorizontal: percentOfWidth(5),
    backgroundColor: Colors.zumthor,
  },
});
