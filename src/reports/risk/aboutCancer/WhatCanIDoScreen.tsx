/*
 * Shows advice on a cancer as bordered cards, each with a large picture that rises out of its top
 * edge, then a heading and an HTML text. Title and introduction come before them from
 * `CancerPage`.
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

/** What somebody can do about the risk of a cancer. */
export default function WhatCanIDoScreen({ route }: NativeStackScreenProps<RouteParams, 'WhatCanIDoScreen'>) {
  const { Fonts } = useTheme();
  // Heading and text are read from the single piece of advice passed to `text`, not from the
  // page's content.
  const { text, list } = useTemplate(route.params.content);
  return (
    <CancerPage content={route.params.content}>
      {list<{ IMAGE?: string }>('LIST_CONTENT').map((advice, index) => (
        <View key={index} style={styles.card}>
          <View style={styles.ground}>
            <Image source={namedImage(advice.IMAGE)} style={styles.picture} alt="" />
          </View>
          <Text role="heading" aria-level={2} style={Fonts.text18Bold}>
            {text('TITLE_', advice)}
          </Text>
          <HtmlParagraph htmlContent={text('CONTENT_', advice)} containerStyle={styles.text} />
        </View>
      ))}
    </CancerPage>
  );
}

/**
 * The card's top margin and the picture's negative one both derive from this size and must change
 * together.
 */
const PICTURE = scale(200);

/**
 * If `PICTURE` is 200, the picture moves up by 100 and stands half above the card, half within.
 * The card's own top margin of 100 keeps that room free, so the picture does not cover the card
 * before. The white ground hides the border line where the picture crosses it.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: PICTURE / 2,
    paddingHorizontal: scale(16),
    paddingBottom: scale(16),
    borderWidth: 1,
    borderRadius: scale(10),
    borderColor: Colors.solitudeE2,
  },
  // Breaks the card's upper edge
  ground: { alignSelf: 'center', marginTop: -PICTURE / 2, marginBottom: scale(8), backgroundColor: Colors.white },
  picture: { width: PICTURE, height: PICTURE },
  text: { marginTop: scale(8) },
});
