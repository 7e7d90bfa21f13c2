import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Band from '../../../components/page/Band';
import Page from '../../../components/page/Page';
import SectionTitle from '../../../components/titles/SectionTitle';
import type { RouteParams } from '../../../core/navigation/routes';
import { sexKey } from '../../../core/reports/persons';
import { arrayFormat } from '../../../foundation/formats/lists';
import { useTexts } from '../../../foundation/texts/useTexts';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

const EMPTY = 'N/A';
const KIT = 'Tessaron ID';
const SALIVA = 'SALIVA';

/** Whose report it is, what was examined, and who ordered it. */
export default function ReportInfoScreen({ route }: NativeStackScreenProps<RouteParams, 'ReportInfoScreen'>) {
  const { customer, ethenicity, specimen, order_by: orderedBy } = route.params.infoReport;
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const sex = sexKey(customer?.gender);
  const [sample] = arrayFormat(specimen);
  const { DOCTOR: doctor, ORGANIZATION: organisation } = orderedBy ?? {};

  const groups: [heading: string, rows: [label: string, ...lines: (string | null | undefined)[]][]][] = [
    [
      t('test_report.patient'),
      [
        [t('test_report.patient_name'), customer?.name],
        [t('test_report.birthday'), customer?.dob],
        [t('test_report.gender'), sex && t(sex)],
        [t('test_report.ethnicity'), ethenicity],
        [KIT, customer?.tessaron_id],
      ],
    ],
    [
      t('test_report.specimen'),
      [
        [t('test_report.type'), sample?.TYPE?.toUpperCase() === SALIVA ? t('test_report.Saliva') : sample?.TYPE],
        [t('test_report.received_date'), sample?.DATE],
      ],
    ],
    [
      t('test_report.ordered_by'),
      [
        [t('test_report.physician_doctor'), doctor?.NAME, doctor?.TITLE],
        [t('test_report.from'), organisation?.NAME, organisation?.ADDRESS, organisation?.PHONE],
      ],
    ],
  ];

  return (
    <Page title={t('test_report.report_infomation')} contentStyle={styles.content}>
      {groups.map(([heading, rows], place) => (
        <Fragment key={heading}>
          {place > 0 && <Band />}

          <SectionTitle place="card" title={heading} style={styles.heading} />
          {rows.map(([label, ...lines]) => (
            <View key={label} style={styles.row}>
              <Text style={[Fonts.text14, Fonts.textDimGray, styles.label]}>{label}</Text>
              <View style={styles.value}>
                {lines.map((line, index) => (
                  <Text key={index} style={index > 0 ? [Fonts.text14, Fonts.textDavyGrey] : Fonts.text16}>
                    {line || EMPTY}
                  </Text>
                ))}
              </View>
            </View>
          ))}
        </Fragment>
      ))}
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: scale(16) },
  heading: { marginBottom: scale(4) },
  row: { flexDirection: 'row', paddingVertical: scale(8) },
  label: { width: '35%', paddingRight: scale(8) },
  value: { flex: 1 },
});
