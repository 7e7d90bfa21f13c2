import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { moneyMoved, withdrawn } from '../../core/dao/confirmed';
import { exchangesConvert, getWithdrawalConfig } from '../../core/dao/endpoints';
import { getEvenTrackingParamsDao } from '../../core/dao/getEvenTrackingParamsDao';
import { hasWithdrawalFailed } from '../../core/dao/hasWithdrawalFailed';
import { sendWithdrawal } from '../../core/dao/sendWithdrawal';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { WithdrawalParams } from '../../core/navigation/params/wallet';
import { bodyOf } from '../../core/request/reply';
import { useLoaded } from '../../core/request/useLoaded';
import { useOneAtATime } from '../../core/request/useOneAtATime';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { decimalInput, withoutLastPoint } from '../../foundation/formats/decimalInput';
import { readNumber } from '../../foundation/formats/missing';
import { logEvent } from '../../foundation/logEvent';
import { dismissPopup, FULL_WINDOW, showAlert, showFullModal } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import WithdrawalResult from './WithdrawalResult';
import { CURRENCY, feeOf, isPayable, isWalletAddress, NETWORK } from './withdrawalRules';
import { stateLook } from './withdrawStates';

const { VIEWED_WITHDRAWAL_SCREEN, CREATE_WITHDRAWAL_REQUEST_SUCCESS, CREATE_WITHDRAWAL_REQUEST_FAILED } =
  AnalyticTracking.VelunorDAO;

/** Sends DORU to a wallet elsewhere. What the fields show is what is sent, and nothing is sent twice on a guess. */
export function useWithdrawal({ DORUMoney: account }: WithdrawalParams) {
  const { t } = useTexts();
  const screen = useContext(NavigationContext);
  const [amount, setAmount] = useState('');
  const [address, setAddress] = useState('');
  /** Why the last attempt came to nothing. */
  const [refusal, setRefusal] = useState<string>();
  const [isOver, setOver] = useState(false);
  const { run, isBusy } = useOneAtATime();
  const config = useLoaded('config', async () => bodyOf(await getWithdrawalConfig()));
  const rate = useLoaded('rate', async () =>
    bodyOf(await exchangesConvert({ from_asset: CURRENCY, to_asset: 'USDT' })),
  );
  const fee = feeOf(config.content);

  const begin = useEffectEvent(() =>
    logEvent(`V1_${VIEWED_WITHDRAWAL_SCREEN}`, getEvenTrackingParamsDao({ account_id: account.uuid })),
  );
  useEffect(() => begin(), []);

  const request = {
    account: account.uuid ?? '',
    network: NETWORK,
    to_address: address,
    from_amount: withoutLastPoint(amount),
    to_asset: CURRENCY,
  };
  const { account: account_id, ...others } = request;
  const eventParams = getEvenTrackingParamsDao({ account_id, ...others });

  const toWallet = () => NavigationHelper.navigate('MyWalletScreen');
  const comeBack = useEffectEvent(() => {
    if (isOver) toWallet();
  });
  useEffect(() => screen?.addListener('focus', () => comeBack()), [screen]);

  const send = async () => {
    setRefusal(undefined);
    const { is, body, text } = await sendWithdrawal(request);
    if (is === 'ended') return;
    logEvent(
      `V1_${is === 'accepted' ? CREATE_WITHDRAWAL_REQUEST_SUCCESS : CREATE_WITHDRAWAL_REQUEST_FAILED}`,
      eventParams,
    );
    const hasEnded = is === 'refused' || hasWithdrawalFailed(body?.state);
    // It is on its way, or may be: from now on the form must not send it again
    if (!hasEnded) setOver(true);
    if (is === 'accepted' && !hasEnded)
      withdrawn(account, request.from_amount, body?.id === undefined ? undefined : body);
    else moneyMoved();
    // Something else has come in front: the list of transactions tells what has become of it
    if (screen && !screen.isFocused()) return;
    if (hasEnded) return setRefusal(text || t(stateLook(body?.state)?.text ?? 'have_error'));

    toWallet();
    if (is === 'unclear') return showAlert('', t('velunor_dao.may_be_withdrawn'));
    if (is === 'earlier') return showAlert('', t('velunor_dao.withdrawn_before'));
    if (body?.id === undefined) return;
    showFullModal(
      <WithdrawalResult requestDetail={body} account_id={account.uuid} close={dismissPopup} />,
      undefined,
      FULL_WINDOW,
    );
  };

  const isAmountPayable = isPayable(amount, account.balance?.amount, fee?.amount);
  const isAddressRight = isWalletAddress(address);
  return {
    amount,
    setAmount: (text: string) => setAmount(decimalInput(text)),
    hasAmountFault: amount !== '' && !isAmountPayable,
    address,
    // Pasted text often ends with a line end
    setAddress: (text: string) => setAddress(text.replace(/\s/g, '')),
    hasAddressFault: address !== '' && !isAddressRight,
    fee,
    /** What one DORU is worth in US dollars. */
    ratio: readNumber(rate.content?.ratio),
    // Nobody confirms before the fee shows, if it can be known
    canSend: isAmountPayable && isAddressRight && !config.isLoading && !isOver,
    isSending: isBusy,
    send: () => run(send),
    eventParams,
    refusal,
    forgetRefusal: () => setRefusal(undefined),
  };
}
