/*
 * Lists the items of the report's first section under an optional introduction and title, with a
 * table of contents that jumps to each. The whole report arrives with the route, so the page gets
 * a fixed ready state. The contents name all items at once, while the items themselves are drawn
 * bit by bit and have an anchor only once they are there.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import { useOneByOne } from '../../../components/lists/useOneByOne';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import { useAnchors } from '../../../components/titles/useAnchors';
import type { RouteParams } from '../../../core/navigation/routes';
import type { TestItem } from '../../../core/reports/records';
import { useTemplate } from '../../../core/reports/useTemplate';
import { arrayFormat } from '../../../foundation/formats/lists';
import { escapeHtml } from '../../../foundation/html/escapeHtml';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import ReportPage from '../../framework/reportPage/ReportPage';
import { openResult } from '../../framework/results/openResult';
import ReportDetailItem from '../../framework/results/ReportDetailItem';

/**
 * Nothing is loaded here, so there is nothing to refresh either.
 */
const ready = { status: 'ready', refresh: () => undefined } as const;

/** The results of a profile, or of a part of a bundle, one below the other. */
export default function PotentialsDetailsScreen({
  route,
}: NativeStackScreenProps<RouteParams, 'PotentialsDetailsScreen'>) {
  const { dataReport: report, isReportPlus, isSample, test_section: entry } = route.params;
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // These texts are used only when isReportPlus is set.
  const { text } = useTemplate(entry);
  const { page, section: anchor, goTo, goAgain } = useAnchors<string>();
  const { service, customer } = report;
  const [section] = report.test_sections ?? [];
  const items = arrayFormat(section?.test_items);
  const drawn = useOneByOne(items.length, 2, goAgain);

  // The name is escaped because the text is rendered as HTML. Passing a function keeps characters
  // such as $& in a name from being read as a replacement pattern. Only the first {} is filled.
  const introduction = isReportPlus ? text('intro_text_').replace('{}', () => escapeHtml(customer?.name)) : '';
  const own = customer?.name ? t('report_profile.potentials', { value: customer.name }) : '';
  // An empty title leaves the heading out, as happens to a plain report without a customer's name.
  const title = isReportPlus ? text('summery_text_') : own;

  // An item merged in from another section carries that section's id, which takes precedence: one
  // marked 30 inside section 20 is opened with 30. Unmarked items belong to the section shown.
  const open = (item: TestItem & { test_section_id?: TestItem['id'] }) =>
    openResult(report, item.test_section_id ?? section?.id, item);

  // Anchors are indexes written as text, so contents and items must keep the same order. The
  // heading and the first item both lead to '0'.
  return (
    <ReportPage
      loaded={{ ...ready, known: report, report }}
      bar={{ title: service?.name, barTintColor: Colors.white }}
      isSample={isSample}
      menu={false}
      page={page}
      contentsTop={37}
      contents={[
        { label: t('nestling.genetic_traits'), isHeading: true, onPress: () => goTo('0') },
        ...items.map(({ category }, index) => ({ label: category?.name, onPress: () => goTo(String(index)) })),
      ]}
    >
      {() => (
        <View style={styles.content}>
          {introduction !== '' && <HtmlParagraph htmlContent={introduction} containerStyle={styles.introduction} />}
          {title !== '' && (
            <Text role="heading" aria-level={1} style={[Fonts.text22Semi, styles.title]}>
              {title}
            </Text>
          )}
          {items.slice(0, drawn).map((item, index) => (
            <View key={item.id ?? index} ref={anchor(String(index))}>
              <ReportDetailItem
                item={item}
                gender={customer?.gender ?? 3}
                sectionID={section?.test_overview_details?.[0]?.category?.score_mapper_id}
                onClickItem={() => open(item)}
              />
            </View>
          ))}
        </View>
      )}
    </ReportPage>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: scale(20), paddingHorizontal: percentOfWidth(5) },
  introduction: { marginBottom: scale(20) },
  title: { marginBottom: scale(10) },
});
