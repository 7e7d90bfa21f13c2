import { Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { onPressViewReport } from '../../core/navigation/openers';
import type { TestedPerson } from '../../core/profiles/records';
import type { TestReport } from '../../core/reports/records';
import { typeView as views } from '../../foundation/constants/persons';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import EntryCard from './EntryCard';
import EntryRow from './EntryRow';
import { type EntryView, entryView, inOrder } from './entryView';

interface Props {
  item?: TestedPerson;
  /** One of `typeView`: cards, or rows. */
  typeView?: number;
  /** The entries alone, always open. */
  hideCollapse?: boolean;
  isFolded?: boolean;
  onFold?: () => void;
}

function opener(person: TestedPerson, entry: TestReport, { opens }: EntryView) {
  if (opens === 'report') return () => onPressViewReport({ report: entry });
  // Somebody just registered has no record to open yet
  if (opens !== 'sample' || !person.gene_test) return undefined;
  const geneTest = { ...person, test_reports: [entry] };
  return () => NavigationHelper.navigate('TrackingProfileScreen', { geneTest });
}

/** A tested person with all tests: what can be read, and what is on its way. */
export default function ProfileItem({ item, typeView, hideCollapse = false, isFolded = false, onFold }: Props) {
  const texts = useTexts();
  const { Common } = useTheme();
  const entries = inOrder(item?.test_reports ?? []);
  if (!item || !entries.length) return null;

  const areCards = typeView === views.reportView;
  const Entry = areCards ? EntryCard : EntryRow;
  const isOpen = hideCollapse || !isFolded;

  return (
    <View style={areCards ? styles.cards : [Common.shadowReport, styles.person]} testID="profile-item">
      {!hideCollapse && <Head person={item} count={entries.length} isFolded={isFolded} onPress={onFold} />}
      {isOpen && (
        <View style={areCards && styles.wrap}>
          {entries.map((entry) => {
            const view = entryView(item, entry, texts);
            return <Entry key={entry.id} entry={entry} view={view} onPress={opener(item, entry, view)} />;
          })}
        </View>
      )}
    </View>
  );
}

interface HeadProps {
  person: TestedPerson;
  count: number;
  isFolded: boolean;
  onPress?: () => void;
}

function Head({ person, count, isFolded, onPress }: HeadProps) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const folded = t(count === 1 ? 'item_collapsed' : 'items_collapsed', { amount: count });
  return (
    <Touchable style={styles.head} onPress={onPress} aria-expanded={!isFolded}>
      <View style={styles.name}>
        <Text nOfLines={1} style={Fonts.text18Bold}>
          {person.name}
        </Text>
        <Text style={[Fonts.text14, Fonts.textDimGray]}>
          {isFolded ? folded : person.tessaron_id && `ID: ${person.tessaron_id}`}
        </Text>
      </View>
      <Image source={isFolded ? Images.IC_COLLAPSE_DOWN : Images.IC_COLLAPSE_UP} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  person: {
    marginHorizontal: percentOfWidth(5),
    marginBottom: scale(16),
    paddingHorizontal: scale(16),
    borderRadius: scale(10),
    backgroundColor: Colors.white,
  },
  cards: { marginHorizontal: percentOfWidth(5), marginBottom: scale(12) },
  wrap: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: scale(68), paddingVertical: scale(12) },
  name: { flex: 1, marginRight: scale(12) },
});
