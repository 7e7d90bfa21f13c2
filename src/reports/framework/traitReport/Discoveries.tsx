/*
 * Tells what a report has discovered, in two independent parts. DiscoverySummary turns four counts
 * into rows that feed both a legend and a pie, with a sentence above them. HighlightedDiscoveries
 * lists the first discoveries with a button below, which opens the rest of the list in place, or
 * calls onPressUnlock for a teaser. Counts may be missing, so sentence and pie are drawn only when
 * the numbers they need are known.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import PieChart from '../../../components/charts/PieChart';
import Card from '../../../components/elements/Card';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import SectionTitle from '../../../components/titles/SectionTitle';
import type { TestedPerson } from '../../../core/profiles/records';
import type { GenericReport } from '../../../core/reports/records';
import { areTold, countText, knownValue } from '../../../core/reports/values';
import { categoryGeneticType } from '../../../foundation/constants/reports';
import { arrayFormat } from '../../../foundation/formats/lists';
import { escapeHtml } from '../../../foundation/html/escapeHtml';
import type { TextKey } from '../../../foundation/texts/keys';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import HighlightedDiscoveriesItem from '../../profile/traitCards/HighlightedDiscoveriesItem';

/**
 * Names of fields in the report, by which each kind looks up its own number.
 */
type Count = 'no_of_risk' | 'no_of_harmful' | 'no_of_beneficial' | 'no_of_normal';

interface Kind {
  count: Count;
  colour: string;
  /**
   * One text for any number; only reports on cancer tell one from many.
   */
  words: TextKey;
  /** For one and for many risks of cancer. */
  risks: readonly [TextKey, TextKey];
}

/**
 * The order holds for the legend and for the slices of the pie. The colours double as keys of the
 * legend's rows, so each kind needs its own.
 */
const kinds: readonly Kind[] = [
  {
    count: 'no_of_risk',
    colour: Colors.pathogenicColor,
    words: 'genetic_profiles.number_risk',
    risks: ['genetic_profiles.elevated_risk', 'genetic_profiles.elevated_risks'],
  },
  {
    count: 'no_of_harmful',
    colour: Colors.riskColor,
    words: 'genetic_profiles.number_harmful',
    risks: ['genetic_profiles.slightly_elevated_risk', 'genetic_profiles.slightly_elevated_risks'],
  },
  {
    count: 'no_of_beneficial',
    colour: Colors.protectiveColor,
    words: 'genetic_profiles.number_beneficial',
    risks: ['genetic_profiles.decreased_risk', 'genetic_profiles.decreased_risks'],
  },
  {
    count: 'no_of_normal',
    colour: Colors.davyGrey,
    words: 'genetic_profiles.number_normal',
    risks: ['genetic_profiles.typical_risk', 'genetic_profiles.typical_risks'],
  },
];

/** How many discoveries of each kind a report holds. */
export function DiscoverySummary({ report }: { report: GenericReport }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const isCancer = report.category_type === categoryGeneticType.cancer;
  const rows = kinds.map(({ count, colour, words, risks }) => {
    const found = report[count];
    // On cancer, a count of 1 takes the first text; 0, 2 and a missing count take the second.
    const key = isCancer ? risks[found === 1 ? 0 : 1] : words;
    // The text is made even for an unknown count, while the value stays undefined. One such value
    // is enough to leave out the whole pie, whose slices would otherwise show wrong shares.
    return { colour, text: t(key, { value: countText(found) }), value: knownValue(found) };
  });
  // Larger than the box that holds it, 54.6 against 36, so the centred chart reaches over each
  // side of the box by 9.3. Change both together, or the visible circle no longer fits its place
  // beside the legend.
  const size = percentOfWidth(54.6);
  // The number of discoveries is looked at first: 1 takes the singular sentence whatever the
  // number of traits. With 3 discoveries, 1 trait takes the second sentence and 20 traits the
  // third.
  const { no_of_discoveries: discoveries, no_of_traits: traits } = report;
  // Without a name there is no sentence. The name is escaped on its way into the text, which is
  // read as HTML, where a "<" or "&" in it would count as markup.
  const name = report.customer?.name;
  return (
    <>
      <SectionTitle title={t('genetic_profiles.discoveries')} place="report" />
      {name && areTold(discoveries, traits) && (
        <HtmlParagraph
          htmlContent={t(
            discoveries === 1
              ? 'genetic_profiles.discovery_made'
              : traits === 1
                ? 'genetic_profiles.discoveries_made'
                : 'genetic_profiles.genetic_discoveries_ware_made',
            { value: countText(discoveries), name: escapeHtml(name), total_unlocked: countText(traits) },
          )}
          FontStyle={Fonts.textDavyGrey}
          containerStyle={styles.text}
        />
      )}
      <Card style={styles.summary}>
        <View style={styles.legend}>
          {rows.map(({ colour, text }) => (
            <View key={colour} style={styles.row}>
              <View style={[styles.dot, { backgroundColor: colour }]} />
              <Text style={[Fonts.text16, Fonts.textDavyGrey]}>{text}</Text>
            </View>
          ))}
        </View>
        {/* A circle stands for all of them */}
        {rows.every(({ value }) => value !== undefined) && (
          <View style={styles.pie}>
            <PieChart
              size={{ width: size, height: size }}
              label={rows.map(({ text }) => text).join(', ')}
              data={rows.map(({ colour, value = 0 }) => ({ value, startColor: colour, endColor: colour }))}
              innerRadius={0}
              padAngle={0}
              strokeWidth={4}
            />
          </View>
        )}
      </Card>
    </>
  );
}

interface HighlightedProps {
  report: GenericReport;
  customer?: TestedPerson;
  /**
   * Shortens the list, marks its items as locked and turns the button into one for unlocking.
   */
  isTeaser?: boolean;
  /**
   * A teaser without it gets no button, as a press would do nothing.
   */
  onPressUnlock?: () => void;
}

/**
 * Also the limit above which a person's own report offers the full list.
 */
const SHOWN = { teaser: 2, own: 4 };

/** The first discoveries, and all of them after a press. */
export function HighlightedDiscoveries({ report, customer, isTeaser = false, onPressUnlock }: HighlightedProps) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // Goes from false to true and not back: the button that sets it disappears with the press.
  const [isWhole, showWhole] = useState(false);
  const discoveries = arrayFormat(report.discoveries);
  // An own report with 7 discoveries shows 4 and then, after the press, all 7. A teaser stays at
  // 2, since its button doesn't touch this state.
  const shown = isWhole ? discoveries : discoveries.slice(0, isTeaser ? SHOWN.teaser : SHOWN.own);
  // Goes by the report's count and not by the length of the list; a missing count is taken as 0,
  // so it brings no button.
  const hasMore = isTeaser || (!isWhole && (report.no_of_discoveries ?? 0) > SHOWN.own);
  // Leaves out the heading too when an own report has nothing to list. The hooks have to stay
  // above this return, as React needs them to run in the same order on each drawing.
  if (!shown.length && !hasMore) return null;
  return (
    <>
      <SectionTitle title={t('genetic_profiles.highlighted_discoveries')} place="report" />
      {shown.map((discovery, index) => (
        <HighlightedDiscoveriesItem
          key={discovery.id ?? index}
          data={discovery}
          customer={customer}
          isUnlock={isTeaser}
        />
      ))}
      {hasMore && (!isTeaser || onPressUnlock) && (
        <Touchable style={styles.more} onPress={isTeaser ? onPressUnlock : () => showWhole(true)}>
          {isTeaser && <Image source={Images.IC_LOCKED} tintColor={Colors.lightBlue} style={styles.lock} />}
          <Text style={[Fonts.text16Semi, Fonts.textBlue]}>
            {t('genetic_report.view_full_list_of_discoveries', { number: countText(report.no_of_discoveries) })}
          </Text>
        </Touchable>
      )}
    </>
  );
}

/**
 * Stands above the styles because they read it while the module loads.
 */
const PIE = percentOfWidth(36);

const styles = StyleSheet.create({
  text: { marginBottom: scale(16) },
  summary: { flexDirection: 'row', alignItems: 'center' },
  legend: { flex: 1, gap: scale(10) },
  row: { flexDirection: 'row', alignItems: 'center' },
  dot: { width: scale(8), height: scale(8), marginRight: scale(10), borderRadius: scale(4) },
  // The chart keeps a blank rim around itself
  pie: { width: PIE, height: PIE, alignItems: 'center', justifyContent: 'center' },
  more: { flexDirection: 'row', alignItems: 'center', minHeight: scale(44) },
  lock: { marginRight: scale(8) },
});
