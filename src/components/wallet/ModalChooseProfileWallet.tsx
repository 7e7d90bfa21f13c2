import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BlockchainWallet } from '../../core/wallet/records';
import { AnalyticTrackingParams } from '../../foundation/constants/analyticParams';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { getName } from '../../foundation/formats/words';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { Fonts } from '../../foundation/theme/Fonts';
import { readable } from '../../foundation/theme/readable';
import { scale } from '../../foundation/theme/sizes';
import RadioButton from '../choices/RadioButton';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';
import Picture from '../pictures/Picture';
import Sheet from '../sheet/Sheet';
import type { SheetHandle } from '../sheet/SheetProps';

interface Props {
  refModal: Ref<SheetHandle>;
  wallets: readonly BlockchainWallet[];
  hideModalSelect?: () => void;
  onSelect?: (wallet: BlockchainWallet) => void;
  /** The wallet that is marked. */
  profileSelect?: BlockchainWallet;
}

/** For holders without a picture, by the place of their row. */
const PALETTE = [
  '#a8d98a',
  '#a2ccf0',
  '#f2d57e',
  '#f2b47e',
  '#89d08b',
  '#eb997a',
  '#8ad9cd',
  '#a59ce8',
  '#e2a1c9',
  '#bcc397',
  '#93dee5',
  '#e08484',
];

const Initial = ({ name, disc }: { name?: string; disc?: string }) => (
  <View style={[styles.portrait, { backgroundColor: disc }]}>
    <Text style={[styles.initial, { color: readable(Colors.white, disc) }]}>{getName(name)}</Text>
  </View>
);

/** The sheet in which one of the user's wallets is chosen. */
export default function ModalChooseProfileWallet({
  refModal,
  wallets,
  hideModalSelect,
  onSelect,
  profileSelect,
}: Props) {
  const { t } = useTexts();

  return (
    <Sheet ref={refModal} contentStyle={styles.list} title={t('my_wallet.choose_profile')}>
      {wallets.map((wallet, place) => {
        const { key, name, avatar } = wallet;
        const isSelected = key === profileSelect?.key;
        return (
          <Touchable
            key={key}
            style={styles.row}
            onPress={() => {
              onSelect?.(wallet);
              hideModalSelect?.();
            }}
            eventName={AnalyticTracking.myWallet.CHOOSE_WALLET_TO_VIEW}
            eventParams={AnalyticTrackingParams.geneWallet.onClickViewWallet({ name, tessaron_id: key })}
            accessibilityRole="radio"
            aria-checked={isSelected}
          >
            {avatar ? (
              <Picture source={avatar} style={styles.portrait} />
            ) : (
              <Initial name={name} disc={PALETTE[place % PALETTE.length]} />
            )}
            <View style={styles.texts}>
              <Text nOfLines={1}>{name}</Text>
              <Text style={styles.key}>{key}</Text>
            </View>
            <RadioButton isSelect={isSelected} style={styles.mark} />
          </Touchable>
        );
      })}
    </Sheet>
  );
}

const PORTRAIT = 40;

const styles = StyleSheet.create({
  list: { paddingBottom: 16 + Dimens.tabBarPaddingBottom },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 64, paddingHorizontal: 20 },
  portrait: {
    width: PORTRAIT,
    height: PORTRAIT,
    borderRadius: PORTRAIT / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  initial: { fontFamily: Fonts.SEMI_BOLD_FONT },
  texts: { flex: 1, marginHorizontal: 12 },
  mark: { marginRight: 0 },
  key: { fontSize: scale(12), color: Colors.dimGray },
});
