/*
 * Draws a ring of six slices with a name on each, and a dialog with the text of the one tapped.
 * Names and texts come from the template's list, while colours, shifts and turns come from a fixed
 * table; the two are joined by index alone. A slice and the name over it call the same opener,
 * which stores the index and shows the dialog, and the pressed colour follows from that same
 * state.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import PieChartV1 from '../../../components/charts/PieChartV1';
import Dialog from '../../../components/dialog/Dialog';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import SectionTitle from '../../../components/titles/SectionTitle';
import type { OverviewTemplate } from '../../../core/reports/records';
import { useTemplate } from '../../../core/reports/useTemplate';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Images } from '../../../foundation/theme/Images';
import { readable } from '../../../foundation/theme/readable';
import { scale, verticleSale as vs } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

/**
 * The fixed look of one place in the ring. The key shown there is the one at the same index in the
 * list.
 */
interface Slice {
  fill: string;
  /** While what it stands for is read. */
  pressed: string;
  /**
   * The wanted colour of the name; what is painted is the result of readable for it on fill.
   */
  colour: string;
  /** Of the name, from the middle of the slice. */
  shift: readonly [right: number, down: number];
  /** Degrees. The names run along the ring. */
  turn: number;
}

const strength = { fill: '#dff2d3', pressed: '#c9dabe', colour: '#8bc34a' };
const weakness = { fill: '#e8efff', pressed: '#d1d7e6', colour: '#6693ff' };

/** From ten o'clock on, against the clock: first, fifth and sixth are strengths, above the others. */
const slices: readonly Slice[] = [
  { ...strength, shift: [-12, -5], turn: -60 },
  { ...weakness, shift: [-20, 15], turn: 60 },
  { ...weakness, shift: [0, 25], turn: 0 },
  { ...weakness, shift: [25, 8], turn: -60 },
  { ...strength, shift: [15, -10], turn: 60 },
  { ...strength, shift: [0, -15], turn: 0 },
];

const SIZE = vs(350);
/**
 * Names are centred 70% of the way from the middle to the edge, before the shift of their slice is
 * added.
 */
const RADIUS = (SIZE / 2) * 0.7;
const NAME = { width: vs(150), height: vs(24) };
/**
 * A name of 17 characters is shown whole; one of 18 is cut to its first 15 and three dots.
 */
const LONGEST = 17;
const shortened = (name: string) => (name.length > LONGEST ? `${name.slice(0, 15)}...` : name);

/** Three things that somebody is good at, and three to work on. */
export default function KeysToConsiderComponent({ overViewContent }: { overViewContent: OverviewTemplate }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { text, list } = useTemplate(overViewContent);
  // Keeps its index after the dialog closes, which is why a slice counts as pressed only while
  // isOpen holds as well.
  const [chosen, setChosen] = useState(0);
  const [isOpen, setOpen] = useState(false);
  const keys = list('KEY_TO_CONSIDER');
  // In a shorter list nobody knows which of them are the strengths
  if (keys.length !== slices.length) return null;

  // The dialog's title is worked out on each render, even before anything is tapped, so a gap in
  // the list must give an empty record here instead of failing.
  const nameOf = (index: number) => text('NAME_', keys[index] ?? {});
  const open = (index: number) => {
    setChosen(index);
    setOpen(true);
  };

  // Equal values make each slice 60 degrees wide. The table runs against the clock, so the data is
  // reversed for the chart; key, colour and press handler are bound before that and still belong
  // to the original index. Starting at -30 centres the slice of index 5 on top, where its name
  // stands too.
  return (
    <View>
      <SectionTitle place="report" title={t('report_profile.keys_to_consider')} />
      <View style={styles.block}>
        <PieChartV1
          size={SIZE}
          label={t('report_profile.keys_to_consider')}
          data={slices
            .map(({ fill, pressed }, index) => ({
              key: index,
              value: 1,
              svg: { fill: isOpen && chosen === index ? pressed : fill },
              arc: { cornerRadius: 10 },
              onPress: keys[index] && (() => open(index)),
            }))
            .reverse()}
          startAngle={-30}
          padAngle={0.03}
        />
        {slices.map(({ fill, colour, shift: [right, down], turn }, index) => {
          // A gap leaves out only its own name, and its slice gets no press handler. The others
          // keep their index and with it their colours.
          if (!keys[index]) return null;
          // Clockwise from the top, in radians: index 0 is at 300 degrees, index 2 at 180, index 5
          // at 0. Top subtracts the cosine because heights grow downwards, so index 2 with a
          // cosine of -1 lands RADIUS below the middle.
          const angle = ((300 - 60 * index) * Math.PI) / 180;
          return (
            <Touchable
              key={index}
              style={[
                styles.name,
                {
                  left: SIZE / 2 + RADIUS * Math.sin(angle) + vs(right) - NAME.width / 2,
                  // Written on a line, so its middle lies above that
                  top: SIZE / 2 - RADIUS * Math.cos(angle) + vs(down - 5) - NAME.height / 2,
                  transform: [{ rotate: `${turn}deg` }],
                },
              ]}
              onPress={() => open(index)}
              accessibilityLabel={nameOf(index)}
              testID={`key-${index}`}
            >
              <Text nOfLines={1} style={[Fonts.text14vSemi, styles.words, { color: readable(colour, fill) }]}>
                {shortened(nameOf(index))}
              </Text>
            </Touchable>
          );
        })}
        <View style={styles.disc} pointerEvents="none">
          <View style={[styles.half, styles.upper]}>
            <Text style={[Fonts.text20Bold, Fonts.textCenter, styles.kind]}>{t('report_profile.key_strengths')}</Text>
          </View>
          <View style={[styles.half, styles.lower]}>
            <Text style={[Fonts.text20Bold, Fonts.textCenter, styles.kind]}>{t('report_profile.key_areas')}</Text>
          </View>
        </View>
      </View>
      <View style={styles.hint}>
        <Image source={Images.IC_INFO} style={styles.info} alt="" />
        <Text style={[Fonts.text14, Fonts.textDavyGrey, styles.hintText]}>
          {t('report_profile.tap_key_see_details')}
        </Text>
      </View>
      <Dialog title={nameOf(chosen)} isForm isOpen={isOpen} onClose={() => setOpen(false)} testID="key">
        <HtmlParagraph htmlContent={text('CONTENT_', keys[chosen] ?? {})} />
      </Dialog>
    </View>
  );
}

/**
 * Each half is 115 high before scaling, so 6 of the 236 stay free and the white background shows
 * as a line between them.
 */
const DISC = vs(236);

/**
 * Hidden overflow cuts the rectangular halves to the circle of the disc. The name's box takes its
 * size from NAME, half of which is subtracted when it is placed.
 */
const styles = StyleSheet.create({
  block: { alignSelf: 'center', width: SIZE, height: SIZE },
  name: { position: 'absolute', ...NAME, alignItems: 'center', justifyContent: 'center' },
  words: { fontSize: vs(16) },
  disc: {
    position: 'absolute',
    left: (SIZE - DISC) / 2,
    top: (SIZE - DISC) / 2,
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    overflow: 'hidden',
    justifyContent: 'space-between',
    backgroundColor: 'white',
  },
  half: { alignItems: 'center', height: vs(115) },
  upper: { paddingTop: vs(40), backgroundColor: '#c1eaaf' },
  lower: { paddingTop: vs(22), backgroundColor: '#cfdbfa' },
  kind: { fontSize: vs(20), lineHeight: vs(26) },
  hint: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginTop: scale(16) },
  info: { width: scale(16), height: scale(16), marginRight: scale(8) },
  hintText: { flexShrink: 1 },
});
