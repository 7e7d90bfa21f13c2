/*
 * Draws a card with the head and the summary of a profile that lies within a larger report. The
 * head's texts and picture come from useProfileHead, which reads the whole report, while
 * mergedProfile takes the profile out of it. Pressing the card hands that merged profile, together
 * with the overview content, to the detail screen. Without a profile nothing is drawn.
 */
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import Picture from '../../../components/pictures/Picture';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import SectionTitle from '../../../components/titles/SectionTitle';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { OverviewTemplate, TestReport } from '../../../core/reports/records';
import { Values } from '../../../foundation/constants/reports';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale, verticleSale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { mergedProfile } from './mergedProfile';
import { useProfileHead } from './ProfileHeaderInfo';

interface Props {
  /**
   * The whole report and not yet the profile: its customer and service decide the greeting, the
   * pronouns and the picture's size, and its sections decide the title.
   */
  dataReport: TestReport;
  /** Of the profile in the report. */
  overViewContent: OverviewTemplate;
  /** Nobody's own report, also when its profile is opened. */
  isSample?: boolean;
}

/** The profile in a report of many parts, as a card that opens it. */
export default function BehaviorIntelligenceSummary({ dataReport, overViewContent, isSample }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // Runs before it is known whether there is a profile, because a hook has to be called in every
  // render. So it must cope with a report that ends up without a card.
  const { isChild, greeting, name, picture, fitted } = useProfileHead(dataReport, overViewContent);
  // This is what the detail screen receives as its dataReport, in place of the whole report. As
  // overViewContent goes along with it, that screen doesn't work out a template code of its own.
  const profile = mergedProfile(dataReport);
  if (!profile) return null;
  // One section of this category is enough. Sections without a category don't count, and a report
  // without sections gives undefined, which picks the ordinary title. Nothing but the title
  // depends on it.
  const hasBaby = dataReport.test_sections?.some(({ category }) => category?.score_mapper_id === Values.NESTLING);
  return (
    <View>
      <SectionTitle
        place="report"
        title={t(hasBaby ? 'nestling.overview' : 'report_profile.behavior_intelligence_summary')}
      />
      <Touchable
        style={styles.card}
        onPress={() =>
          NavigationHelper.navigate('BehaviorntelligenceDetail', { dataReport: profile, isSample, overViewContent })
        }
        testID="profile-summary"
      >
        <View style={[styles.band, isChild && styles.childBand]}>
          <Image source={Images.bg_header_profile} style={styles.ground} resizeMode="stretch" alt="" />
          <View style={styles.row}>
            <Text style={[Fonts.text16, Fonts.textWhite, styles.fill]}>{greeting}</Text>
            <Image
              source={Images.IC_RIGHT_CHEVRON}
              style={styles.chevron}
              tintColor={Colors.white}
              resizeMode="contain"
            />
          </View>
          <Text style={[Fonts.text30Bold, Fonts.textWhite, styles.name]}>{name}</Text>
        </View>
        <Picture source={picture} style={isChild ? styles.family : styles.person} contentFit="contain" />
        <View style={styles.text}>
          <HtmlParagraph htmlContent={fitted('SUMMARY_')} />
          <View style={[styles.row, styles.more]}>
            <Text style={[Fonts.text16Semi, styles.fill, { color: Colors.janitor }]}>
              {t('genetic_profiles.view_detail')}
            </Text>
            <Image source={Images.IC_RIGHT_CHEVRON} style={styles.chevron} resizeMode="contain" />
          </View>
        </View>
      </Touchable>
    </View>
  );
}

/**
 * The picture follows the band and is pulled up over its lower padding, so paddingBottom and the
 * negative marginTop have to change together. For a person both are 160: of the 285 in height, 160
 * stand on the band and 125 below it. For a child both are 80, and childBand has to come after
 * band in the style list to win.
 */
const styles = StyleSheet.create({
  card: {
    marginBottom: scale(16),
    borderWidth: 1,
    borderColor: Colors.solitudeE2,
    borderRadius: scale(10),
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
  band: {
    paddingTop: scale(16),
    paddingHorizontal: scale(16),
    paddingBottom: scale(160),
    borderBottomLeftRadius: scale(20),
    borderBottomRightRadius: scale(20),
    overflow: 'hidden',
    backgroundColor: Colors.lightBlue,
  },
  childBand: { paddingBottom: scale(80) },
  ground: { position: 'absolute', left: 0, right: 0, top: 0, bottom: 0, width: '100%', height: '100%' },
  row: { flexDirection: 'row', alignItems: 'center' },
  fill: { flex: 1 },
  chevron: { width: scale(12), height: scale(12) },
  name: { maxWidth: percentOfWidth(70) },
  family: { alignSelf: 'center', width: verticleSale(303), height: verticleSale(185), marginTop: -scale(80) },
  person: { alignSelf: 'center', width: scale(244), height: scale(285), marginTop: -scale(160) },
  text: { paddingTop: scale(16), paddingHorizontal: scale(16) },
  more: { minHeight: scale(52) },
});
