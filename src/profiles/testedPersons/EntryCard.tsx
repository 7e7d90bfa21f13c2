import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import Picture from '../../components/pictures/Picture';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import type { EntryProps } from './EntryRow';

/** The same test as a card, two of which stand side by side. */
export default function EntryCard({ entry, view, onPress }: EntryProps) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const { service, is_new: isNew } = entry;
  const { isDimmed, text, line } = view.card;
  const hasFoot = !view.isIssued && !isDimmed && Boolean(text);

  return (
    <Touchable style={[Common.shadowReport, styles.card, isNew && styles.new]} onPress={onPress}>
      <View style={styles.face}>
        <View style={[styles.accent, { backgroundColor: `#${service?.representative_color_code ?? '074e8e'}` }]} />
        {isNew && view.isIssued && (
          <View style={styles.tag}>
            <Text style={[Fonts.text10Semi, Fonts.textWhite]}>{t('velunor_dao.new')}</Text>
          </View>
        )}
        <View style={[styles.words, isDimmed && styles.aboveCover]}>
          <Text
            nOfLines={2}
            style={[Fonts.text14Semi, (service?.name?.length ?? 0) > LONG && styles.small, isDimmed && Fonts.textWhite]}
          >
            {service?.name}
          </Text>
          {!isDimmed && (
            <Text nOfLines={2} style={[Fonts.text12, styles.line]}>
              {line}
            </Text>
          )}
        </View>
        <View style={styles.picture}>
          <Picture source={view.picture} style={StyleSheet.absoluteFill} contentFit="cover" />
          <LinearGradient colors={['rgba(255, 255, 255, 0)', Colors.white]} style={styles.fade} />
          {hasFoot && (
            <View style={styles.foot}>
              <HtmlParagraph htmlContent={text} FontStyle={[Fonts.text12, styles.days]} />
            </View>
          )}
        </View>
        {isDimmed && (
          <View style={[StyleSheet.absoluteFill, styles.cover]}>
            <Text style={[Fonts.text14Semi, Fonts.textWhite, Fonts.textCenter]}>{text.replaceAll('\n', ' ')}</Text>
          </View>
        )}
      </View>
    </Touchable>
  );
}

const HEIGHT = percentOfWidth(51);
const CORNER = scale(8);
const LONG = 17;
const FOOT = scale(30);

const styles = StyleSheet.create({
  card: {
    width: percentOfWidth(43.5),
    height: HEIGHT,
    marginBottom: scale(12),
    borderRadius: CORNER,
    backgroundColor: Colors.white,
  },
  new: { borderWidth: 1, borderColor: Colors.riskColor, shadowColor: '#8c782d' },
  face: { flex: 1, borderRadius: CORNER, overflow: 'hidden' },
  accent: { height: 3 },
  tag: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: scale(8),
    borderBottomLeftRadius: CORNER,
    backgroundColor: Colors.riskColor,
  },
  words: { flex: 1, paddingHorizontal: scale(10), paddingTop: scale(12) },
  aboveCover: { zIndex: 1 },
  // Two lines of it leave room for two of the result
  small: { fontSize: scale(12), lineHeight: scale(15) },
  line: { lineHeight: scale(16), color: Colors.davyGrey },
  picture: { height: HEIGHT * 0.56 },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: FOOT },
  foot: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: FOOT,
    justifyContent: 'center',
    paddingHorizontal: scale(10),
    backgroundColor: Colors.white,
  },
  days: { color: Colors.janitor },
  cover: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: scale(10),
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});
