/*
 * Paints up to five scores as sectors around a middle, with rings, faces and labelled boxes, below
 * a title that opens the details. Items are first picked and put in order, then turned into places
 * counted from the middle, and the component adds CENTRE to these and draws. Gradient, sector,
 * face and box of one item are matched by index, so they must all run over the same list.
 */
import { useId } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import { Defs, Path, RadialGradient, Stop, Svg } from '../../../components/shadow/svgShapes';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { TestReport } from '../../../core/reports/records';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { readable } from '../../../foundation/theme/readable';
import { percentOfWidth, scale, verticleSale as vs } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { CHART_HEIGHT, type Face, radarModel, sortDataIntel } from './radar';

/**
 * Functions, so that an image is looked up only when its face is drawn. The Record type demands an
 * entry for each Face.
 */
const faces: Readonly<Record<Face, () => ImageSourcePropType>> = {
  sad: () => Images.icon_face_sad,
  neutral: () => Images.icon_face_neutral,
  smile: () => Images.icon_face_smile,
  smile_violet: () => Images.icon_face_smile_violet,
  smile_grapefruit: () => Images.icon_face_smile_grapefruit,
  smile_yellow: () => Images.icon_face_smile_yellow,
};

/** Where the colour of each sector begins, as shares of its box. */
const glows = [
  { cx: '50%', cy: '0%', r: '90%', fx: '50%', fy: '0%' },
  { cx: '100%', cy: '30%', r: '75%', fx: '100%', fy: '30%' },
  { cx: '100%', cy: '100%', r: '90%', fx: '70%', fy: '100%' },
  { cx: '10%', cy: '100%', r: '75%', fx: '10%', fy: '100%' },
  { cx: '0%', cy: '25%', r: '65%', fx: '20%', fy: '40%' },
];

const WIDTH = percentOfWidth(90);
/**
 * Scaled by vs, like the unit given to radarModel. With different scales the points and boxes
 * would no longer fit the height of the chart.
 */
const HEIGHT = vs(CHART_HEIGHT);
/**
 * The model counts its places from here, with y growing downwards as on the screen.
 */
const CENTRE = { x: WIDTH / 2, y: HEIGHT / 2 };

/**
 * Two half arcs from the leftmost point and back, since a single arc that ends where it starts
 * draws nothing. A radius of 10 goes 20 to the right, then -20. Each ring begins with its own M,
 * so several can be joined into one path.
 */
const ring = (radius: number) =>
  `M${CENTRE.x - radius} ${CENTRE.y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0`;
/**
 * Around a centre of 100, 100 the places (0, -10) and (0, -50) give "M100 90L100 50". The line
 * stays open; sectors add the Z that closes them.
 */
const through = (places: readonly { x: number; y: number }[]) =>
  places.map(({ x, y }, index) => `${index ? 'L' : 'M'}${CENTRE.x + x} ${CENTRE.y + y}`).join('');

/** A word that would be broken in the middle makes its box's letters smaller. */
const hasLongWord = (name: string) => name.split(/\s/).some(({ length }) => length > 10);

interface Props {
  dataReport: TestReport;
  /** Nobody's own report, also when its results are opened. */
  isSample?: boolean;
}

/** The potentials of a person, each with its score, as a radar. Its title opens them one by one. */
export default function PotentialsComponent({ dataReport: report, isSample }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // Two charts may be there at once
  const id = useId().replace(/\W/g, '');
  // The same first section that sortDataIntel reads. Its other fields are kept when its items are
  // replaced for the details.
  const [section] = report.test_sections ?? [];
  // Without a name, the title falls back to that of the service.
  const person = report.customer?.name;
  const ordered = sortDataIntel(report);
  // The model goes by index, so it needs the sorted items. The value of above becomes the chart's
  // top margin and may be negative: a lone score of 0 gives about -26 at a unit of 1, which pulls
  // the chart up.
  const { items, rings, above } = radarModel(ordered, vs(1));

  // Passes on a copy with a single section that holds the sorted items, so the details follow the
  // order of the axes and the report given as a prop stays unchanged.
  const open = () =>
    NavigationHelper.navigate('PotentialsDetailsScreen', {
      dataReport: { ...report, test_sections: [{ ...section, test_items: ordered }] },
      isSample,
    });

  // Ring 0 has no radius and is not drawn. Even rings get a number, 0 to 10, but a score s lies on
  // ring s + 1: rings are about 11.8 apart before scaling, so the number, 15 to the right of its
  // own ring, starts just past the one its score lies on. The drawing is hidden from screen
  // readers; the boxes carry names and scores as text.
  return (
    <View style={styles.card} testID="potentials">
      <Touchable style={styles.title} onPress={open} testID="open-potentials">
        <Text style={[Fonts.text22Semi, styles.name]}>
          {person ? t('report_profile.potentials', { value: person }) : report.service?.name}
        </Text>
        <Image source={Images.IC_RIGHT_CHEVRON} style={styles.chevron} resizeMode="contain" />
      </Touchable>
      <View style={[styles.chart, { marginTop: above }]} pointerEvents="none">
        <View aria-hidden>
          <Svg width={WIDTH} height={HEIGHT}>
            <Defs>
              {items.map(({ tone: { sector } }, index) => (
                <RadialGradient key={index} id={`${id}${index}`} {...glows[index]}>
                  <Stop offset="0%" stopColor={sector[0]} stopOpacity={0.6} />
                  <Stop offset="100%" stopColor={sector[1]} stopOpacity={0.1} />
                </RadialGradient>
              ))}
            </Defs>
            <Path
              d={rings.slice(1).map(ring).join('')}
              stroke="#dbdbff"
              strokeOpacity={0.6}
              strokeWidth={1}
              fill="none"
            />
            <Path
              d={items.map(({ axis }) => through(axis)).join('')}
              stroke="#7f7fad"
              strokeOpacity={0.4}
              strokeWidth={0.5}
              fill="none"
            />
            {items.map(({ sector }, index) => (
              <Path key={index} d={`${through(sector)}Z`} fill={`url(#${id}${index})`} />
            ))}
          </Svg>
          {rings.map(
            (distance, index) =>
              index % 2 === 0 && (
                <Text key={index} style={[styles.number, { left: CENTRE.x + vs(15) + distance }]}>
                  {index}
                </Text>
              ),
          )}
          {items.map(
            ({ point, tone: { face } }, index) =>
              face && (
                <Image
                  key={index}
                  source={faces[face]()}
                  style={[styles.face, { left: CENTRE.x + point.x - vs(10), top: CENTRE.y + point.y - vs(10) }]}
                  alt=""
                />
              ),
          )}
        </View>
        {items.map(({ item, score, tone, box }, index) => {
          const name = item.category?.name ?? '';
          // Half the box's width of 88, since box.x is its middle.
          const left = CENTRE.x + box.x - vs(44);
          // The edge beside the point is the fixed one, so a longer name makes the box grow away
          // from it. Reversing the column keeps the badge at that edge in both cases. With a
          // height of 290 and a box.y of -100, bottom is 290 - 145 + 100 = 245, so the lower edge
          // lies 45 below the top of the chart.
          const place = box.hangsBelow
            ? { left, top: CENTRE.y + box.y, flexDirection: 'column-reverse' as const }
            : { left, bottom: HEIGHT - CENTRE.y - box.y };
          return (
            <View key={index} style={[styles.box, { backgroundColor: tone.box }, place]} testID="potential">
              <Text style={[Fonts.textCenter, styles.label, hasLongWord(name) && styles.long]}>{name}</Text>
              <View style={[styles.badge, { backgroundColor: readable(tone.badge) }]}>
                <Text style={[Fonts.text18Boldv, Fonts.textWhite]}>{score}</Text>
              </View>
            </View>
          );
        })}
      </View>
    </View>
  );
}

/**
 * Some sizes are tied to other numbers: the box's width of 88 to the 44 in its left and to BOX in
 * the radar model, the face's 20 to the 10 subtracted from its point. They have to change
 * together.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    marginTop: scale(30),
    marginHorizontal: scale(20),
    paddingTop: scale(30),
    paddingHorizontal: percentOfWidth(5),
    paddingBottom: vs(90),
    borderRadius: scale(10),
    backgroundColor: 'rgba(214,229,255, 0.3)',
  },
  title: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  name: { flex: 1 },
  chevron: { width: scale(16), height: scale(16), marginLeft: scale(10) },
  // A little wider than the card
  chart: { width: WIDTH, height: HEIGHT },
  number: {
    position: 'absolute',
    top: CENTRE.y - vs(7),
    color: '#7f7fad',
    fontSize: vs(10),
    lineHeight: vs(14),
  },
  face: { position: 'absolute', width: vs(20), height: vs(20) },
  box: { position: 'absolute', width: vs(88), borderRadius: vs(5) },
  // Its letters grow with the box
  label: {
    marginVertical: vs(10),
    paddingHorizontal: vs(5),
    fontSize: vs(14),
    lineHeight: vs(17),
    color: Colors.textBlack,
  },
  long: { fontSize: vs(12) },
  badge: { alignItems: 'center', justifyContent: 'center', height: vs(36.5), borderRadius: vs(5) },
});
