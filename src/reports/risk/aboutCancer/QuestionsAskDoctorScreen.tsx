/*
 * Lists questions for a doctor's visit, each with its answer or explanation written out below.
 * `CancerPage` draws title and introduction from the same content, with the banner between them
 * and the questions after both.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import type { RouteParams } from '../../../core/navigation/routes';
import { useTemplate } from '../../../core/reports/useTemplate';
import { namedImage } from '../../../foundation/theme/namedImage';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import CancerPage from './CancerPage';

/** What to ask at the doctor's. All of it is open, so that it can be read out there. */
export default function QuestionsAskDoctorScreen({
  route,
}: NativeStackScreenProps<RouteParams, 'QuestionsAskDoctorScreen'>) {
  const { Fonts } = useTheme();
  const content: { BANNER?: string } = route.params.content;
  // Without a second argument `text` reads the page's own content; given a question it reads that
  // entry. `TITLE_` therefore names the page's title in `CancerPage` and a question's title here.
  const { text, list } = useTemplate(content);
  // If the name leads to no picture, `CancerPage` gets an empty banner and the introduction
  // follows the title directly.
  const banner = namedImage(content.BANNER);
  return (
    <CancerPage
      content={content}
      banner={banner && <Image source={banner} style={styles.banner} resizeMode="contain" alt="" />}
    >
      {list('LIST_QUESTION').map((question, index) => (
        <View key={index} style={styles.question}>
          <Text role="heading" aria-level={2} style={Fonts.text16Bold}>
            {text('TITLE_', question)}
          </Text>
          <HtmlParagraph htmlContent={text('CONTENT_', question)} containerStyle={styles.answer} />
        </View>
      ))}
    </CancerPage>
  );
}

/**
 * The banner's height follows its width, 220 for 338, since a bundled or named picture would
 * otherwise bring its own height.
 */
const styles = StyleSheet.create({
  banner: { width: '100%', height: undefined, marginTop: scale(12), aspectRatio: 338 / 220 },
  question: { marginTop: scale(24) },
  answer: { marginTop: scale(4) },
});
