/*
 * Works out what the beginning of a profile says and shows, and draws it as a head with a coloured
 * band. The hook joins two sources: the template gives the texts and the image, the report gives
 * the customer's name and gender and the kind of service. The component here, the summary card and
 * the introduction screen all draw from that hook, so a change in it shows in all three. The head
 * leads on to the introduction screen if there is a longer text.
 */
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import Picture from '../../../components/pictures/Picture';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { OverviewTemplate, TestReport } from '../../../core/reports/records';
import { fitPronouns } from '../../../core/reports/templates';
import { useTemplate } from '../../../core/reports/useTemplate';
import { assetAddress } from '../../../foundation/assetAddress';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  dataReport: TestReport;
  overViewContent: OverviewTemplate;
}

/** What the texts of a profile say of a person, and the picture that goes with them. */
export function useProfileHead({ service, customer }: TestReport, template: OverviewTemplate) {
  // Bound to the template, so text needs nothing but the beginning of a field's name here.
  const { text } = useTemplate(template);
  // The cast only tells the compiler about two further fields. Nothing checks them while running,
  // and either may be absent.
  const { IMAGE: image, KEEP_PERSONAL_PRONOUN: keep } = template as { IMAGE?: string; KEEP_PERSONAL_PRONOUN?: boolean };
  // Only a plain true makes it a child's profile; a missing service counts as none. The greeting
  // is the name with a comma, so "Kim" becomes "Kim,", and it stays undefined without a customer.
  // The picture likewise has no address without an image.
  return {
    isChild: service?.is_kid_service === true,
    greeting: customer?.name && `${customer.name},`,
    name: text('NAME_'),
    picture: image && assetAddress('profile-report-overview', image),
    // The name meant here is the beginning of a template field, such as SUMMARY_, and not that of
    // a person. The text is looked up first and then fitted to the customer's gender, with the
    // template's keep flag passed on. It is worked out anew at each call.
    fitted: (name: string) => fitPronouns(text(name), customer?.gender, keep),
  };
}

/** The head of a profile, below a bar of the same colour. */
export default function ProfileHeaderInfo({ dataReport, overViewContent }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // Of SUMMARY_DETAIL_ the head asks only whether it is empty, to show or leave out the link. The
  // introduction screen gets the same two params and reads the text again by itself.
  const { isChild, greeting, name, picture, fitted } = useProfileHead(dataReport, overViewContent);
  return (
    <View>
      <View style={styles.band}>
        <Image source={Images.bg_header_profile} style={styles.ground} resizeMode="stretch" alt="" />
        {greeting && <Text style={[Fonts.text16, Fonts.textWhite]}>{greeting}</Text>}
        <Text role="heading" aria-level={1} style={[Fonts.text30Bold, Fonts.textWhite, styles.name]}>
          {name}
        </Text>
      </View>
      <Picture source={picture} style={isChild ? styles.family : styles.person} contentFit="contain" />
      <View style={styles.side}>
        <HtmlParagraph htmlContent={fitted('SUMMARY_')} containerStyle={styles.summary} />
        {fitted('SUMMARY_DETAIL_') !== '' && (
          <Touchable
            style={styles.link}
            onPress={() => NavigationHelper.navigate('IntroductionDetailsScreen', { dataReport, overViewContent })}
            testID="see-introduction"
          >
            <Text style={[Fonts.text16Semi, styles.more]}>{t('test_report.see_more')}</Text>
            <Image
              source={Images.IC_RIGHT_CHEVRON}
              style={styles.chevron}
              tintColor={Colors.janitor}
              resizeMode="contain"
            />
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * The band cuts off what goes beyond its rounded corners, which keeps the background image in
 * shape. That is why the picture is placed after the band and not in it: pulled up by 150, a
 * person's picture of 314 still reaches 164 below the band, and a family's of 201, pulled up by
 * 140, reaches 61 below it.
 */
const styles = StyleSheet.create({
  band: {
    minHeight: scale(278),
    paddingTop: scale(16),
    paddingHorizontal: percentOfWidth(5),
    paddingBottom: scale(160),
    borderBottomLeftRadius: scale(20),
    borderBottomRightRadius: scale(20),
    overflow: 'hidden',
    backgroundColor: Colors.lightBlue,
  },
  ground: { position: 'absolute', left: 0, right: 0, top: 0, bottom: 0, width: '100%', height: '100%' },
  name: { maxWidth: percentOfWidth(70) },
  family: { alignSelf: 'center', width: scale(326), height: scale(201), marginTop: -scale(140) },
  person: { alignSelf: 'center', width: scale(267), height: scale(314), marginTop: -scale(150) },
  side: { paddingHorizontal: percentOfWidth(5) },
  summary: { marginTop: scale(24) },
  link: { flexDirection: 'row', alignItems: 'center', minHeight: scale(52) },
  more: { flex: 1, color: Colors.janitor },
  chevron: { width: scale(12), height: scale(12) },
});
