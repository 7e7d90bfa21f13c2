/*
 * Shows the symptoms of a cancer as a column of cards, each a picture beside its name, and closes
 * with a note in HTML. The frame with title and introduction comes from `CancerPage`, which reads
 * the same route content.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import type { RouteParams } from '../../../core/navigation/routes';
import { useTemplate } from '../../../core/reports/useTemplate';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { namedImage } from '../../../foundation/theme/namedImage';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import CancerPage from './CancerPage';

/** By what a cancer may show itself, and when to see a doctor. */
export default function SignsSymptomScreen({ route }: NativeStackScreenProps<RouteParams, 'SignsSymptomScreen'>) {
  const { Fonts } = useTheme();
  // `list` gives the symptoms, and `text` with a symptom as its second argument reads that
  // symptom's title. `NOTE_` is read without one and so belongs to the whole page.
  const { text, list } = useTemplate(route.params.content);
  return (
    <CancerPage content={route.params.content}>
      <View style={styles.signs}>
        {list<{ IMAGE?: string }>('LIST_SYMPTOMS').map((sign, index) => (
          <View key={index} style={styles.sign}>
            <Image source={namedImage(sign.IMAGE)} style={styles.picture} resizeMode="contain" alt="" />
            <Text style={[Fonts.text16Semi, styles.text]}>{text('TITLE_', sign)}</Text>
          </View>
        ))}
      </View>
      <HtmlParagraph htmlContent={text('NOTE_')} />
    </CancerPage>
  );
}

/**
 * The pictures are square and touch the card's edge, so `overflow: 'hidden'` is what cuts their
 * corners to the card's radius. The text takes the rest of the width and wraps there. `gap` keeps
 * cards apart without adding space after the last.
 */
const styles = StyleSheet.create({
  signs: { gap: scale(12), marginTop: scale(20), marginBottom: scale(12) },
  sign: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: scale(10),
    overflow: 'hidden',
    backgroundColor: Colors.aliceBlue,
  },
  picture: { width: scale(100), height: scale(100) },
  text: { flex: 1, marginHorizontal: scale(16) },
});
