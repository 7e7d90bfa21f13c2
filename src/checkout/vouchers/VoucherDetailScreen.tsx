import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ImageBackground, StyleSheet, View } from 'react-native';
import { readDay } from '../../components/birthDate/days';
import Text from '../../components/elements/Text';
import Loaded from '../../components/loading/Loaded';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import VoucherDetailHolder from '../../components/skeletons/VoucherDetailHolder';
import SectionTitle from '../../components/titles/SectionTitle';
import type { RouteParams } from '../../core/navigation/routes';
import { useLeaveRefused } from '../../core/navigation/useLeaveRefused';
import { useVoucher } from '../../core/payments/loads';
import type { ApplicableService, Voucher } from '../../core/payments/records';
import { useFormats } from '../../foundation/formats/useFormats';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import ApplicableProducts from './ApplicableProducts';
import PicturePage from './PicturePage';

type Props = NativeStackScreenProps<RouteParams, 'VoucherDetailScreen'>;

/** What a voucher is good for, and until when. */
export default function VoucherDetailScreen({ route: { params } }: Props) {
  const { t } = useTexts();
  const { formatDateDisplay } = useFormats();
  const { Fonts } = useTheme();
  const known = params.item ?? {};
  const loaded = useVoucher(known.id);
  useLeaveRefused(loaded.error);

  // A list tells enough to begin with
  const voucher: Partial<Voucher> | undefined = loaded.content ?? (known.campaign && known);
  const { campaign, code, expired_at, is_valid, applicable_services: services } = voucher ?? known;
  const day = readDay(expired_at);
  const sections: [string | undefined, string | undefined][] = [
    [campaign?.term_and_conditions_title, campaign?.term_and_conditions],
    [campaign?.how_to_use_title, campaign?.how_to_use],
  ];
  const products = (title: string, list: ApplicableService[] | undefined) => (
    <ApplicableProducts title={title} services={list} isAffiliateMode={params.isAffiliateMode} />
  );
  const section = (title: string | undefined, text: string | undefined) =>
    Boolean(text) && (
      <View key={title}>
        <SectionTitle title={title ?? ''} />
        <HtmlParagraph htmlContent={text} FontStyle={styles.text} />
      </View>
    );

  return (
    <PicturePage
      title={campaign?.voucher_title || campaign?.name || t('gift_voucher.voucher')}
      picture={campaign?.campaign_banner_image?.[0]?.image}
      // The placeholder has its own
      height={voucher || loaded.hasFailed ? scale(212) : 0}
      isRefreshing={loaded.isRefreshing}
      onRefresh={loaded.refresh}
    >
      {voucher && Boolean(code) && (
        <ImageBackground
          source={Images.BG_VOUCHER_CODE}
          resizeMode="stretch"
          style={styles.ticket}
          imageStyle={GlobalStyles.imageRemote}
        >
          <Text selectable style={Fonts.text20Bold} testID="voucher-code">
            {code}
          </Text>
          {day && (
            <Text style={[Fonts.text14, Fonts.textDavyGrey]}>
              {`${t('exp_date')}: ${formatDateDisplay(new Date(day.year, day.month - 1, day.day), false)}`}
            </Text>
          )}
        </ImageBackground>
      )}
      <Loaded
        page={{ ...loaded, content: voucher, hasReloadFailed: loaded.hasReloadFailed || loaded.hasFailed }}
        loading={<VoucherDetailHolder />}
      >
        {() => (
          <View style={styles.content}>
            {section(campaign?.highlight_title, campaign?.highlight)}
            {is_valid && (
              <>
                {products(t('applicable_for'), services?.purchase)}
                {products(t('unlock_report'), services?.unlock)}
                {products(t('gift_voucher.upgrade_report'), services?.upgrade)}
              </>
            )}
            {sections.map(([title, text]) => section(title, text))}
          </View>
        )}
      </Loaded>
    </PicturePage>
  );
}

const TICKET = scale(82);

const styles = StyleSheet.create({
  ticket: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: scale(264),
    height: TICKET,
    marginTop: -TICKET / 2,
  },
  content: { paddingHorizontal: percentOfWidth(5) },
  text: { fontSize: scale(14), lineHeight: scale(22), color: Colors.davyGrey },
});
