import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { laidOut } from '../../components/laidOut';
import CardRow from '../../components/lists/CardRow';
import { Fading, Line, Media } from '../../components/skeletons/blocks';
import type { useReportCards } from '../../core/reports/loads';
import { Language } from '../../foundation/texts/i18n';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import ReportCard from '../../reports/profile/cards/ReportCard';
import ProfilesTile from '../cardParts/ProfilesTile';
import { openReportCard } from './openReportCard';
import { useHighlightTurn } from './useHighlightTurn';

/** Stands where the next page's cards will. */
function NextCard() {
  const { Common, Layout } = useTheme();
  return (
    <View style={[Common.shadowReport, styles.card, styles.nextCard]}>
      <Fading style={Layout.flex3}>
        <Line width={60} />
        <Media style={styles.person} />
      </Fading>
      <Fading>
        <Media style={styles.picture} />
        <Line height={10} style={styles.line} />
      </Fading>
    </View>
  );
}

/** The user's reports and samples in a row; each card shows another of its results from time to time. */
export default function ReportStrip({ cards }: { cards: ReturnType<typeof useReportCards> }) {
  const { language } = useTexts();
  const { Common } = useTheme();
  const { turn, holdProps } = useHighlightTurn();
  const [highest, setHighest] = useState(0);

  return (
    <CardRow
      items={cards.rows}
      cardWidth={CARD_WIDTH + GAP}
      side={percentOfWidth(5.33)}
      renderItem={(item) => (
        <ReportCard item={item} index={turn} isVN={language === Language.VN} onPress={openReportCard} />
      )}
      footer={cards.hasMore ? <NextCard /> : <ProfilesTile style={[Common.shadowReport, styles.card]} />}
      onNearEnd={cards.loadMore}
      // Results take one line or three: what lies below would move up and down with each turn
      onLayout={laidOut(({ height }) => setHighest(Math.max(height, highest)))}
      style={[styles.strip, { minHeight: highest }]}
      testID="report-strip"
      {...holdProps}
    />
  );
}

const CARD_WIDTH = percentOfWidth(76);
const GAP = percentOfWidth(4);
const HEIGHT = percentOfWidth(26.67);
const ROOM = scale(10);

const styles = StyleSheet.create({
  // The room for the shadows is none between the cards
  strip: { marginTop: -ROOM, paddingVertical: ROOM, marginBottom: scale(20) },
  card: { height: HEIGHT, borderRadius: 10, backgroundColor: Colors.white },
  nextCard: { width: CARD_WIDTH, flexDirection: 'row', padding: percentOfWidth(4) },
  person: { width: percentOfWidth(4.8), height: percentOfWidth(4.8), borderRadius: percentOfWidth(2.4) },
  picture: { width: percentOfWidth(15), height: percentOfWidth(10), borderRadius: 5 },
  line: { marginTop: scale(8), marginBottom: 0 },
});
