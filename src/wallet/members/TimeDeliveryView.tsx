import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Timeline from '../../components/lists/Timeline';
import type { DaoProject } from '../../core/dao/records';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { arrayFormat } from '../../foundation/formats/lists';
import { useFormats } from '../../foundation/formats/useFormats';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import FoldingSection from './FoldingSection';

/** What a project has done and will do, by month. */
export default function TimeDeliveryView({ daoDetail }: { daoDetail: DaoProject }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { dateFormat } = useFormats();
  return (
    <FoldingSection
      title={t('velunor_dao.timeline_deliveries')}
      eventName={AnalyticTracking.VelunorDAO.TOGGLED_DAO_PROGRESS_SECTION}
      enable={(wasOpen) => wasOpen}
      projectId={daoDetail.id}
      testID="deliveries"
    >
      <Timeline
        columnWidth={scale(12)}
        rows={arrayFormat(daoDetail.timelines).map(({ start_date, description, is_active: isActive }) => ({
          lead: (
            <Text style={[isActive ? Fonts.text14Semi : Fonts.text14, styles.date]}>
              {dateFormat(start_date, 'MMM YYYY')}
            </Text>
          ),
          circle: (
            <View style={styles.place}>
              <View style={isActive ? styles.active : styles.dot} />
            </View>
          ),
          content: <Text style={[Fonts.text14, styles.text]}>{description}</Text>,
        }))}
      />
    </FoldingSection>
  );
}

const LINE = scale(20);

const styles = StyleSheet.create({
  place: { height: LINE, justifyContent: 'center' },
  dot: { width: 5, height: 5, borderRadius: 2.5, backgroundColor: Colors.darkGray },
  active: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.lightBlue },
  date: { width: scale(80), lineHeight: LINE },
  text: { paddingBottom: scale(16), lineHeight: LINE },
});
