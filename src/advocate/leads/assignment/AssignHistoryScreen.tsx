import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Timeline from '../../../components/lists/Timeline';
import Loaded from '../../../components/loading/Loaded';
import Page from '../../../components/page/Page';
import { lifecycleHistories } from '../../../core/advocate/endpoints';
import type { LeadHistoryEntry } from '../../../core/advocate/records';
import type { RouteParams } from '../../../core/navigation/routes';
import { bodyOf } from '../../../core/request/reply';
import { useLoaded } from '../../../core/request/useLoaded';
import { arrayFormat } from '../../../foundation/formats/lists';
import { useFormats } from '../../../foundation/formats/useFormats';
import { inOnePiece } from '../../../foundation/formats/words';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

/** Who has held a lead, from its first day until now. */
export default function AssignHistoryScreen({ route }: NativeStackScreenProps<RouteParams, 'AssignHistoryScreen'>) {
  const { idLead } = route.params;
  const { t } = useTexts();
  const history = useLoaded(['history', idLead], async () => {
    const entries = bodyOf(await lifecycleHistories(idLead));
    return entries && arrayFormat(entries);
  });
  return (
    <Page title={t('affiliate.assign_history')} contentStyle={styles.content} testID="lead-history">
      <Loaded page={history}>
        {(entries) => (
          <Timeline
            columnWidth={scale(20)}
            lineWidth={5}
            gap={scale(14)}
            rows={entries.map((entry, index) => ({
              circle: <View style={[styles.dot, index === entries.length - 1 && styles.ring]} />,
              lineColor: 'rgba(119, 119, 119, 0.15)',
              content: <Entry entry={entry} />,
            }))}
          />
        )}
      </Loaded>
    </Page>
  );
}

function Entry({ entry }: { entry: LeadHistoryEntry }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { dateFormat } = useFormats();
  const { assigned_by, assigned_by_admin_branch, advocate_name, department, branch, area } = entry;
  const date = dateFormat(assigned_by ? entry.created_at : entry.start_from, 'DD MMMM, YYYY - h:mm A');
  return (
    <View style={styles.entry} testID="history-entry">
      {Boolean(date) && <Text style={[Fonts.text14, Fonts.textDimGray]}>{date}</Text>}
      <Text style={[Fonts.text16Semi, styles.title]}>
        {t(assigned_by ? 'affiliate.assigned_to_new' : 'affiliate.lead_created_by') +
          inOnePiece(String(advocate_name ?? ''))}
      </Text>
      <View style={styles.line} />
      {[department, branch, area].map(
        (unit, index) =>
          Boolean(unit) && (
            <Text key={index} style={[Fonts.text14, styles.unit]}>
              {unit}
            </Text>
          ),
      )}
      {Boolean(assigned_by) && (
        <Text style={[Fonts.text14, Fonts.textDimGray, styles.unit]}>
          {t('affiliate.by_admin') + (assigned_by_admin_branch || assigned_by)}
        </Text>
      )}
    </View>
  );
}

const RING = scale(20);
const DOT = scale(10);

const styles = StyleSheet.create({
  content: { paddingTop: scale(16) },
  dot: {
    width: DOT,
    height: DOT,
    marginTop: scale(5),
    marginBottom: 6,
    borderRadius: DOT,
    backgroundColor: Colors.davyGrey,
  },
  ring: {
    width: RING,
    height: RING,
    marginTop: 0,
    borderWidth: 5,
    borderRadius: RING,
    borderColor: Colors.lightBlue,
    backgroundColor: Colors.white,
  },
  entry: { paddingBottom: scale(28) },
  title: { marginTop: scale(4), lineHeight: scale(24) },
  line: { height: 1, marginVertical: scale(10), backgroundColor: Colors.whisperGrey },
  unit: { lineHeight: scale(24) },
});
