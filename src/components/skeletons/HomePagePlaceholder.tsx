/*
 * Offers the separate pieces from which a loading home page or feed is put together. Each exported
 * piece takes no props and brings its own Fading, so a page can mount them in any order or leave
 * some out. The pieces with several cards pass a single card to Sideways, which repeats it in a
 * row. Sizes come from the window's width or from scale, not from data. HeaderView and ArticleItem
 * are the ones that call useSpokenLoading.
 */
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { useSpokenLoading } from '../loading/useSpokenLoading';
import { Fading, Media, TextBlock } from './blocks';

const W = percentOfWidth;
/**
 * Serves as keys as well; that holds because the row never changes its order or length.
 */
const ITEMS = [0, 1, 2];

interface SidewaysProps {
  /**
   * Goes to the outer ScrollView, so vertical padding given here makes room around the cards.
   */
  style: StyleProp<ViewStyle>;
  gap: number;
  /**
   * Needs a width of its own, because a horizontal row doesn't limit it. Percentages inside then
   * refer to that card.
   */
  children: ReactNode;
}

/** Three of the same, as far as they fit: what isn't there yet needs no scrolling. */
function Sideways({ style, gap, children }: SidewaysProps) {
  // The side space belongs to the content, not to the ScrollView, so the row runs on to the right
  // edge of the window and the last visible card is cut there.
  return (
    <ScrollView
      horizontal
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      style={style}
      contentContainerStyle={{ paddingLeft: SIDE, gap }}
    >
      {ITEMS.map((item) => (
        <View key={item}>{children}</View>
      ))}
    </ScrollView>
  );
}

/**
 * Both widths are shares of the window, so they don't depend on the padding around them.
 */
function HeaderView() {
  useSpokenLoading();
  return (
    <Fading style={styles.greeting}>
      <TextBlock width={W(12)} line={scale(22)} />
      <TextBlock width={W(48)} line={scale(36)} />
    </Fading>
  );
}

/**
 * Takes its width as a bare number in per cent of the window: 30 becomes W(30).
 */
const Title = ({ width }: { width: number }) => (
  <TextBlock width={W(width)} line={scale(27)} style={[styles.side, { marginBottom: scale(5) }]} />
);

/**
 * The words are 80 and 50 per cent of the space inside the card's padding, not of the window. The
 * card gets its fixed width from the styles, which these percentages need.
 */
function ServiceView() {
  const { Common } = useTheme();
  return (
    <Fading style={{ marginBottom: scale(15) }}>
      <Title width={30} />
      <Sideways style={styles.products} gap={W(4)}>
        <View style={[Common.shadowReport, styles.product]}>
          <Media style={styles.productPicture} />
          <View style={styles.productWords}>
            <TextBlock width="80%" line={scale(22)} lines={2} />
            <TextBlock width="50%" line={scale(25)} lines={3} />
          </View>
        </View>
      </Sideways>
    </Fading>
  );
}

/**
 * One row of the feed, to be repeated by its user. The picture has a fixed size and the text takes
 * the rest, so a wider window lengthens only the lines. Picture and padding alone make it 75 + 2 ×
 * 20 = 115 high before scaling.
 */
function ArticleItem() {
  useSpokenLoading();
  return (
    <Fading style={styles.article}>
      <View style={styles.articleText}>
        <TextBlock width="90%" line={scale(22)} lines={2} />
        <TextBlock width="35%" line={scale(20)} />
      </View>
      <Media style={styles.articlePicture} />
    </Fading>
  );
}

/**
 * The card has a fixed height, and its three parts are pushed apart: person at the top, picture at
 * the bottom, words between. A change to one part therefore alters the gaps and not the card.
 */
function ListReport() {
  const { Common } = useTheme();
  return (
    <Fading>
      <TextBlock width={W(60)} line={scale(27)} style={[styles.side, { marginTop: scale(10) }]} />
      <Sideways style={styles.reports} gap={W(4)}>
        <View style={[Common.shadowReport, styles.report]}>
          <View style={styles.reportPerson}>
            <Media style={styles.reportAvatar} />
            <TextBlock width={W(25)} line={scale(22)} />
          </View>
          <View style={styles.reportWords}>
            <TextBlock width={W(40)} line={scale(27)} />
            <TextBlock width={W(25)} line={scale(20)} />
          </View>
          <Media style={styles.reportPicture} />
        </View>
      </Sideways>
    </Fading>
  );
}

/**
 * Has no title and moves up by as much as its row is padded, so the padding doesn't widen the gap
 * to what stands above. Inside a card W(76 - 2 × 4) = W(68) is left; the upper row fills W(20) and
 * W(24) of it, and the rest lies between them.
 */
function ListCardReport() {
  const { Common } = useTheme();
  return (
    <Fading>
      <Sideways style={styles.cards} gap={W(4)}>
        <View style={[Common.shadowReport, styles.card]}>
          <View style={styles.cardRow}>
            <TextBlock width={W(20)} line={scale(20)} />
            <Media style={styles.cardPicture} />
          </View>
          <View style={styles.cardRow}>
            <Media style={styles.cardPerson} />
            <TextBlock width={W(35)} line={scale(16)} />
          </View>
        </View>
      </Sideways>
    </Fading>
  );
}

function ProductBanner() {
  return (
    <Fading>
      <Media style={styles.banner} />
    </Fading>
  );
}

function ShareReceiveBanner() {
  return (
    <Fading>
      <Media style={styles.lowBanner} />
    </Fading>
  );
}

/**
 * The gap is scaled here, as the samples are, while the other rows take both from the window's
 * width.
 */
function SampleReportView() {
  return (
    <Fading style={{ marginBottom: scale(20) }}>
      <Title width={35} />
      <Sideways style={styles.samples} gap={scale(16)}>
        <Media style={styles.sample} />
      </Sideways>
    </Fading>
  );
}

/** The cards of the home page and of the feed, each as large as what follows. */
export default {
  HeaderView,
  ServiceView,
  ArticleItem,
  ListReport,
  ListCardReport,
  ProductBanner,
  ShareReceiveBanner,
  SampleReportView,
};

/**
 * Sideways reads this from above its declaration, which works because it does so only when it
 * renders, after the module has run. The styles below read it at once, so it must stay before
 * them.
 */
const SIDE = W(5.33);
/**
 * Gives the report card both its sides: a width of 280 makes a height of 280 × 1.25 = 350.
 */
const REPORT = W(69.3);

const styles = StyleSheet.create({
  side: { paddingHorizontal: SIDE },
  greeting: { paddingHorizontal: SIDE, marginTop: scale(20), marginBottom: scale(16) },
  products: { paddingVertical: scale(10) },
  product: { width: W(53.3), borderRadius: 10, backgroundColor: Colors.white },
  productPicture: { height: W(32.8), borderRadius: 0, borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  productWords: { padding: scale(12) },
  article: {
    flexDirection: 'row',
    padding: scale(20),
    borderBottomWidth: 0.5,
    borderBottomColor: Colors.whisperGrey,
  },
  articleText: { flex: 1, marginRight: scale(10) },
  articlePicture: { width: scale(75), height: scale(75), borderRadius: scale(5) },
  reports: { paddingVertical: scale(16) },
  report: {
    width: REPORT,
    height: REPORT * 1.25,
    justifyContent: 'space-between',
    borderRadius: scale(10),
    backgroundColor: Colors.white,
  },
  reportPerson: { flexDirection: 'row', alignItems: 'center', padding: scale(16), paddingBottom: 0 },
  reportAvatar: { width: scale(24), height: scale(24), borderRadius: scale(12), marginRight: scale(8) },
  reportWords: { paddingHorizontal: scale(16) },
  reportPicture: { height: W(38.9), borderRadius: 0, borderBottomLeftRadius: 10, borderBottomRightRadius: 10 },
  // With room for the shadows
  cards: { marginTop: -scale(10), paddingVertical: scale(10), marginBottom: scale(20) },
  card: {
    width: W(76),
    height: W(26.67),
    justifyContent: 'space-between',
    padding: W(4),
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  cardRow: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  cardPicture: { width: W(24), height: W(9) },
  cardPerson: { width: W(4.8), height: W(4.8), borderRadius: W(2.4) },
  banner: {
    alignSelf: 'center',
    width: W(90),
    height: W(45),
    borderRadius: 8,
    marginBottom: scale(30),
  },
  lowBanner: { alignSelf: 'center', width: W(89.33), height: W(26.67), borderRadius: 8, marginBottom: scale(30) },
  samples: { paddingVertical: scale(12) },
  sample: { width: scale(163), height: scale(203), borderRadius: 10 },
});
