import Dialog from '../../components/dialog/Dialog';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import type { BlockchainWallet } from '../../core/wallet/records';
import { buildKeys } from '../../foundation/config';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { balanceType } from '../../foundation/constants/wallet';
import { getUnitValue } from '../../foundation/formats/lists';
import { Language } from '../../foundation/texts/i18n';
import { useLanguage } from '../../foundation/texts/perLanguage';
import { useTexts } from '../../foundation/texts/useTexts';
import { useTheme } from '../../foundation/theme/useTheme';
import { openExternal } from '../../platform/openExternal';

interface Props {
  wallet: BlockchainWallet;
  /** The token, or the genetic picture. */
  about: 'token' | 'picture';
  isOpen: boolean;
  onClose: () => void;
}

const LEARN_MORE = '/get-your-own-seq-nft?lang=';

/** What the things in the wallet are: in the service's words, else in the client's own. */
export default function WalletExplained({ wallet, about, isOpen, onClose }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const language = useLanguage();
  const isToken = about === 'token';
  const { token } = getUnitValue(wallet.balances, isToken ? balanceType.currency : balanceType.asset) ?? {};
  const more = `${buildKeys.WEB_BASE}${LEARN_MORE}${language === Language.CN ? 'zh' : language}`;
  return (
    <Dialog
      isOpen={isOpen}
      isForm
      title={t(isToken ? 'my_wallet.about_quvo_title' : 'my_wallet.about_snft_title')}
      onClose={onClose}
      testID="wallet-explained"
      buttons={
        isToken
          ? [{ title: t('close'), kind: 'outline', onPress: onClose }]
          : [
              {
                title: t('my_wallet.learn_more_about_snft'),
                onPress: () => openExternal(more),
                eventName: AnalyticTracking.myWallet.CLICK_LEARN_MORE_ABOUT_SNFT,
              },
            ]
      }
    >
      <HtmlParagraph
        htmlContent={token?.description || t(isToken ? 'my_wallet.about_quvo' : 'my_wallet.about_snfk')}
        FontStyle={Fonts.text16}
      />
    </Dialog>
  );
}
