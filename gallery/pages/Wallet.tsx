import { useEffect, useRef } from 'react';
import Text from '../../src/components/elements/Text';
import Touchable from '../../src/components/elements/Touchable';
import type { SheetHandle } from '../../src/components/sheet/SheetProps';
import ModalChosseProfileWallet from '../../src/components/wallet/ModalChosseProfileWallet';
import QUVOComponent from '../../src/components/wallet/QUVOComponent';
import { useAppDispatch } from '../../src/core/store/hooks';
import { actionUpdateGeneWallet } from '../../src/core/wallet/geneWalletSlice';
import type { BlockchainWallet } from '../../src/core/wallet/records';
import { balanceType } from '../../src/foundation/constants/wallet';
import { useTheme } from '../../src/foundation/theme/useTheme';
import { State, States } from '../States';

const NAMES = ['Trần Quốc Bảo', 'Nguyễn Hoàng Phương Thảo Vy Trần Lê Thị Ánh Tuyết', 'An', ''];
const WALLETS: BlockchainWallet[] = Array.from({ length: 14 }, (_, place) => ({
  key: `TS${10031 + place}`,
  name: NAMES[place % NAMES.length],
  balances: [{ balance: 12, token: { type: balanceType.currency, unit_value: 0.3 } }],
}));

export default function WalletPage() {
  const { Common, Fonts } = useTheme();
  const dispatch = useAppDispatch();
  const chooser = useRef<SheetHandle>(null);
  useEffect(() => {
    dispatch(actionUpdateGeneWallet({ listWallet: WALLETS }));
  }, [dispatch]);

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
      <Touchable style={Common.button.buttonOutline} onPress={() => chooser.current?.open()} testID="choose-wallet">
        <Text style={Fonts.text14Semi}>Choose a wallet</Text>
      </Touchable>
      <ModalChosseProfileWallet
        refModal={chooser}
        profileSelect={WALLETS[1]}
        hideModalSelect={() => chooser.current?.close()}
      />
    </States>
  );
}
