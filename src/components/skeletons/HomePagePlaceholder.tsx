import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { percentOfHeight, percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { Fading, Line, Media } from './blocks';

const W = percentOfWidth;
const H = percentOfHeight;
const ITEMS = [0, 1, 2];

const size = (width: number, height = width) => ({ width, height });
const circle = (diameter: number) => ({ ...size(diameter), borderRadius: diameter / 2 });

interface SidewaysProps {
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Three of the same, as far as they fit: what isn't there yet needs no scrolling. */
function Sideways({ style, children }: SidewaysProps) {
  return (
    <ScrollView horizontal scrollEnabled={false} showsHorizontalScrollIndicator={false} contentContainerStyle={style}>
      {ITEMS.map((item) => (
        <View key={item}>{children}</View>
      ))}
    </ScrollView>
  );
}

function HeaderView() {
  return (
    <Fading style={styles.greeting}>
      <Line width={W(8)} height={H(4)} style={{ marginTop: H(1.2), marginBottom: H(1.2) }} />
      <Line width={W(18)} height={H(4)} />
      <Media style={styles.bell} />
    </Fading>
  );
}

function ServiceView() {
  const { Layout } = useTheme();
  return (
    <>
      <View style={[Layout.rowBetween, styles.header, { paddingTop: H(4) }]}>
        <Line width={H(5)} height={H(2.5)} />
        <Line width={H(3.2)} style={{ marginTop: H(0.9) }} />
      </View>
      <Sideways style={styles.strip}>
        <Fading style={{ marginRight: W(9) }}>
          <Media style={[size(W(53.3)), { borderRadius: 8, marginBottom: W(2.7) }]} />
          <Line width={W(7)} />
          <Line width={W(10)} />
        </Fading>
      </Sideways>
    </>
  );
}

function ArticleItem() {
  return (
    <View style={styles.article}>
      <Fading style={styles.articleText}>
        <Line width={H(10)} />
        <Line width={H(11)} />
        <Line width={H(4)} />
      </Fading>
      <Media style={size(W(18.7))} />
    </View>
  );
}

function ListReport() {
  const { Layout } = useTheme();
  return (
    <>
      <View style={{ paddingHorizontal: W(6.6), paddingTop: H(4) }}>
        <Line width={W(20)} height={H(5)} />
      </View>
      <Sideways style={styles.strip}>
        <View style={{ width: W(69.3), marginRight: W(3) }}>
          <View style={[Layout.rowHCenter, { marginBottom: H(1) }]}>
            <Media style={[circle(W(9.6)), { marginRight: W(3) }]} />
            <Line width={W(12)} height={H(3)} style={styles.name} />
          </View>
          <Line width={W(7)} height={H(2)} />
          <Line width={W(10)} height={H(2)} />
          <Fading style={{ marginRight: W(12) }}>
            <Media style={[size(W(69.3), H(17.3)), { borderRadius: 8, marginBottom: W(2.7) }]} />
          </Fading>
        </View>
      </Sideways>
    </>
  );
}

function ListCardReport() {
  const { Layout } = useTheme();
  return (
    <Sideways style={styles.strip}>
      <View style={[GlobalStyles.shadow, styles.card]}>
        <Fading style={Layout.flex3}>
          <Line width={W(10)} height={W(5)} />
          <Media style={[circle(W(4.8)), { marginTop: W(4.8) }]} />
        </Fading>
        <Fading style={Layout.fill}>
          <Media style={[size(W(15)), { borderRadius: 5 }]} />
          <Line width={W(15)} height={W(3)} style={{ marginTop: 10 }} />
        </Fading>
      </View>
    </Sideways>
  );
}

function ProductBanner() {
  const { Layout } = useTheme();
  return (
    <View style={[styles.banner, size(W(89.33), W(53.53)), { padding: scale(20), marginBottom: scale(30) }]}>
      <Fading style={Layout.flex2}>
        <Line width={W(20)} height={H(2)} />
        <Line width={W(10)} height={H(2)} />
        <Media style={[size(W(20), W(10)), { marginTop: scale(30) }]} />
      </Fading>
      <Fading style={Layout.fill}>
        <Media style={size(W(23.53))} />
      </Fading>
    </View>
  );
}

function ShareReceiveBanner() {
  const { Layout } = useTheme();
  return (
    <View style={[styles.banner, size(W(89.33), W(26.67)), { padding: scale(10), marginBottom: scale(20) }]}>
      <Fading style={Layout.flex2}>
        <Line width={W(20)} height={H(2)} />
        <Line width={W(10)} height={H(2)} />
      </Fading>
      <Fading style={Layout.fill}>
        <Media style={size(W(20))} />
      </Fading>
    </View>
  );
}

function SampleReportView() {
  return (
    <>
      <View style={[styles.header, { paddingTop: scale(10) }]}>
        <Line width={H(5)} height={H(2.5)} />
      </View>
      <Sideways style={{ marginLeft: W(5), marginBottom: scale(40) }}>
        <Fading style={[size(W(43), scale(203)), { marginVertical: scale(5), marginRight: W(3) }]}>
          <Media style={size(W(43), scale(203))} />
        </Fading>
      </Sideways>
    </>
  );
}

/** The cards of the home page and of the feed. */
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

const styles = StyleSheet.create({
  greeting: { paddingHorizontal: W(6.6), marginTop: 20 },
  bell: { ...circle(W(9.6)), position: 'absolute', right: W(4), top: H(3) },
  header: { paddingHorizontal: W(5) },
  strip: { paddingLeft: W(6.6), marginTop: H(2) },
  name: { marginBottom: 0 },
  article: { flexDirection: 'row', marginTop: W(1.8), paddingHorizontal: W(6.6) },
  articleText: { flex: 1, height: W(18.7), paddingRight: W(5) },
  card: {
    ...size(W(76), W(26.67)),
    flexDirection: 'row',
    marginRight: W(5.33),
    marginTop: scale(10),
    marginBottom: scale(30),
    padding: W(4),
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  banner: { flexDirection: 'row', marginLeft: W(5.33), borderRadius: 8, backgroundColor: Colors.white },
});
