/*
 * Shows a report trait by trait: highlights, discoveries, the traits in their groups, then other
 * reports. The screen component loads the report and keeps the tabs in step with the scrolling,
 * while TraitReport draws the content. The two are joined by the anchors: TraitReport puts their
 * refs on its sections, and the screen measures those sections or scrolls to them. The lower parts
 * appear step by step as a counter grows, so a section may still be empty when it is measured or
 * chosen.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import ConsultationReport from '../../../booking/cards/ConsultationReport';
import Text from '../../../components/elements/Text';
import { useOneByOne } from '../../../components/lists/useOneByOne';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import type { SheetHandle } from '../../../components/sheet/SheetProps';
import SectionTitle from '../../../components/titles/SectionTitle';
import { useAnchors } from '../../../components/titles/useAnchors';
import { openProduct } from '../../../core/navigation/openers';
import type { RouteParams } from '../../../core/navigation/routes';
import type { GenericReport } from '../../../core/reports/records';
import { areTold, countText } from '../../../core/reports/values';
import { useAppSelector } from '../../../core/store/hooks';
import { ReportSectionKey } from '../../../foundation/constants/reports';
import { arrayFormat } from '../../../foundation/formats/lists';
import { escapeHtml } from '../../../foundation/html/escapeHtml';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import TraitItemComponent from '../../profile/traitCards/TraitItemComponent';
import OtherReports from '../moreReports/OtherReports';
import UnlockableReports from '../moreReports/UnlockableReports';
import ModalRequestPdf from '../pdfRequest/ModalRequestPdf';
import ReportBlocks from '../reportPage/ReportBlocks';
import ReportPage from '../reportPage/ReportPage';
import { DiscoverySummary, HighlightedDiscoveries } from './Discoveries';
import Highlights from './Highlights';
import { ReportCounts, ReportHead } from './ReportHead';
import SectionTabs from './SectionTabs';
import { traitGroups } from './traitGroups';
import { useTraitReport } from './useTraitReport';

const { HIGHLIGHT_REPORT_DEATIL, DISCOVERIES_REPORT_DEATIL, TRAITS_REPORT_DETAIL } = ReportSectionKey;
/** No tab belongs to what follows the traits. */
const OTHERS = 'OTHER_REPORT';
/**
 * From top to bottom, as on the page. The search for the section in view relies on this order and
 * on OTHERS being last.
 */
const sections = [HIGHLIGHT_REPORT_DEATIL, DISCOVERIES_REPORT_DEATIL, TRAITS_REPORT_DETAIL, OTHERS] as const;
type Section = (typeof sections)[number];

/** The discoveries, counted and told, above the traits. */
const UPPER_PARTS = 2;

/** A section is in view once its heading has come this near to the top. */
const NEAR = scale(120);

/** A report that tells its results trait by trait. */
export default function GenericReportDetail({ route }: NativeStackScreenProps<RouteParams, 'GenericReportDetail'>) {
  // Both default to false, and a report counts as the person's own only when neither is set. That
  // decides on the PDF request and the consultation.
  const { isReportTeaser: isTeaser = false, isSample = false } = route.params;
  const loaded = useTraitReport(route.params);
  const { page, section, goTo, goAgain, measure } = useAnchors<Section>();
  // A plain string, since the tabs hand back their choice as one. It starts with the section at
  // the top of the page.
  const [focus, setFocus] = useState<string>(HIGHLIGHT_REPORT_DEATIL);

  // Spread into the props of a section's View, which ties that View to its name.
  const place = (name: Section) => ({ ref: section(name) });
  /** Measured each time: browsers don't tell when something above has moved a section. */
  const follow = (offset: number) => {
    // Starts anew with each call and ends as the last section whose top has passed the limit. With
    // NEAR at 120, an offset of 500 and tops at 0, 400, 900 and 2000, the limit is 620 and the
    // discoveries are in view. The focus is set once, in the answer for OTHERS, so the answers
    // have to come in the order of the sections and that one must not be missing.
    let inView: Section = HIGHLIGHT_REPORT_DEATIL;
    for (const name of sections) {
      measure(name, (top) => {
        if (top <= offset + NEAR) inView = name;
        if (name === OTHERS) setFocus(inView);
      });
    }
  };
  const choose = (name: string) => {
    // Marks the tab at once, without waiting for the scrolling to bring its section into view.
    setFocus(name);
    // The cast isn't checked at run time, so each tab's key has to be one of the sections above.
    goTo(name as Section);
  };

  return (
    <ReportPage
      loaded={loaded}
      bar={{ rightItemComponent: () => <Image source={Images.gene_logo} style={styles.logo} /> }}
      menu={false}
      loading={
        <>
          <View style={styles.side}>
            <ReportHead report={loaded.known} />
          </View>
          <ReportBlocks blocks={['card', 'heading', 'card', 'card']} />
        </>
      }
      isSample={isSample}
      page={page}
      onRest={follow}
      footer={<SectionTabs focus={focus} onChoose={choose} />}
    >
      {(report) => (
        <TraitReport
          report={report}
          loaded={loaded}
          isTeaser={isTeaser}
          isOwn={!isTeaser && !isSample}
          place={place}
          goTo={goTo}
          onWhole={goAgain}
        />
      )}
    </ReportPage>
  );
}

interface TraitReportProps {
  report: GenericReport;
  /**
   * Taken from the hook itself, so that this type follows whatever the hook returns.
   */
  loaded: ReturnType<typeof useTraitReport>;
  isTeaser: boolean;
  /**
   * Neither a teaser nor a sample.
   */
  isOwn: boolean;
  place: (name: Section) => object;
  goTo: (name: Section) => unknown;
  /**
   * The anchors' goAgain, passed on to useOneByOne. Parts drawn later can move the sections below
   * them.
   */
  onWhole: () => void;
}

/**
 * Draws the report around one counter, drawn, which lets the parts in from top to bottom. The
 * heads, the counts and the highlights don't wait for it.
 */
function TraitReport(props: TraitReportProps) {
  const { report, loaded, isTeaser, isOwn, place, goTo, onWhole } = props;
  // Filled by ModalRequestPdf, which is there only for an own report, as is the button that opens
  // it. Hence the optional call.
  const pdf = useRef<SheetHandle>(null);
  const test = report.service?.id;
  // Stays undefined without a product to open; the button below a teaser's discoveries is then
  // left out.
  const onPressUnlock = test === undefined ? undefined : () => openProduct(test);
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const email = useAppSelector(({ userprofile }) => userprofile.userprofile.email);
  // Pages of traits tell children's ones apart by it
  const customer = { ...report.customer, ...(!isTeaser && { is_kid: report.service?.is_kid_service }) };
  const highlights = arrayFormat(report.highlights);
  // The number of groups sets how many steps the counter has, so it is needed before useOneByOne
  // is called.
  const groups = traitGroups(report.traits);
  // Two rows of highlights fill the first view
  const drawn = useOneByOne(UPPER_PARTS + groups.length + 1, highlights.length > 2 ? 0 : 1, onWhole);
  // Two upper parts, the groups and one last step for the other reports. With 3 groups that makes
  // 6: the summary comes at 1, the highlighted discoveries at 2, the heading of the traits with
  // the first group at 3, the third group at 5 and the other reports at 6. Counting starts at 0
  // when there are more than two highlights, and otherwise at 1, so that the summary is there from
  // the start.
  const isWhole = drawn > UPPER_PARTS + groups.length;

  // The four Views with an anchor are drawn from the beginning, even while they are empty, and
  // only their content waits. Making one of them conditional would leave its ref without a target:
  // a tab could not scroll there, and without OTHERS the focus would no longer follow the page.
  return (
    <View>
      <View style={styles.side}>
        <ReportHead report={report} onPressPdf={isOwn ? () => pdf.current?.open() : undefined} />
        {isOwn && (
          <ConsultationReport listBooking={loaded.bookings} isLoading={loaded.areBookingsLoading} dataReport={report} />
        )}
      </View>
      <View {...place(HIGHLIGHT_REPORT_DEATIL)} style={styles.side}>
        <ReportCounts
          report={report}
          toTraits={() => goTo(TRAITS_REPORT_DETAIL)}
          toDiscoveries={() => goTo(DISCOVERIES_REPORT_DEATIL)}
        />
        {highlights.length > 0 && (
          <Highlights highlights={highlights} customer={customer} isTeaser={isTeaser} onPressUnlock={onPressUnlock} />
        )}
      </View>
      <View {...place(DISCOVERIES_REPORT_DEATIL)} style={styles.side}>
        {drawn > 0 && <DiscoverySummary report={report} />}
        {drawn > 1 && (
          <HighlightedDiscoveries
            report={report}
            customer={customer}
            isTeaser={isTeaser}
            onPressUnlock={onPressUnlock}
          />
        )}
      </View>
      <View {...place(TRAITS_REPORT_DETAIL)} style={styles.side}>
        {drawn > UPPER_PARTS && (
          <>
            <SectionTitle title={t('genetic_report.traits')} place="report" />
            {customer.name && report.service?.name && areTold(report.no_of_traits) && (
              <HtmlParagraph
                htmlContent={t(
                  report.no_of_traits === 1
                    ? 'genetic_report.trait_analyzed'
                    : 'genetic_report.a_total_traits_unlocked',
                  {
                    customer: escapeHtml(customer.name),
                    report: escapeHtml(report.service.name),
                    number: countText(report.no_of_traits),
                  },
                )}
                FontStyle={Fonts.textDavyGrey}
              />
            )}
          </>
        )}
        {groups.slice(0, Math.max(0, drawn - UPPER_PARTS)).map(({ category, traits }, group) => (
          <View key={category?.id ?? group} style={styles.group}>
            {category?.name && <Text style={[Fonts.text16Semi, Fonts.textDavyGrey, styles.name]}>{category.name}</Text>}
            {traits.map((trait, index) => (
              <TraitItemComponent
                key={trait.id ?? index}
                trait={trait}
                customer={customer}
                isUnlock={isTeaser}
                onPressUnlock={onPressUnlock}
              />
            ))}
          </View>
        ))}
      </View>
      <View {...place(OTHERS)}>
        {isWhole && loaded.others.length > 0 && <OtherReports reports={loaded.others} />}
        {isWhole && loaded.unlockable.length > 0 && (
          <View style={styles.side}>
            <UnlockableReports reports={loaded.unlockable} name={customer.name} />
          </View>
        )}
      </View>
      {isOwn && (
        <ModalRequestPdf
          refModalPdf={pdf}
          id={report.id}
          packageName={report.service?.name ?? ''}
          customer={report.customer}
          knownEmail={email}
        />
      )}
    </View>
  );
}

/**
 * The side padding is set on each section and not on the whole page, so OtherReports can use the
 * full width while UnlockableReports, in the same section, is indented.
 */
const styles = StyleSheet.create({
  logo: { width: scale(30), height: scale(30), borderRadius: scale(15) },
  side: { paddingHorizontal: percentOfWidth(5) },
  group: { marginTop: scale(28) },
  name: { marginBottom: scale(12) },
});
