/*
 * Draws a short heading and two items below it, whose form depends on the view that the caller
 * names. The heading and the items fade in separate Fading blocks, and the items take no props.
 */
import { StyleSheet, View } from 'react-native';
import { typeView } from '../../foundation/constants/persons';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfHeight, percentOfWidth } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { Fading, Line, Media } from './blocks';

const ITEMS = [0, 1];

/**
 * The negative margin draws the second line up towards the first, so that the two read as a pair.
 */
function ReportCard() {
  const { Common, Gutters } = useTheme();
  return (
    <Fading
      style={[Common.shadowReport, Gutters.size5Radius, Gutters.size20TPadding, Gutters.size20VMargin, styles.card]}
    >
      <Line width={percentOfHeight(5)} height={15} style={styles.cardLine} />
      <Line width={percentOfWidth(20)} height={5} style={[styles.cardLine, { marginTop: -7 }]} />
      <Line width={percentOfWidth(8)} height={5} style={styles.cardLine} />
      <Media style={[Gutters.size10TMargin, styles.cardPicture]} />
    </Fading>
  );
}

/**
 * Picture and words sit in two Fading blocks because only the words set a duration of 200; the
 * picture keeps the default.
 */
function ProfileRow() {
  const { Gutters, Layout } = useTheme();
  return (
    <View style={[Layout.rowHCenter, Layout.fullWidth, Gutters.size20TMargin]}>
      <Fading style={Gutters.size60Diameter}>
        <Media style={[Gutters.size60Diameter, Gutters.size4Radius]} />
      </Fading>
      <Fading duration={200} style={[Layout.fill, Gutters.size15LMargin]}>
        <Line width={20} />
        <Line width={40} />
      </Fading>
    </View>
  );
}

/** The tested persons, as report cards or as rows. */
export default function ProfilePlaceHolder({ typeView: view }: { typeView?: number }) {
  const { Common, Gutters, Layout } = useTheme();
  // The prop is renamed to view because the imported typeView is needed here under its own name.
  // Only an exact match gives cards; every other number gives rows.
  const Item = view === typeView.reportView ? ReportCard : ProfileRow;
  return (
    <View style={[Common.viewContent, Gutters.size20BMargin]} testID="profile-placeholder">
      <Fading>
        <Line width={percentOfWidth(12)} height={18} />
        <Line width={percentOfWidth(5)} height={5} style={{ marginTop: -13 }} />
      </Fading>
      <View style={[Layout.rowBetween, Layout.flexWrap]}>
        {ITEMS.map((item) => (
          <Item key={item} />
        ))}
      </View>
    </View>
  );
}

/**
 * Two cards take 2 × 43.47 = 86.94 per cent of the window's width, and the rest is left for the
 * sides and the gap.
 */
const styles = StyleSheet.create({
  card: { width: percentOfWidth(43.47), backgroundColor: Colors.white },
  cardLine: { marginLeft: 10 },
  cardPicture: { width: '100%', height: percentOfWidth(24.27), borderRadius: 0 },
});
