import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import CardRow from '../../components/lists/CardRow';
import Picture from '../../components/pictures/Picture';
import HomePagePlaceholder from '../../components/skeletons/HomePagePlaceholder';
import { onPressViewReport } from '../../core/navigation/openers';
import type { SampleReport } from '../../core/reports/records';
import { useAppSelector } from '../../core/store/hooks';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useFormats } from '../../foundation/formats/useFormats';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import CardTitle from '../cardParts/CardTitle';
import ShadowCard from '../cardParts/ShadowCard';

const WIDTH = scale(163);
const HEIGHT = scale(203);

function SampleItem({ report }: { report: SampleReport }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { name, representative_color_code: colour, images } = report.service ?? {};
  return (
    <ShadowCard width={WIDTH} height={HEIGHT}>
      <Touchable
        style={styles.tile}
        onPress={() => onPressViewReport({ report, isSample: true })}
        eventName={AnalyticTracking.OPEN_SAMPLE_REPORT}
        testID={`sample-report-${report.id}`}
      >
        <View style={styles.head}>
          <View style={[styles.bar, { backgroundColor: colour ? `#${colour}` : Colors.black }]} />
          <View style={styles.words}>
            <Text nOfLines={2} style={Fonts.text18Semi}>
              {name}
            </Text>
            <Text style={[Fonts.text12, Fonts.textDardGray]}>{t('homepage.sample_report')}</Text>
          </View>
        </View>
        <Picture source={images?.[0]?.medium} style={styles.picture} />
      </Touchable>
    </ShadowCard>
  );
}

/** Reports of nobody, to see what one tells. */
export default function SampleReports() {
  const { pluralizeString } = useFormats();
  const { list, loading } = useAppSelector(({ reports }) => reports.sampleReports);
  const shown = list.filter(({ show_sample_on_home_page }) => show_sample_on_home_page);

  if (!shown.length) return loading ? <HomePagePlaceholder.SampleReportView /> : null;
  return (
    <View style={styles.section}>
      <CardTitle title={pluralizeString(shown.length, 'homepage.sample_report', 'homepage.sample_reports')} />
      <CardRow
        items={shown}
        cardWidth={WIDTH + scale(16)}
        side={percentOfWidth(5.33)}
        renderItem={(report) => <SampleItem report={report} />}
        style={styles.row}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: scale(20) },
  // With room for the shadows
  row: { paddingVertical: scale(12) },
  tile: { flex: 1, justifyContent: 'space-between' },
  head: { flexDirection: 'row', paddingTop: scale(20), paddingRight: scale(10) },
  bar: { width: 2, height: 20, marginTop: scale(4), marginRight: scale(12) },
  words: { flex: 1 },
  picture: {
    width: WIDTH,
    height: scale(91),
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
  },
});
