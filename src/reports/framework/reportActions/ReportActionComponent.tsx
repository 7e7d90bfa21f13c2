/*
 * Gathers the actions below a report: the consultation block, a card of links, and the sheet for
 * requesting the file. The bookings and the guide come in through `loaded`, so this component
 * starts no loading of its own here. The file link opens the sheet through a ref, while the guide
 * link navigates and takes the guide along as a route parameter. In affiliate mode the guide link
 * and its placeholder are both left out.
 */
import { useRef } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import ConsultationReport from '../../../booking/cards/ConsultationReport';
import Card from '../../../components/elements/Card';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import type { SheetHandle } from '../../../components/sheet/SheetProps';
import { Fading, Line } from '../../../components/skeletons/blocks';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { TestReport } from '../../../core/reports/records';
import type { LoadedReport } from '../../../core/reports/useReport';
import { isAffiliateMode } from '../../../core/session/access';
import { useAppSelector } from '../../../core/store/hooks';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import ModalRequestPdf from '../pdfRequest/ModalRequestPdf';

/**
 * The report supplies the product name, the customer and the known email. The loading flags come
 * separately, so the consultation block and the guide link can appear at different times.
 */
interface Props {
  report: TestReport;
  /** What `useReport` gives. */
  loaded: Pick<LoadedReport, 'bookings' | 'areBookingsLoading' | 'guide' | 'isGuideLoading'>;
}

/**
 * `eventName` is not used by `Link` itself: it goes on to `Touchable` together with `onPress`.
 */
interface LinkProps {
  icon: ImageSourcePropType;
  text: string;
  onPress: () => void;
  eventName: string;
  /**
   * Draws the line that parts this link from the one above, so the first link goes without.
   */
  hasLine?: boolean;
}

/**
 * The border sits on the words and not on the whole row, so it begins to the right of the icon.
 */
function Link({ icon, text, hasLine, ...press }: LinkProps) {
  const { Fonts } = useTheme();
  return (
    <Touchable style={styles.link} {...press}>
      <Image source={icon} style={styles.icon} resizeMode="contain" />
      <View style={[styles.words, hasLine && styles.line]}>
        <Text style={[Fonts.text16Semi, { color: Colors.cyanBlue }]}>{text}</Text>
      </View>
    </Touchable>
  );
}

/** Keeps the place of a link, so that nothing moves when it comes. */
const LinkHolder = () => (
  <Fading style={styles.link}>
    <Line width={60} style={styles.holder} />
  </Fading>
);

/** What one can do with a report of one's own: talk about it, have it as a file, learn to read it. */
export default function ReportActionComponent({ report, loaded }: Props) {
  const { t } = useTexts();
  // The sheet is mounted along with the actions and opened by this handle. Before the handle is
  // set, a press does nothing.
  const pdf = useRef<SheetHandle>(null);
  // While the guide loads, a placeholder stands in its row. If loading ends without a guide, the
  // row disappears and the file link remains alone.
  const { bookings, areBookingsLoading, guide, isGuideLoading } = loaded;
  const product = report.service?.name ?? '';
  // Advocates have no page for it
  const hasGuides = !useAppSelector(isAffiliateMode);
  return (
    <View style={styles.actions}>
      <ConsultationReport listBooking={bookings} isLoading={areBookingsLoading} dataReport={report} />
      <Card style={styles.links}>
        <Link
          icon={Images.icon_request_pdf}
          text={t('request_pdf_report')}
          onPress={() => pdf.current?.open()}
          eventName={AnalyticTracking.report.CLICK_REQUEST_PDF_REPORT}
        />
        {hasGuides && isGuideLoading && <LinkHolder />}
        {hasGuides && guide && (
          <Link
            icon={Images.icon_question_mark}
            text={t('profilePage.how_to_read_v_report', { value: product })}
            onPress={() => NavigationHelper.navigate('QAReportScreen', { readingGuides: guide })}
            eventName={AnalyticTracking.report.CLICK_HOW_TO_READ_REPORT}
            hasLine
          />
        )}
      </Card>
      <ModalRequestPdf
        refModalPdf={pdf}
        id={report.id}
        packageName={product}
        customer={report.customer}
        knownEmail={report.customer?.email}
      />
    </View>
  );
}

/**
 * `holder` starts where the words of a real link do: 24 for the icon and 12 for the margin of
 * `words` make its 36. The placeholder also shares `link` with its minimum height of 52. Change
 * these together, or the row shifts when the guide arrives.
 */
const styles = StyleSheet.create({
  actions: { gap: scale(16) },
  links: { marginBottom: 0, paddingVertical: scale(3) },
  link: { flexDirection: 'row', alignItems: 'center', minHeight: scale(52) },
  holder: { marginLeft: scale(36), marginBottom: 0 },
  icon: { width: scale(24), height: scale(24) },
  words: { flex: 1, minHeight: scale(52), justifyContent: 'center', marginLeft: scale(12), paddingVertical: scale(3) },
  line: { borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
});
