import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import Picture from '../../../components/pictures/Picture';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import { useFormats } from '../../../foundation/formats/useFormats';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import PersonHead, { type ProfileCardProps } from './PersonHead';
import { daysUntil, getTxtOnTrack, stepLine } from './profileRules';

/** A person who waits for the first report: where the sample is. */
export default function ProfileTabTrackingItem({ item, onPressOption }: ProfileCardProps) {
  const texts = useTexts();
  const { pluralizeString } = useFormats();
  const { Common, Fonts } = useTheme();
  const { gene_test: sample, gender, test_reports: reports } = item;
  const images = sample?.current_external_state?.images;
  const step = images?.findLast(({ role, status }) => role === gender && status === 1);
  const title = getTxtOnTrack(reports, texts);
  const days = daysUntil(sample?.time_until_report_issuance);
  const rest =
    days !== undefined &&
    pluralizeString(
      days,
      'genetic_profiles.expected_report_issuance_day',
      'genetic_profiles.expected_report_issuance_days',
    );

  return (
    <Touchable
      style={[Common.shadowReport, styles.card]}
      // Somebody just registered has no record to open yet
      onPress={
        sample
          ? () => {
              onPressOption?.();
              NavigationHelper.navigate('TrackingProfileScreen', { geneTest: item });
            }
          : undefined
      }
      testID="tracking-card"
    >
      <PersonHead item={item} />
      <Picture source={step?.image ?? Images.TRACKING_THUMP_MALE_1} style={styles.picture} contentFit="cover" />
      <View style={styles.words}>
        {Boolean(title) && <Text style={Fonts.text16Semi}>{title}</Text>}
        <HtmlParagraph htmlContent={stepLine(item, texts)} FontStyle={Fonts.text14} />
        {Boolean(title) && rest && <HtmlParagraph htmlContent={rest} FontStyle={[Fonts.text14, Fonts.textDimGray]} />}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: scale(16), borderRadius: scale(10), backgroundColor: Colors.white },
  picture: { width: '100%', height: percentOfWidth(50) },
  words: { padding: scale(16), gap: scale(4) },
});
