/*
 * Draws the groups of helpful things from a profile's template as boxes that fold open. The list
 * component reads the groups and passes the customer's gender down; each box reads its own texts
 * and keeps its own open state. Pressing an entry opens the detail screen with the entry and what
 * it needs from its group. Without groups nothing is drawn.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import FoldingBox from '../../../components/choices/FoldingBox';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import SectionTitle from '../../../components/titles/SectionTitle';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { OverviewTemplate, TestReport } from '../../../core/reports/records';
import { fitPronouns, signMarkup } from '../../../core/reports/templates';
import { useTemplate } from '../../../core/reports/useTemplate';
import { Values } from '../../../foundation/constants/reports';
import { arrayFormat } from '../../../foundation/formats/lists';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Group {
  /** Markup, 35 by 35. */
  ICON?: string;
  /**
   * Behind the head of the box, on which the name and the arrow are white.
   */
  COLOR?: string;
  /**
   * Behind the whole box, and so behind the unfolded entries, and also the colour of the lines
   * between them.
   */
  RBGA_COLOR?: string;
  /**
   * Not drawn here: it goes along to the detail screen of each entry.
   */
  IMAGE?: string;
  /**
   * Entries are passed on as they are. Their texts are found by handing the entry to text, so no
   * fields are named.
   */
  LIST?: object[];
}

interface Props {
  dataReport: TestReport;
  overViewContent: OverviewTemplate;
}

/**
 * The type admits undefined so that includes can be asked about a service that is missing or has
 * no score_mapper_id.
 */
const titled: readonly (number | undefined)[] = [Values.T_MIND, Values.T_PRIME, Values.T_GUARD];

/** What may help a person most, by the places where it does. */
export default function TopThingsComponent({ dataReport: { service, customer }, overViewContent }: Props) {
  const { t } = useTexts();
  // The cast to Group is a promise about the template's content and not a check, which is why the
  // group's fields are all optional.
  const groups = useTemplate(overViewContent).list<Group>('LIST_TOP_THING');
  if (!groups.length) return null;
  return (
    <View style={styles.groups}>
      {titled.includes(service?.score_mapper_id) && (
        <SectionTitle place="card" title={t('report_profile.moving_from_good')} />
      )}
      {groups.map((group, index) => (
        <TopThingItem key={index} item={group} gender={customer?.gender} />
      ))}
    </View>
  );
}

/**
 * The state belongs to the single box, so opening one leaves the others as they are, and several
 * can be open at once. All of them start closed.
 */
function TopThingItem({ item: group, gender }: { item: Group; gender?: number }) {
  const { Fonts } = useTheme();
  // Reads from the group unless it is given something else: text('NAME_') is the group's name,
  // text('TITLE_', entry) the title of an entry.
  const { text } = useTemplate(group);
  const [isOpen, setOpen] = useState(false);
  // Set on each entry but the first, so it stands only between entries: three of them have two
  // lines.
  const line = { borderTopWidth: 1, borderTopColor: group.RBGA_COLOR };
  // ICON holds only the inner markup, so it is wrapped in an svg element after passing through
  // signMarkup. The viewBox of 35 by 35 has to match the measure the icons are drawn in, whatever
  // size they get on the screen. The head shows the name with its pronouns fitted, while the
  // detail screen gets it as its title unfitted.
  return (
    <View style={[styles.group, { backgroundColor: group.RBGA_COLOR }]}>
      <Touchable
        style={[styles.head, { backgroundColor: group.COLOR }]}
        onPress={() => setOpen(!isOpen)}
        aria-expanded={isOpen}
      >
        <SvgXml xml={`<svg viewBox="0 0 35 35">${signMarkup(group.ICON)}</svg>`} width={scale(35)} height={scale(35)} />
        <Text style={[Fonts.text20Semi, Fonts.textWhite, styles.name]}>{fitPronouns(text('NAME_'), gender)}</Text>
        <Image
          source={isOpen ? Images.IC_COLLAPSE_UP : Images.IC_COLLAPSE_DOWN}
          style={styles.arrow}
          tintColor={Colors.white}
          resizeMode="contain"
        />
      </Touchable>
      <FoldingBox isOpen={isOpen}>
        {arrayFormat(group.LIST).map((entry, index) => (
          <Touchable
            key={index}
            style={[styles.row, index > 0 && line]}
            onPress={() =>
              NavigationHelper.navigate('TopThingDetailScreen', {
                item: entry,
                title: text('NAME_'),
                image: group.IMAGE,
                gender,
              })
            }
          >
            <Text style={[Fonts.text16, styles.title]}>{fitPronouns(text('TITLE_', entry), gender)}</Text>
            <Image source={Images.IC_RIGHT_CHEVRON} style={styles.chevron} resizeMode="contain" />
          </Touchable>
        ))}
      </FoldingBox>
    </View>
  );
}

/**
 * The group cuts off its content, so the last entry follows the rounded corners when the box is
 * open. The head has the same radius of its own, which keeps its lower corners round above the
 * entries.
 */
const styles = StyleSheet.create({
  groups: { marginTop: scale(40) },
  group: { marginBottom: scale(12), borderRadius: scale(10), overflow: 'hidden' },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(52),
    paddingHorizontal: scale(12),
    borderRadius: scale(10),
  },
  name: { flex: 1, marginHorizontal: scale(10) },
  arrow: { width: scale(14), height: scale(14) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(52),
    paddingVertical: scale(8),
    paddingHorizontal: scale(16),
  },
  title: { flex: 1, marginRight: scale(12) },
  chevron: { width: scale(12), height: scale(12) },
});
