import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Carousel from '../../components/lists/Carousel';
import PageDots from '../../components/lists/PageDots';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import ModalChooseProfileWallet from '../../components/wallet/ModalChooseProfileWallet';
import { useActivePayment, useAppSelector } from '../../core/store/hooks';
import { useWallets } from '../../core/wallet/loads';
import { openWallet } from '../../core/wallet/openWallet';
import type { BlockchainWallet } from '../../core/wallet/records';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { AllWalletsCard, WalletCard } from './WalletCards';

const SHOWN = 3;

/** The family's first wallets; the others are in the sheet behind the last card. */
export default function Wallets() {
  const chooser = useRef<SheetHandle>(null);
  const [active, setActive] = useState(0);
  const isPaying = useActivePayment();
  const wallets = useWallets();
  const selected = useAppSelector(({ geneWallet }) => geneWallet.geneWallet.selectWallet);

  if (!isPaying || !wallets.length) return null;

  const cards: (BlockchainWallet | 'all')[] = wallets.slice(0, SHOWN);
  if (wallets.length > SHOWN) cards.push('all');
  return (
    <View style={styles.section}>
      <Carousel
        items={cards}
        renderItem={(card) =>
          card === 'all' ? (
            <AllWalletsCard onPress={() => chooser.current?.open()} />
          ) : (
            <WalletCard item={card} onPress={openWallet} />
          )
        }
        slideWidth={percentOfWidth(91.5)}
        onChange={setActive}
      />
      <PageDots count={cards.length} active={active} style={styles.dots} />
      <ModalChooseProfileWallet
        refModal={chooser}
        wallets={wallets}
        hideModalSelect={() => chooser.current?.close()}
        onSelect={openWallet}
        profileSelect={selected}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: -scale(14), marginBottom: scale(20) },
  dots: { marginTop: 10 - scale(14) },
});
