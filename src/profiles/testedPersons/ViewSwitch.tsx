import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { typeView as views } from '../../foundation/constants/persons';
import { useTexts } from '../../foundation/texts/useTexts';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  /** How many there are; nothing stands there as long as nobody knows. */
  reports?: number;
  view: number;
  onChange: (view: number) => void;
}

/** How many reports there are, and the choice between rows and cards. */
export default function ViewSwitch({ reports, view, onChange }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const isList = view === views.listView;
  const [list, cards] = isList ? [ON, OFF] : [OFF, ON];
  return (
    <View style={styles.bar}>
      <Text style={[Fonts.text14, Fonts.textDavyGrey, styles.count]}>
        {reports !== undefined && t(reports === 1 ? 'num_report' : 'num_reports', { amount: reports })}
      </Text>
      <Touchable
        style={styles.button}
        onPress={() => onChange(views.listView)}
        accessibilityLabel={t('view_as_list')}
        accessibilityRole="radio"
        aria-checked={isList}
        testID="icon-list-view"
      >
        {[0, 1, 2].map((line) => (
          <View key={line} style={[styles.line, { backgroundColor: list }]} />
        ))}
      </Touchable>
      <Touchable
        style={styles.button}
        onPress={() => onChange(views.reportView)}
        accessibilityLabel={t('view_as_cards')}
        accessibilityRole="radio"
        aria-checked={!isList}
        testID="icon-report-view"
      >
        <View style={[styles.box, { borderColor: cards }]} />
      </Touchable>
    </View>
  );
}

const ON = '#000000';
const OFF = '#b4b4b4';

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: percentOfWidth(5),
    paddingRight: percentOfWidth(5) - 14,
  },
  count: { flex: 1 },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  line: { width: scale(16), height: 2, marginVertical: 1.5, borderRadius: 1 },
  box: { width: 16, height: 18, borderWidth: 2, borderRadius: 3 },
});
