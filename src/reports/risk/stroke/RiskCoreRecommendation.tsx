/*
 * Turns the report's advice into one card with up to two bullet lists: what to do, then what to
 * avoid. Each list is headed by Head and drawn only if it has entries, with a line between them
 * only when both are there. The to-do texts pass through emphasised and are drawn as HTML, while
 * the texts on what to avoid go to Bullet as they are.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import type { TestReport } from '../../../core/reports/records';
import { arrayFormat } from '../../../foundation/formats/lists';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import Bullet from './Bullet';
import { emphasised } from './emphasised';
import StrokeCard from './StrokeCard';

/**
 * The icon has an empty alt because the title beside it says the same. Level 3 puts the heading
 * below the card's own title, which StrokeCard sets at level 2.
 */
function Head({ icon, title, colour }: { icon: ImageSourcePropType; title: string; colour: string }) {
  const { Fonts } = useTheme();
  return (
    <View style={styles.head}>
      <Image source={icon} style={styles.icon} alt="" />
      <Text role="heading" aria-level={3} style={[Fonts.text16Semi, { color: colour }]}>
        {title}
      </Text>
    </View>
  );
}

/** What to do about the risk of a stroke, and what to leave. */
export default function RiskCoreRecommendation({ dataReport }: { dataReport: TestReport }) {
  const { t } = useTexts();
  // Just the first item of each list is read, and its title holds the bullets. If the list is
  // absent or empty, arrayFormat is given undefined.
  const toDo = arrayFormat(dataReport.do_list_items?.[0]?.title);
  const toAvoid = arrayFormat(dataReport.avoid_list_items?.[0]?.title);
  // One filled list is enough for the card: two things to do and none to avoid give one heading,
  // two bullets and no line.
  if (!toDo.length && !toAvoid.length) return null;
  return (
    <StrokeCard title={t('canner_report.recommendation')}>
      {toDo.length > 0 && (
        <Head icon={Images.ic_should_do} title={t('test_report.should_do')} colour={Colors.ceruleanBlue} />
      )}
      {toDo.map((text) => (
        <Bullet key={text} isHtml>
          {emphasised(text, '#2F73EE')}
        </Bullet>
      ))}
      {toDo.length > 0 && toAvoid.length > 0 && <View style={styles.line} />}
      {toAvoid.length > 0 && (
        <Head icon={Images.ic_should_avoid} title={t('test_report.should_avoid')} colour={Colors.sohiRed} />
      )}
      {toAvoid.map((text) => (
        <Bullet key={text}>{text}</Bullet>
      ))}
    </StrokeCard>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: scale(10), marginBottom: scale(12) },
  icon: { width: scale(32), height: scale(32) },
  line: { height: 1, marginTop: scale(10), marginBottom: scale(20), backgroundColor: Colors.brightGray },
});
