import { Image, StyleSheet, View } from 'react-native';
import Card from '../../../components/elements/Card';
import Touchable from '../../../components/elements/Touchable';
import Picture from '../../../components/pictures/Picture';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import SectionTitle from '../../../components/titles/SectionTitle';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { OverviewTemplate } from '../../../core/reports/records';
import { useTemplate } from '../../../core/reports/useTemplate';
import { assetAddress } from '../../../foundation/assetAddress';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  title: string;
  template: OverviewTemplate;
  /** The member with the rows. */
  name: string;
}

/** What a template has to read on one subject; each row opens a page. */
export default function ContentRows({ title, template, name }: Props) {
  const { Fonts } = useTheme();
  const { text, list } = useTemplate(template);
  const rows = list<{ ICON?: string }>(name);
  if (!rows.length) return null;

  const open = (row: object) =>
    NavigationHelper.navigate('WVScreen', {
      isStatic: true,
      content: {
        title: text('TITLE_CONTENT_', row) || text('TITLE_', row),
        content: text('CONTENT_', row),
        subtitle: text('SUB_TITLE_', row),
        subcontent: text('SUB_CONTENT_', row),
      },
    });

  return (
    <View>
      <SectionTitle place="report" title={title} />
      <Card style={styles.card}>
        {rows.map((row, index) => (
          <Touchable
            key={index}
            style={styles.row}
            onPress={() => open(row)}
            eventName={AnalyticTracking.report.CLICK_INFO_ITEM_DETAIL}
          >
            {row.ICON && (
              <Picture source={assetAddress('risk-core-report', row.ICON)} style={styles.icon} contentFit="contain" />
            )}
            <View style={[styles.words, index > 0 && styles.line]}>
              <View style={styles.title}>
                <HtmlParagraph htmlContent={text('TITLE_', row)} FontStyle={Fonts.text16Semi} />
              </View>
              <Image source={Images.IC_RIGHT_CHEVRON} style={styles.chevron} resizeMode="contain" />
            </View>
          </Touchable>
        ))}
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 0, paddingVertical: scale(4) },
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: scale(56), height: scale(56), marginVertical: scale(8), marginRight: scale(12) },
  words: { flex: 1, flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', minHeight: scale(52) },
  line: { borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
  title: { flex: 1, marginRight: scale(12), paddingVertical: scale(8) },
  chevron: { width: scale(12), height: scale(12) },
});
