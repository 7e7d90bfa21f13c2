/*
 * Shows a bundle of reports on a child as a list of parts, each open, waiting, locked or unknown.
 * The template names the parts, the loaded report holds the sections of those that are there, and
 * a second request for the person's other reports lets partState tell the rest apart. Pressing an
 * open part sends a copy of the report, cut down to that one section, to the detail screen of its
 * product. If the second request failed, pressing a part that isn't open repeats it.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Image, StyleSheet, View } from 'react-native';
import SvgIcon from '../../../components/elements/SvgIcon';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import TryAgain from '../../../components/loading/TryAgain';
import PageTitle from '../../../components/titles/PageTitle';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { RouteParams } from '../../../core/navigation/routes';
import { getLiteTestReport } from '../../../core/reports/endpoints';
import type { OverviewTemplate, TestReport } from '../../../core/reports/records';
import { useReport } from '../../../core/reports/useReport';
import { useTemplate } from '../../../core/reports/useTemplate';
import { bodyOf } from '../../../core/request/reply';
import { useLoaded } from '../../../core/request/useLoaded';
import { Values } from '../../../foundation/constants/reports';
import { arrayFormat } from '../../../foundation/formats/lists';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import ReportActionComponent from '../../framework/reportActions/ReportActionComponent';
import ReportBlocks from '../../framework/reportPage/ReportBlocks';
import ReportPage from '../../framework/reportPage/ReportPage';
import { type BundleEntry, type PartState, partState, sectionOf } from './bundleParts';

const templateCode = () => 'NESTLING_PLUS';

/** Reports on a child under one roof: which there are, and which are still to come. */
export default function NestlingPlusReportDetail({
  route,
}: NativeStackScreenProps<RouteParams, 'NestlingPlusReportDetail'>) {
  // The report in the route may be little more than an id, so the page below draws from the loaded
  // one that ReportPage hands to its child function.
  const { report, isSample } = route.params;
  const loaded = useReport(report, { templateCode, isSample });
  // Without a template there are no parts to list; the title stays and TryAgain loads anew.
  // Samples get no actions.
  return (
    <ReportPage
      loaded={loaded}
      bar={{
        titleTextView: styles.bar,
        children: <Image source={Images.logo_nestling_plus} style={styles.logo} resizeMode="contain" alt="" />,
      }}
      isSample={isSample}
      ground={Colors.white}
      loading={<ReportBlocks blocks={['text', 'row', 'row', 'row', 'row']} />}
    >
      {(shown) => (
        <View style={styles.page}>
          {shown.service?.name && <PageTitle isHidden title={shown.service.name} />}
          {loaded.template ? (
            <Parts report={shown} template={loaded.template} isSample={isSample} />
          ) : (
            <TryAgain onPress={loaded.refresh} />
          )}
          {!isSample && (
            <View style={styles.actions}>
              <ReportActionComponent report={shown} loaded={loaded} />
            </View>
          )}
        </View>
      )}
    </ReportPage>
  );
}

interface PartsProps {
  report: TestReport;
  template: OverviewTemplate;
  isSample?: boolean;
}

/**
 * Mounted only once the template is there, so its hooks can rely on it.
 */
function Parts({ report, template, isSample }: PartsProps) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const entries = useTemplate(template).list<BundleEntry>('TEST_SECTIONS');
  const person = report.customer?.id;
  // A reply without test_reports stays undefined instead of becoming an empty list. The difference
  // matters to partState: undefined makes a part 'unknown' even if the bundle has its section,
  // while with an empty list that part would be 'open'.
  const others = useLoaded(
    person,
    async () => {
      const reports = bodyOf(await getLiteTestReport(person ?? ''))?.test_reports;
      return reports && arrayFormat(reports);
    },
    person !== undefined,
  );
  // The sentence about the number of reports appears when some parts are there but not all: with 2
  // sections for 5 entries it names 2, with 0 or 5 it is left out.
  const count = report.test_sections?.length ?? 0;
  return (
    <>
      {Boolean(report.customer?.name) && <Text style={[Fonts.text18Semi, styles.person]}>{report.customer?.name}</Text>}
      <Text style={[Fonts.text14, styles.intro]}>
        {t('nestling.report')}
        <SvgIcon name="nestling_plus" width={scale(94)} height={scale(16)} style={styles.name} />
        {t('nestling.is_a_genetic_report')}
        <Text style={Fonts.text14Semi}>{`${t('nestling.nutrition_milk')} `}</Text>
        {t('nestling.and')}
        <Text style={Fonts.text14Semi}>{`${t('nestling.awareness')}.`}</Text>
        {count > 0 && count < entries.length && t('nestling.the_report_you_reading', { number: count })}
      </Text>
      {entries.map((entry, index) => (
        <Part
          key={index}
          entry={entry}
          state={partState(report, entry, others.content)}
          onPress={() => openPart(report, entry, isSample)}
          loadAgain={others.hasFailed ? others.reload : undefined}
        />
      ))}
    </>
  );
}

/**
 * Reached from parts in state 'open', which partState returns only after sectionOf has found a
 * section. The empty list below is therefore a fallback for the types.
 */
function openPart(report: TestReport, entry: BundleEntry, isSample?: boolean): void {
  const section = sectionOf(report, entry);
  const title = entry.service?.name;
  // A new object, so the loaded bundle stays unchanged. The section has to stand alone because
  // detail code such as babySection reads the first one, which in the whole bundle could belong to
  // another part. Of the service just the name is replaced; its codes are still those of the
  // bundle.
  const dataReport = {
    ...report,
    service: { ...report.service, name: title },
    test_sections: section ? [section] : [],
  };
  // The product code chooses the screen, not score_mapper_id, which finds the section. Products
  // without a screen of their own, and entries without a code, end in the last branch.
  const product = entry.service?.report_score_mapper_id;
  if (product === Values.T_MIND_KID) {
    NavigationHelper.navigate('BehaviorntelligenceDetail', { dataReport, isSample, title });
  } else if (product === Values.NESTLING) {
    NavigationHelper.navigate('NestlingReportDetail', { dataReport, isReportPlus: true, isSample });
  } else {
    NavigationHelper.navigate('PotentialsDetailsScreen', {
      dataReport,
      isReportPlus: true,
      isSample,
      test_section: entry,
    });
  }
}

interface PartProps {
  entry: BundleEntry;
  state: PartState;
  /**
   * Used in state 'open' alone.
   */
  onPress: () => void;
  /** What the part is couldn't be asked. */
  loadAgain?: () => void;
}

function Part({ entry, state, onPress, loadAgain }: PartProps) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { text } = useTemplate(entry);
  // An empty summary gets no Text, so it leaves no blank line under the name.
  const summary = text('summery_text_');
  // A part that isn't open can be pressed only while loadAgain is given, that is after the list of
  // reports failed to load. With neither action the tile is disabled.
  const press = state === 'open' ? onPress : loadAgain;
  // The state is part of the testID, and tests find tiles by it, as in part-69-unknown. An unknown
  // part looks closed but carries no label, so that it claims neither to be locked nor to be on
  // its way.
  return (
    <Touchable
      style={[styles.part, state !== 'open' && styles.closed]}
      onPress={press}
      disabled={!press}
      testID={`part-${entry.service?.report_score_mapper_id}-${state}`}
    >
      <View style={styles.words}>
        <Text style={[Fonts.text16Semi, { color: Colors.rhino1 }]}>{entry.service?.name}</Text>
        {summary !== '' && <Text style={Fonts.text14}>{summary}</Text>}
      </View>
      {state === 'locked' && (
        <View style={styles.state}>
          <SvgIcon name="icon_clock" width={scale(12)} style={styles.clock} />
          <Text style={[Fonts.text12Semi, Fonts.textRight, Fonts.textFantasyRomance, styles.stateText]}>
            {t('nestling.report_not_unlocked')}
          </Text>
        </View>
      )}
      {state === 'waiting' && (
        <Text style={[Fonts.text12Semi, Fonts.textRight, styles.state, { color: Colors.rhino1 }]}>
          {t('nestling.waiting_for_report')}
        </Text>
      )}
      {state === 'open' && (
        <Image source={Images.IC_ARROW} style={styles.arrow} tintColor="black" resizeMode="contain" />
      )}
    </Touchable>
  );
}

/**
 * In a tile, closed follows part in the style array and so replaces its white background. The
 * state column is held to 28 percent of the width, and stateText may shrink, so a long label wraps
 * beside the clock instead of pushing the name away.
 */
const styles = StyleSheet.create({
  // After the arrow
  bar: { left: scale(44), width: scale(182), justifyContent: 'flex-start' },
  logo: { width: scale(182), height: scale(50) },
  page: { paddingHorizontal: 20 },
  person: { marginTop: scale(12), marginBottom: -scale(7) },
  intro: { marginVertical: scale(15), lineHeight: scale(22) },
  name: { marginBottom: -scale(3) },
  part: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(80),
    marginTop: scale(12),
    padding: scale(16),
    borderWidth: 1,
    borderColor: Colors.neutralDisabled,
    borderRadius: scale(4),
    backgroundColor: Colors.white,
  },
  closed: { backgroundColor: Colors.neutralDisabled },
  words: { flex: 1, marginRight: scale(12) },
  state: { flexDirection: 'row', maxWidth: percentOfWidth(28) },
  clock: { marginTop: scale(4), marginRight: 4 },
  stateText: { flexShrink: 1 },
  arrow: { width: scale(6), height: scale(10) },
  actions: { marginTop: scale(32) },
});
