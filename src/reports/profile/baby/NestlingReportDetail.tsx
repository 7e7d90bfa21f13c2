/*
 * Shows the baby report as a row of parts followed by its genetic results, drawn step by step. The
 * screen gets its report through useReport and builds the parts and the items once for each
 * render. Both the list of contents and Sections work from these same two lists, so an entry has a
 * block to go to. The name of a part is its React key and its anchor, while a result's anchor is
 * its score_mapper_id as text.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import { useOneByOne } from '../../../components/lists/useOneByOne';
import { useAnchors } from '../../../components/titles/useAnchors';
import { useNow } from '../../../components/useNow';
import type { RouteParams } from '../../../core/navigation/routes';
import type { TestItem, TestReport } from '../../../core/reports/records';
import { type LoadedReport, useReport } from '../../../core/reports/useReport';
import { arrayFormat } from '../../../foundation/formats/lists';
import type { TextKey } from '../../../foundation/texts/keys';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import ReportActionComponent from '../../framework/reportActions/ReportActionComponent';
import ReportBlocks from '../../framework/reportPage/ReportBlocks';
import ReportPage from '../../framework/reportPage/ReportPage';
import { openResult } from '../../framework/results/openResult';
import ReportDetailItem from '../../framework/results/ReportDetailItem';
import BabyNutritionGuideline, { guidelineFor } from './BabyNutritionGuideline';
import { babySection, babySummary } from './babyParts';
import GenesHighlightComponent from './GenesHighlightComponent';
import NestlingHeaderOverview from './NestlingHeaderOverview';
import TestItemsOverview from './TestItemsOverview';
import TipsRecommendationView from './TipsRecommendationView';
import TypeInfantSeekingView from './TypeInfantSeekingView';

/**
 * One block of the page. Its name must differ from those of the other parts and from details, the
 * anchor of the band above the results.
 */
interface Part {
  name: string;
  /** In the list of contents; without one it isn't listed. */
  label?: TextKey;
  isHeading?: boolean;
  /**
   * In partsOf it may be false, empty or undefined at first; the filter at its end drops such
   * parts, so the ones it returns have something to show.
   */
  content: ReactNode;
}

/** The parts of a report between its head and its results in detail; what has no content is left out. */
function partsOf(report: TestReport, now: Date, actions: ReactNode): Part[] {
  const section = babySection(report);
  const summary = babySummary(section);
  const guideline = guidelineFor(report, now);
  // This order is the order on the page and in the contents. Conditions stand here and not in the
  // components, because a component that draws nothing would still leave its entry in the
  // contents. The actions have no label, so they are drawn but not listed.
  return [
    {
      name: 'head',
      label: 'nestling.overview',
      isHeading: true,
      content: <NestlingHeaderOverview dataReport={report} />,
    },
    {
      name: 'results',
      label: 'nestling.your_baby_result',
      content: arrayFormat(section.test_items).length > 0 && <TestItemsOverview dataReport={report} />,
    },
    { name: 'actions', content: actions },
    {
      name: 'genes',
      label: 'nestling.gen_important_insights',
      content: arrayFormat(summary.genes_highlight).length > 0 && <GenesHighlightComponent dataReport={report} />,
    },
    {
      name: 'formula',
      label: 'nestling.type_of_infant',
      content: (summary.type_of_infant_formula_name ||
        arrayFormat(summary.type_of_infant_formula_recommendation).length > 0) && (
        <TypeInfantSeekingView dataReport={report} />
      ),
    },
    {
      name: 'nutrition',
      label: 'nestling.baby_nutrition_guideline',
      content: guideline && <BabyNutritionGuideline guideline={guideline} />,
    },
    {
      name: 'tips',
      label: 'nestling.tips_and_recommendation',
      content: arrayFormat(summary.tips_and_recommendation).length > 0 && (
        <TipsRecommendationView dataReport={report} />
      ),
    },
  ].filter(({ content }) => content) as Part[];
}

/** A report on the first years of a child, by itself or as a part of another. */
export default function NestlingReportDetail({ route }: NativeStackScreenProps<RouteParams, 'NestlingReportDetail'>) {
  const { params } = route;
  const { isSample = false } = params;
  // The route comes in two forms: with dataReport, a report already at hand, as NestlingSection
  // passes it, or with report, the one to open. A given report is handed to useReport and also
  // turns off the page's menu.
  const given = 'dataReport' in params ? params.dataReport : undefined;
  const opened = 'report' in params ? params.report : params.dataReport;
  const loaded = useReport(opened, { report: given, isSample });
  const { t } = useTexts();
  const { page, section: anchor, goTo, goAgain } = useAnchors<string>();
  const now = useNow(opened.id);
  const { report } = loaded;

  // A sample gets no actions. The false or undefined left here is then filtered out in partsOf.
  const actions = report && !isSample && (
    <View style={styles.actions}>
      <ReportActionComponent report={report} loaded={loaded} />
    </View>
  );
  // Empty until there is a report, so the contents are empty, too, while it loads.
  const parts = report ? partsOf(report, now, actions) : [];
  const items = report ? arrayFormat(babySection(report).test_items) : [];

  return (
    <ReportPage
      loaded={loaded}
      bar={{ title: loaded.known.service?.name, titleColor: Colors.white, barTintColor: Colors.cerisePink }}
      isSample={isSample}
      menu={given ? false : undefined}
      ground={Colors.white}
      loading={<ReportBlocks blocks={['picture', 'text', 'heading', 'card']} />}
      page={page}
      contentsTop={37}
      contents={[
        ...parts.flatMap(({ name, label, isHeading }) =>
          label ? { label: t(label), isHeading, onPress: () => goTo(name) } : [],
        ),
        ...(items.length
          ? [{ label: t('nestling.genetic_traits'), isHeading: true, onPress: () => goTo('details') }]
          : []),
        ...items.map(({ category }) => ({
          label: category?.name,
          // Must be the same text as the anchor set around the item in Sections.
          onPress: () => goTo(String(category?.score_mapper_id)),
        })),
      ]}
    >
      {(shown) => <Sections report={shown} parts={parts} items={items} anchor={anchor} onWhole={goAgain} />}
    </ReportPage>
  );
}

interface SectionsProps {
  report: NonNullable<LoadedReport['report']>;
  parts: readonly Part[];
  items: readonly TestItem[];
  anchor: ReturnType<typeof useAnchors<string>>['section'];
  /**
   * Here it is goAgain without a name, as this route has no item to move to.
   */
  onWhole: () => void;
}

/** What the first view holds comes at once. */
const AT_ONCE = 1;

function Sections({ report, parts, items, anchor, onWhole }: SectionsProps) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { customer } = report;
  const section = babySection(report);
  // One count runs through the parts first and then the results. With 5 parts and 3 results there
  // are 8 steps: 1 shows the head alone, 5 all parts, 6 adds the band and the first result, and 8
  // completes the page.
  const drawn = useOneByOne(parts.length + items.length, AT_ONCE, onWhole);

  const open = (item: TestItem) => openResult(report, section.id, item);

  // The band comes together with the first result, so it doesn't stand over nothing. Math.max
  // matters while parts are still being drawn: with 5 parts and drawn at 1, slice would get -4,
  // which counts from the end and would show 2 of 6 results too early. The gender falls back to 3
  // only if it is null or undefined.
  return (
    <View>
      {parts.slice(0, drawn).map(({ name, content }) => (
        <View key={name} ref={anchor(name)} style={name !== 'head' && name !== 'actions' && styles.side}>
          {content}
        </View>
      ))}
      {items.length > 0 && drawn > parts.length && (
        <View ref={anchor('details')} style={styles.band}>
          <Text role="heading" aria-level={2} style={[Fonts.text18Bold, Fonts.textWhite, Fonts.textCenter]}>
            {t('nestling.genetic_traits')}
          </Text>
        </View>
      )}
      {items.slice(0, Math.max(drawn - parts.length, 0)).map((item, index) => (
        <View key={item.id ?? index} ref={anchor(String(item.category?.score_mapper_id))} style={styles.item}>
          <ReportDetailItem
            item={item}
            gender={customer?.gender ?? 3}
            sectionID={section.test_overview_details?.[0]?.category?.score_mapper_id}
            onClickItem={() => open(item)}
          />
        </View>
      ))}
    </View>
  );
}

/**
 * Sections gives side to neither the head nor the actions, as both bring their own side margins or
 * padding; the actions would otherwise be inset by 10 percent instead of 5.
 */
const styles = StyleSheet.create({
  side: { paddingHorizontal: percentOfWidth(5) },
  actions: { marginTop: scale(24), paddingHorizontal: percentOfWidth(5) },
  band: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: scale(60),
    marginTop: scale(60),
    marginBottom: scale(20),
    paddingHorizontal: percentOfWidth(5),
    backgroundColor: Colors.sapphire,
  },
  item: { paddingHorizontal: percentOfWidth(5) },
});
