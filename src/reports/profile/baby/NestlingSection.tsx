/*
 * Shows the baby's part of a larger report as a card with picture, name and short description. A
 * press opens NestlingReportDetail with a cut-down copy of the report already in memory, so that
 * screen gets a report of the baby's part alone. Below the card stands a heading for the parts
 * that follow, if there are any.
 */
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import Picture from '../../../components/pictures/Picture';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { TestReport } from '../../../core/reports/records';
import { Values } from '../../../foundation/constants/reports';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { babySummary, topPicture } from './babyParts';

interface Props {
  /** Of many parts. */
  dataReport: TestReport;
  /** Nobody's own report, also when its part is opened. */
  isSample?: boolean;
}

/** The product's own name. */
const NESTLING = 'Nestling';

/** The baby report in a report of many parts, as a card that opens it. */
export default function NestlingSection({ dataReport: report, isSample }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // Found by the same category code by which SectionsReport keeps this part out of its ordinary
  // results. Change one without the other and the part would appear twice or not at all.
  const section = report.test_sections?.find(({ category }) => category?.score_mapper_id === Values.NESTLING);
  // Lets SectionsReport place this component in any report without asking first. The return has to
  // stay below the hooks, which must run in the same order on each render.
  if (!section) return null;
  // Compares the objects themselves, not their ids. A report with nothing but the baby's part gets
  // no heading, since no analysis would follow it.
  const hasMore = report.test_sections?.some((other) => other !== section);

  // Builds new objects and leaves the open report as it is. From parts A, baby and B, the copy
  // keeps only baby. The service's name is replaced because the opened screen takes its title from
  // there. Its other fields, such as the customer, are kept, as the name and the age are read from
  // them.
  const open = () =>
    NavigationHelper.navigate('NestlingReportDetail', {
      isReportPlus: true,
      isSample,
      dataReport: { ...report, service: { ...report.service, name: NESTLING }, test_sections: [section] },
    });

  return (
    <View>
      <Touchable style={styles.card} onPress={open} testID="baby-card">
        <Picture source={topPicture(section)} style={styles.picture} contentFit="cover" />
        <View style={styles.head}>
          <Text style={[Fonts.text24Semi, styles.name]}>{NESTLING}</Text>
          <Image
            source={Images.IC_RIGHT_CHEVRON}
            style={styles.chevron}
            tintColor={Colors.white}
            resizeMode="contain"
          />
        </View>
        <View style={styles.text}>
          <HtmlParagraph htmlContent={babySummary(section).short_description} />
          <View style={styles.more}>
            <Text style={[Fonts.text16, styles.detail]}>{t('genetic_profiles.view_detail')}</Text>
            <Image
              source={Images.IC_RIGHT_CHEVRON}
              style={styles.small}
              tintColor={Colors.janitor}
              resizeMode="contain"
            />
          </View>
        </View>
      </Touchable>
      {hasMore && (
        <Text role="heading" aria-level={2} style={[Fonts.text24Semi, styles.title]}>
          {t('nestling.detail_analysis')}
        </Text>
      )}
    </View>
  );
}

/**
 * The head lies over the top of the picture, which takes up the full width as a square. The card's
 * hidden overflow cuts both to its round corners.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: scale(20),
    borderWidth: 1,
    borderColor: Colors.solitudeE2,
    borderRadius: scale(10),
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
  picture: { width: '100%', aspectRatio: 1 },
  head: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: scale(16),
    backgroundColor: Colors.cerisePink,
  },
  name: { color: Colors.white },
  chevron: { width: scale(12), height: scale(12) },
  text: { paddingTop: scale(25), paddingHorizontal: scale(16) },
  more: { flexDirection: 'row', alignItems: 'center', minHeight: scale(52) },
  detail: { color: Colors.janitor },
  small: { width: scale(10), height: scale(10), marginLeft: scale(8) },
  title: { marginTop: scale(40) },
});
