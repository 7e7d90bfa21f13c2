import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import type { DaoProject } from '../../core/dao/records';
import { ifKnown } from '../../foundation/formats/missing';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { dollars, filled, phaseOf } from './projectFigures';

/** What has been contributed, and how far that is from the goal. */
export default function FundingBar({ project, isLarge = false }: { project: DaoProject; isLarge?: boolean }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const share = filled(project);
  const height = scale(isLarge ? 10 : 6);
  const colour = phaseOf(project.funding) === 'reached' ? Colors.green : Colors.lightBlue;
  return (
    <View>
      <View style={styles.row}>
        <Text style={[Fonts.text14, Fonts.textDavyGrey, styles.sum]}>
          <Text style={isLarge ? Fonts.text24Semi : Fonts.text18Semi}>{dollars(project.contributed_amount_usd)}</Text>
          {` ${t('velunor_dao.contributed')}`}
        </Text>
        <Text style={Fonts.text16Semi}>{ifKnown(project.funding_percentage, (known) => `${known}%`)}</Text>
      </View>
      {share !== undefined && (
        <View style={[styles.bar, { height, borderRadius: height / 2 }]} aria-hidden>
          <View style={{ width: `${share}%`, height, backgroundColor: colour }} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', gap: scale(12) },
  sum: { flex: 1 },
  bar: { marginTop: scale(8), overflow: 'hidden', backgroundColor: Colors.whisperGrey },
});
