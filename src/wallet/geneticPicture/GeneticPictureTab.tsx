/*
 * Shows a wallet's genetic token as a picture with the owner's name, a way to share it and its
 * facts on the blockchain. The balances of the wallet decide everything: without a positive
 * holding there is only a notice, which can still be pulled to refresh. With one, the contract
 * address can be copied and the explorer opened. Sharing asks the parent for the film and opens a
 * sheet; the film itself comes back later as a prop. The parent thus owns the loading, and this
 * component only the sheet's handle and the copied mark.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import ViewCollapse from '../../components/choices/ViewCollapse';
import { useCopied } from '../../components/copy/useCopied';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import RefreshControl from '../../components/lists/RefreshControl';
import { Path, Svg } from '../../components/shadow/svgShapes';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import type { BlockchainWallet, GeneticFilm } from '../../core/wallet/records';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { balanceType } from '../../foundation/constants/wallet';
import { getUnitValue } from '../../foundation/formats/lists';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { Images } from '../../foundation/theme/Images';
import { percentOfHeight, percentOfWidth, scale, verticleSale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { openExternal } from '../../platform/openExternal';
import { MISSING, shortened } from '../token/shortened';
import ModalShareSnft from './ModalShareSnft';
import ShareButton from './ShareButton';

interface Props {
  wallet: BlockchainWallet;
  /**
   * Undefined until the parent has it. It is only passed on to the share sheet.
   */
  film?: GeneticFilm;
  /**
   * Called on each press of the share button, so repeated calls are the parent's to deal with.
   */
  askForFilm: () => void;
  refreshing: boolean;
  onRefresh: () => void;
  /** Opens what there is to know about such pictures. */
  explain: () => void;
}

/** The token that stands for somebody's genetic data. */
export default function GeneticPictureTab({ wallet, film, askForFilm, refreshing, onRefresh, explain }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // Null while the notice is shown, since the sheet isn't drawn then. Hence the optional calls on
  // it.
  const sheet = useRef<SheetHandle>(null);
  // The one entry among the balances that concerns this token. It may be missing, and everything
  // read from it below allows for that.
  const asset = getUnitValue(wallet.balances, balanceType.asset);
  const { copy, isCopied } = useCopied();
  // An empty contract stands for none: the row then shows the placeholder and gets no copy button.
  // `explorer` and `token_id` stay undefined instead and are checked where they are used.
  const { contract_address: contract = '', explorer_url: explorer, token_id } = asset ?? {};

  // biome-ignore lint/correctness/useExhaustiveDependencies: another wallet has another picture
  useEffect(() => () => sheet.current?.close(), [wallet.key]);

  // Made once for both branches, so the customer can also refresh when the token isn't there yet.
  const control = <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />;
  // `Number` takes in text as well as numbers and absent values: "1" gives 1 and shows the
  // picture, while "0" and "0.00" give 0 and a missing balance gives NaN, all of which end at the
  // notice. This return has to stay below the hooks, which must run on every render.
  if (!Number(asset?.balance)) {
    return (
      <ScrollView refreshControl={control} contentContainerStyle={styles.none}>
        <Text style={[Fonts.text16, Fonts.textDavyGrey, Fonts.textCenter]}>{t('my_wallet.dont_have_snft')}</Text>
      </ScrollView>
    );
  }
  return (
    <>
      <ScrollView refreshControl={control} contentContainerStyle={styles.content} testID="picture-tab">
        <View style={styles.picture}>
          <Image
            source={Images.bg_gene_info}
            // A browser would keep its own size
            style={[StyleSheet.absoluteFill, GlobalStyles.imageRemote]}
            resizeMode="cover"
            alt=""
          />
          <Text style={[Fonts.text14, Fonts.textWhite]}>{t('my_wallet.owner')}</Text>
          <Text nOfLines={2} style={[Fonts.text24Semi, Fonts.textWhite]}>
            {wallet.name?.toUpperCase()}
          </Text>
          <ShareButton
            title={t('my_wallet.share_snft')}
            style={styles.share}
            onPress={() => {
              // Asked for before the sheet opens and not waited for: the sheet appears at once,
              // and the film reaches it through `mp4Snft` when the parent has it.
              askForFilm();
              sheet.current?.open();
            }}
            testID="share"
          />
          <Touchable
            style={styles.what}
            onPress={explain}
            eventName={AnalyticTracking.myWallet.CLICK_SHOW_ABOUT_SNFT}
            testID="about-picture"
          >
            <Image source={Images.icon_question_mark} tintColor={Colors.white} style={styles.question} alt="" />
            <Text style={[Fonts.text16Semi, Fonts.textWhite]}>{t('my_wallet.what_is_snft')}</Text>
          </Touchable>
        </View>
        <ViewCollapse title={t('affiliate.details')} startsOpen headerStyle={styles.heading} style={styles.details}>
          <Fact
            label={t('my_wallet.contract_address')}
            value={contract ? shortened(contract, 22, 9, 6) : MISSING}
            icon={<FactIcon source={isCopied ? Images.icon_select : Images.COPY_ICON} />}
            action={t('copy')}
            onPress={contract ? () => copy(contract) : undefined}
          />
          <Fact
            label="SeqNFT ID"
            value={String(token_id ?? MISSING)}
            icon={<OutsideIcon />}
            action={t('my_wallet.view_on_explorer')}
            onPress={explorer ? () => openExternal(explorer) : undefined}
          />
        </ViewCollapse>
      </ScrollView>
      <ModalShareSnft refModal={sheet} profileSelect={wallet} mp4Snft={film} />
    </>
  );
}

/**
 * Tinted in one colour, so the copy sign and the tick that replaces it after copying look alike in
 * the row. The empty `alt` is enough because the button around it carries the label.
 */
const FactIcon = ({ source }: { source: ImageSourcePropType }) => (
  <Image source={source} tintColor={Colors.janitor} style={styles.icon} resizeMode="contain" alt="" />
);

/** The press leaves the client. */
const OutsideIcon = () => (
  <Svg width={scale(20)} height={scale(20)} viewBox="0 0 24 24" fill="none">
    <Path
      d="M12 6h-6a2 2 0 0 0 -2 2v10a2 2 0 0 0 2 2h10a2 2 0 0 0 2 -2v-6M11 13l9 -9M15 4h5v5"
      stroke={Colors.janitor}
      strokeWidth={1.6}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);

/**
 * One fact about the token, with at most one thing to do with it.
 */
interface FactProps {
  label: string;
  value: string;
  icon: ReactNode;
  /**
   * What the press does, in words. It is read out before the label, as in "Copy: Contract
   * address", since the button shows nothing but an icon.
   */
  action: string;
  /**
   * Left out when there is nothing to copy or open. The whole button then disappears, icon
   * included, rather than standing there without effect.
   */
  onPress?: () => void;
}

/**
 * The label takes the free room, so the value and the button keep to the right. Only the icon
 * reacts to a press, not the row.
 */
function Fact({ label, value, icon, action, onPress }: FactProps) {
  const { Fonts } = useTheme();
  return (
    <View style={styles.fact}>
      <Text style={[Fonts.text14, Fonts.textDimGray, styles.label]}>{label}</Text>
      <Text style={Fonts.text16}>{value}</Text>
      {onPress && (
        <Touchable style={styles.button} onPress={onPress} accessibilityLabel={`${action}: ${label}`}>
          {icon}
        </Touchable>
      )}
    </View>
  );
}

/**
 * The side of the square that can be pressed, larger than the icon of 20 in it. Centred, the icon
 * has (44 - 20) / 2 = 12 on either side, and the button's right margin of -12 takes just that
 * back: the icon ends flush with the row while the area reaches beyond it. Changing one of the
 * three sizes means changing the margin, too.
 */
const FINGER = scale(44);

/**
 * `none` grows to the full height so that the notice stands in the middle and the empty page can
 * still be pulled. The height of `picture` is the smaller of two: on a low window the share of 76
 * percent wins, which leaves the facts below in sight.
 */
const styles = StyleSheet.create({
  none: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: percentOfWidth(10) },
  content: { paddingBottom: 100 },
  picture: {
    // By the width, as the drawing: its helix ends above the words
    height: Math.min(verticleSale(490), percentOfHeight(76)),
    justifyContent: 'flex-end',
    paddingHorizontal: percentOfWidth(5),
    paddingBottom: scale(16),
    overflow: 'hidden',
  },
  share: { marginTop: scale(16) },
  what: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: scale(52) },
  question: { width: scale(18), height: scale(18), marginRight: scale(8) },
  heading: { minHeight: scale(52) },
  details: { marginHorizontal: percentOfWidth(5) },
  fact: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(52),
    borderTopWidth: 1,
    borderTopColor: Colors.whisperGrey,
  },
  label: { flex: 1, marginRight: scale(8) },
  button: { width: FINGER, height: FINGER, marginRight: -scale(12), alignItems: 'center', justifyContent: 'center' },
  icon: { width: scale(20), height: scale(20) },
});
