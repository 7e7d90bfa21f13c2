import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import Picture from '../../../components/pictures/Picture';
import { servicesAt } from '../../../core/advocate/leads';
import type { Lead } from '../../../core/advocate/records';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import { useAppSelector } from '../../../core/store/hooks';
import { STATUS_SERVICE_PROCESS } from '../../../foundation/constants/leads';
import { useFormats } from '../../../foundation/formats/useFormats';
import type { TextKey } from '../../../foundation/texts/keys';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import FoldingSection from './FoldingSection';

interface Stage {
  value: number;
  text: TextKey;
  tint: string;
  icon: () => ImageSourcePropType;
}

const process = STATUS_SERVICE_PROCESS;

const stages: readonly Stage[] = [
  {
    value: process.customer_receive,
    text: 'affiliate.sample_customer_received',
    tint: 'rgba(80, 134, 242, 0.1)',
    icon: () => Images.ic_customer_receive,
  },
  {
    value: process.sample_collection_tessaron,
    text: 'affiliate.sample_collection_tessaron',
    tint: 'rgba(105, 191, 88, 0.1)',
    icon: () => Images.ic_collection_tessaron,
  },
  {
    value: process.sample_collection_us,
    text: 'affiliate.sample_collection_us',
    tint: 'rgba(162, 72, 243, 0.15)',
    icon: () => Images.ic_collection_us,
  },
  {
    value: process.test_report_issuance,
    text: 'affiliate.test_report_issuance',
    tint: 'rgba(250, 110, 57, 0.15)',
    icon: () => Images.ic_report_issuance,
  },
  {
    value: process.customer_consult,
    text: 'affiliate.customer_consult',
    tint: 'rgba(252, 21, 83, 0.15)',
    icon: () => Images.ic_customer_consult,
  },
];

const AT_ONCE = 3;

/** The tests that the lead has bought, and how far each has come. */
export default function LeadTests({ lead, isOther }: { lead: Lead; isOther: boolean }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { formatDateDisplay } = useFormats();
  const branch = useAppSelector(({ advocate }) => advocate.affiliate.managedBranch);
  // Orders of somebody else's lead are found among those of the branch
  const owner = isOther && branch ? { isBranch: true, advocate: branch } : undefined;
  const tests = stages.flatMap((stage) => servicesAt(lead, stage.value).map((service) => ({ service, stage })));
  if (!tests.length) return null;

  return (
    <FoldingSection
      title={t('affiliate.track_service_status')}
      closedHeight={Math.min(tests.length, AT_ONCE) * ROW}
      seeMore={tests.length > AT_ONCE ? 'always' : 'never'}
      testID="lead-tests"
    >
      {tests.map(({ service, stage: { text, tint, icon } }, index) => {
        const date = formatDateDisplay(service.created_at);
        return (
          <Touchable
            key={index}
            style={[styles.row, { backgroundColor: tint }]}
            onPress={() =>
              NavigationHelper.navigate('OrderLeadDetail', { ...owner, idItem: service.affiliate_order_id })
            }
            testID="lead-test"
          >
            <Picture source={service.images?.[0]?.thumbnail} style={styles.picture} />
            <View style={styles.words}>
              <Text nOfLines={1} style={Fonts.text16Semi}>
                {service.name}
              </Text>
              {Boolean(date) && (
                <Text nOfLines={2} style={[Fonts.text12, Fonts.textDimGray, styles.date]}>
                  {t('affiliate.created_day') + date}
                </Text>
              )}
              <View style={styles.stage}>
                <Image source={icon()} style={styles.icon} resizeMode="contain" alt="" />
                <Text nOfLines={1} style={[Fonts.text14, Fonts.textDimGray, styles.words]}>
                  {t(text)}
                </Text>
              </View>
            </View>
          </Touchable>
        );
      })}
    </FoldingSection>
  );
}

const HEIGHT = scale(96);
const GAP = scale(10);
const ROW = HEIGHT + GAP;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEIGHT,
    marginTop: GAP,
    paddingHorizontal: percentOfWidth(5),
  },
  picture: {
    width: scale(66),
    height: scale(66),
    marginRight: scale(14),
    borderRadius: 4,
    backgroundColor: Colors.whiteSmoke,
  },
  words: { flex: 1 },
  date: { lineHeight: scale(16), marginTop: 2 },
  stage: { flexDirection: 'row', alignItems: 'center', marginTop: scale(4) },
  icon: { width: scale(16), height: scale(16), marginRight: scale(6) },
});
