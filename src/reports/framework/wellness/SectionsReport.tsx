/*
 * Draws a report as one long page: head, overview with the baby card, recommendations, one block
 * of results for each part, and the stroke result last in a combined report. SectionsReport works
 * out the list of contents from the loaded report, while Sections draws the blocks that the list
 * points to. The two meet only in the anchor names kept by useAnchors, so a name has to be built
 * alike on both sides. Results are drawn step by step through useOneByOne, whose callback sends
 * the page to the item it was opened for.
 */
import type { ComponentRef, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import { useOneByOne } from '../../../components/lists/useOneByOne';
import TryAgain from '../../../components/loading/TryAgain';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import { TextBlock } from '../../../components/skeletons/blocks';
import SectionTitle from '../../../components/titles/SectionTitle';
import { useAnchors } from '../../../components/titles/useAnchors';
import type { TestReport, TestSection } from '../../../core/reports/records';
import type { LoadedReport } from '../../../core/reports/useReport';
import { ReportClass, Values } from '../../../foundation/constants/reports';
import { arrayFormat } from '../../../foundation/formats/lists';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { readable } from '../../../foundation/theme/readable';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import NestlingSection from '../../profile/baby/NestlingSection';
import BehaviorIntelligenceSummary from '../../profile/intelligence/BehaviorIntelligenceSummary';
import { mergedProfile } from '../../profile/intelligence/mergedProfile';
import TVasoOverview from '../../risk/stroke/TVasoOverview';
import ReportActionComponent from '../reportActions/ReportActionComponent';
import ReportBlocks from '../reportPage/ReportBlocks';
import ReportPage from '../reportPage/ReportPage';
import SectionResults, { resultsIn } from '../results/SectionResults';
import Recommendations from './Recommendations';

interface Props {
  loaded: LoadedReport;
  isSample?: boolean;
  /**
   * ReportDetailScreen takes it from the route first, then from the report's own service.
   * HEALTH_CLASS empties the list of contents, but the results are still drawn.
   */
  reportClass?: number;
  /** The report also has the result of a stroke. */
  isCombined?: boolean;
  /** A result's code, "overview" or "recommendation". */
  moveToItem?: string;
}

/** A baby's results have a card of their own. */
const isBaby = ({ category }: TestSection) => category?.score_mapper_id === Values.NESTLING;
/**
 * Positions in this filtered list number the anchors, so the contents and Sections must both take
 * their parts from here. With a baby's part first and vitamins second, vitamins become part 0.
 */
const shownSections = ({ test_sections: sections }: TestReport) =>
  arrayFormat(sections).filter((section) => !isBaby(section));

/**
 * Either kind is enough. The answer decides on the entry in the contents, on the block in the page
 * and on how many results are drawn at first, so all three agree.
 */
const isAdvising = ({ nutrition_recommendation, fitness_recommendation }: TestReport) =>
  Boolean(nutrition_recommendation || fitness_recommendation);

/** The name of the product that alone tells of it. */
const STROKE = 'T-Vaso';

/** They fill the first view, unless there are recommendations above them. */
const FIRST_RESULTS = 2;

const partOf = (index: number) => `part ${index}`;

/** A report that is told section by section. */
export default function SectionsReport(props: Props) {
  const { loaded, isSample, reportClass, isCombined, moveToItem } = props;
  // While loading, report can be missing; known then fills the title and the head with what is
  // there so far.
  const { report, known } = loaded;
  const { t } = useTexts();
  const { page, section, goTo, goAgain } = useAnchors<string>();

  const sections = report ? shownSections(report) : [];
  const hasRecommendations = report && isAdvising(report);
  // Entries follow the order of the blocks on the page. Only single results carry isResult, and
  // its absence is what makes an entry a heading further down.
  const contents =
    reportClass === ReportClass.HEALTH_CLASS
      ? []
      : [
          ...(report?.test_sections?.some(isBaby) ? [{ label: t('nestling.overview'), anchor: 'overview' }] : []),
          ...(hasRecommendations ? [{ label: t('test_report.recommendation'), anchor: 'recommendation' }] : []),
          ...sections.flatMap(({ category, health_test_items, test_items }, index) => [
            { label: category?.name, anchor: partOf(index) },
            ...[...arrayFormat(health_test_items), ...arrayFormat(test_items)].map((item) => ({
              label: item.category?.name,
              anchor: String(item.category?.score_mapper_id),
              isResult: true,
            })),
          ]),
          ...(report?.rsc_chart_data && isCombined ? [{ label: STROKE, anchor: STROKE }] : []),
        ];

  return (
    <ReportPage
      loaded={loaded}
      bar={{ title: known.customer?.name || known.service?.name, barTintColor: Colors.white }}
      loading={
        <>
          <Head report={known}>
            <TextBlock width="95%" line={scale(24)} lines={4} />
          </Head>
          <ReportBlocks blocks={['card', 'card', 'heading', 'curve']} />
        </>
      }
      isSample={isSample}
      page={page}
      contents={contents.map(({ label, anchor, ...kind }) => ({
        label,
        isHeading: !('isResult' in kind),
        // For the names of single results, Sections hands the same anchor function on to
        // SectionResults.
        onPress: () => goTo(anchor),
      }))}
    >
      {(shown) => (
        <Sections
          report={shown}
          loaded={loaded}
          isSample={isSample}
          isCombined={isCombined}
          reportClass={reportClass}
          anchor={section}
          onWhole={() => goAgain(moveToItem)}
        />
      )}
    </ReportPage>
  );
}

interface HeadProps {
  /**
   * Partial, because the head is also drawn from known while the rest is still loading.
   */
  report: Partial<TestReport>;
  /** Its name, where the service tells none. */
  otherwise?: string;
  /** What it is about. */
  children: ReactNode;
}

/** Which report it is. */
function Head({ report: { service }, otherwise, children }: HeadProps) {
  const { Fonts } = useTheme();
  // The code comes without its #, which is added below; a missing or empty one gives #444444.
  const colour = service?.representative_color_code;
  return (
    <View style={styles.head}>
      <Text
        role="heading"
        aria-level={1}
        style={[Fonts.text28Bold, { color: readable(colour ? `#${colour}` : '#444444') }]}
      >
        {/* The blank keeps the place of a name that is still to come */}
        {service?.name || otherwise || '\u00a0'}
      </Text>
      <View style={styles.intro}>{children}</View>
    </View>
  );
}

interface SectionsProps extends Pick<Props, 'loaded' | 'isSample' | 'isCombined' | 'reportClass'> {
  report: TestReport;
  /**
   * Called with a name, it gives the ref for the view that goTo finds under that name.
   */
  anchor: (name: string) => (view: ComponentRef<typeof View> | null) => void;
  onWhole: () => void;
}

function Sections({ report, loaded, isSample, anchor, isCombined, reportClass, onWhole }: SectionsProps) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const hasRecommendations = isAdvising(report);
  const sections = shownSections(report);
  // Counts the drawing steps ahead of a part. A part without results still takes one step, so that
  // it gets its turn. For parts with 3, 0 and 2 results, this gives 0, 3 and 4, and all is 6. With
  // drawn at 4, the first part shows its 3 results and the empty one is there, while the third
  // waits for step 5.
  const before = (index: number) => sections.slice(0, index).reduce((sum, part) => sum + (resultsIn(part) || 1), 0);
  const all = before(sections.length);
  const drawn = useOneByOne(all, hasRecommendations ? 0 : FIRST_RESULTS, onWhole);

  // As before grows with each part, the filter below keeps an unbroken run from the start. So
  // index is still the place in sections after it, and the anchors match the contents. The stroke
  // result waits until drawn reaches all, or later results would push it down. Without a template,
  // a report with a merged profile gets a button that calls refresh.
  return (
    <>
      <Head report={report} otherwise={isCombined ? '' : 'T-Guard'}>
        <HtmlParagraph htmlContent={report.intro_text} FontStyle={Fonts.textDavyGrey} />
      </Head>
      <View style={styles.body}>
        {!isSample && <ReportActionComponent report={report} loaded={loaded} />}
        <View ref={anchor('overview')}>
          {loaded.template ? (
            <BehaviorIntelligenceSummary dataReport={report} overViewContent={loaded.template} isSample={isSample} />
          ) : (
            mergedProfile(report) && <TryAgain onPress={loaded.refresh} isPart />
          )}
          <NestlingSection dataReport={report} isSample={isSample} />
        </View>
        {hasRecommendations && (
          <View ref={anchor('recommendation')}>
            <SectionTitle title={t('test_report.recommendation')} place="report" />
            <Recommendations report={report} isCombined={isCombined} />
          </View>
        )}
        {sections
          .filter((_, index) => before(index) < drawn)
          .map((section, index) => (
            <View key={section.id ?? index} ref={anchor(partOf(index))}>
              <SectionResults
                report={report}
                section={section}
                reportClass={reportClass}
                drawn={Math.min(resultsIn(section), drawn - before(index))}
                anchor={anchor}
              />
            </View>
          ))}
        {isCombined && drawn >= all && report.rsc_chart_data && (
          <View ref={anchor(STROKE)}>
            <SectionTitle title={STROKE} place="report" />
            <TVasoOverview dataReport={report} isSample={isSample} />
          </View>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  head: {
    paddingTop: scale(8),
    paddingBottom: scale(24),
    paddingHorizontal: percentOfWidth(5),
    backgroundColor: Colors.white,
  },
  intro: { marginTop: scale(8) },
  body: { paddingTop: scale(16), paddingHorizontal: percentOfWidth(5) },
});
