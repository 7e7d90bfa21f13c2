import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import Picture from '../../components/pictures/Picture';
import QUVOComponent from '../../components/wallet/QUVOComponent';
import type { BlockchainWallet } from '../../core/wallet/records';
import { AnalyticTrackingParams } from '../../foundation/constants/analyticParams';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale, verticleSale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import ShadowCard from '../cardParts/ShadowCard';

const WIDTH = verticleSale(335);
const HEIGHT = verticleSale(122);

const Card = ({ children }: { children: ReactNode }) => (
  <ShadowCard width={WIDTH} height={HEIGHT} containerStyle={styles.face} style={styles.card}>
    {children}
  </ShadowCard>
);

interface WalletCardProps {
  item: BlockchainWallet;
  onPress: (wallet: BlockchainWallet) => void;
}

/** One person's tokens, and the way to the wallet. */
export function WalletCard({ item, onPress }: WalletCardProps) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { key, name, avatar } = item;
  return (
    <Card>
      <View style={styles.row}>
        <View style={styles.person}>
          <Text nOfLines={2} style={[Fonts.text14Semi, styles.flush]}>
            {name}
          </Text>
          <Text nOfLines={1} style={[Fonts.text12, Fonts.lineHeight16, Fonts.textDardGray, styles.flush]}>
            {key}
          </Text>
        </View>
        <Picture source={avatar || Images.IC_AVT_USER} style={styles.avatar} />
      </View>
      <View style={[styles.row, styles.bottom]}>
        <QUVOComponent profile={item} isCard />
        <Touchable
          style={styles.link}
          hitSlop={10}
          onPress={() => onPress(item)}
          eventName={AnalyticTracking.myWallet.CLICK_VIEW_WALLET_SCREEN}
          eventParams={AnalyticTrackingParams.geneWallet.onClickViewWallet({ name, tessaron_id: key })}
          testID={`view-wallet-${key}`}
        >
          <Image source={Images.icon_view_wallet} style={styles.linkIcon} />
          <Text style={[Fonts.text14Semi, Fonts.textCeruleanBlue]}>{t('my_wallet.view_wallet')}</Text>
        </Touchable>
      </View>
    </Card>
  );
}

export function AllWalletsCard({ onPress }: { onPress: () => void }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <Card>
      <Touchable style={styles.all} onPress={onPress} eventName={AnalyticTracking.myWallet.SHOW_MODAL_CHOOSE_WALLET}>
        <Text style={[Fonts.text16Semi, Fonts.textCeruleanBlue]}>{t('my_wallet.view_all_wallets')}</Text>
        <Image source={Images.BT_ARROW_RIGHT} style={styles.allArrow} />
      </Touchable>
    </Card>
  );
}

const styles = StyleSheet.create({
  // Room for the shadow
  card: { alignSelf: 'center', marginVertical: scale(14) },
  face: {
    justifyContent: 'space-between',
    paddingVertical: scale(12),
    paddingHorizontal: scale(15),
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: themeColors.solitudeE2,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  bottom: { alignItems: 'flex-end' },
  person: { maxWidth: '50%' },
  // A long name just fits
  flush: { paddingTop: 0 },
  avatar: { width: 40, height: 40, borderRadius: 20 },
  link: { flexDirection: 'row', alignItems: 'center' },
  linkIcon: { marginRight: scale(5) },
  all: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  allArrow: { marginLeft: scale(8) },
});
