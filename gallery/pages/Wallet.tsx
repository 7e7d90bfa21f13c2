import { useRef } from 'react';
import Text from '../../src/components/elements/Text';
import Touchable from '../../src/components/elements/Touchable';
import type { SheetHandle } from '../../src/components/sheet/SheetProps';
import ModalChooseProfileWallet from '../../src/components/wallet/ModalChooseProfileWallet';
import QUVOComponent from '../../src/components/wallet/QUVOComponent';
import type { BlockchainWallet } from '../../src/core/wallet/records';
import { balanceType } from '../../src/foundation/constants/wallet';
import { useTheme } from '../../src/foundation/theme/useTheme';
import ModalShareSnft from '../../src/wallet/geneticPicture/ModalShareSnft';
import SNFTAddressComponent from '../../src/wallet/token/SNFTAddressComponent';
import TransactionItem from '../../src/wallet/token/TransactionItem';
import ModalAddressWallet from '../../src/wallet/walletPage/ModalAddressWallet';
import { State, States } from '../States';

const NAMES = ['Trần Quốc Bảo', 'Nguyễn Hoàng Phương Thảo Vy Trần Lê Thị Ánh Tuyết', 'An', ''];
const WALLETS: BlockchainWallet[] = Array.from({ length: 14 }, (_, place) => ({
  key: `TS${10031 + place}`,
  name: NAMES[place % NAMES.length],
  balances: [{ balance: 12, token: { type: balanceType.currency, unit_value: 0.3 } }],
}));

const MINE: BlockchainWallet = { key: 'TS10031', name: 'Trần Quốc Bảo' };
const ADDRESS = '0x7aE41c0b5D9f28E6a3C4b1d0F95e82A7c6B3d410';
const TRANSACTION = {
  id: 1,
  txn_hash: `${ADDRESS}9f28e6a3c4b1d0f95e82a7c6`,
  value: 5,
  transacted_at: '2026-12-20T09:00:00Z',
};

export default function WalletPage() {
  const { Common, Fonts } = useTheme();
  const chooser = useRef<SheetHandle>(null);
  const addressSheet = useRef<SheetHandle>(null);
  const shareSheet = useRef<SheetHandle>(null);

  return (
    <States>
      <State name="the wallet's own page">
        <QUVOComponent profile={WALLETS[0]} />
      </State>
      <State name="on a card">
        <QUVOComponent profile={WALLETS[0]} isCard />
      </State>
      <State name="without a balance">
        <QUVOComponent isCard />
      </State>
      <State isWide name="TransactionItem">
        <TransactionItem item={{ ...TRANSACTION, direction: 'in' }} profileSelect={MINE} />
        <TransactionItem item={{ ...TRANSACTION, direction: 'out' }} profileSelect={MINE} />
      </State>
      <State name="SNFTAddressComponent">
        <SNFTAddressComponent text={ADDRESS} />
      </State>
      <State name="without an address">
        <SNFTAddressComponent />
      </State>
      <Touchable style={Common.button.buttonOutline} onPress={() => addressSheet.current?.open()} testID="show-address">
        <Text style={Fonts.text14Semi}>Show the address</Text>
      </Touchable>
      <ModalAddressWallet refModal={addressSheet} profileSelect={{ ...MINE, address: ADDRESS }} />
      <Touchable style={Common.button.buttonOutline} onPress={() => shareSheet.current?.open()} testID="share">
        <Text style={Fonts.text14Semi}>Share the genetic picture</Text>
      </Touchable>
      <ModalShareSnft refModal={shareSheet} profileSelect={MINE} />
      <Touchable style={Common.button.buttonOutline} onPress={() => chooser.current?.open()} testID="choose-wallet">
        <Text style={Fonts.text14Semi}>Choose a wallet</Text>
      </Touchable>
      <ModalChooseProfileWallet
        refModal={chooser}
        wallets={WALLETS}
        profileSelect={WALLETS[1]}
        hideModalSelect={() => chooser.current?.close()}
      />
    </States>
  );
}
