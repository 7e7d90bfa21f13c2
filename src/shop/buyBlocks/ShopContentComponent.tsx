import { StyleSheet, View } from 'react-native';
import SvgIcon from '../../components/elements/SvgIcon';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import { hasTestSample, openTestSample } from '../../core/navigation/openers';
import type { ShopService } from '../../core/shop/records';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import HealthDisclaimer from './HealthDisclaimer';

/** What a test is about, below its price. */
export default function ShopContentComponent({ serviceItem: item }: { serviceItem: ShopService }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { sample_report: report } = item;
  return (
    <View style={styles.content}>
      {report && hasTestSample(report) && (
        <Touchable
          style={styles.report}
          role="link"
          onPress={() => openTestSample(report)}
          eventName={AnalyticTracking.report.CLICK_REPORT_DETAIL_SCREEN}
          testID="sample-report"
        >
          <SvgIcon name="icon_sample_report" width={scale(22)} />
          <Text style={[Fonts.text16Semi, styles.link]}>{t('view_sample_report', { service: item.name ?? '' })}</Text>
        </Touchable>
      )}
      <HtmlParagraph htmlContent={item.introduction} FontStyle={styles.text} />
      <HealthDisclaimer item={item} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: percentOfWidth(5), paddingVertical: scale(16), backgroundColor: Colors.white },
  report: { flexDirection: 'row', alignItems: 'center', gap: scale(12), minHeight: scale(52) },
  link: { flex: 1, color: Colors.janitor },
  text: { fontSize: scale(16), lineHeight: scale(24) },
});
