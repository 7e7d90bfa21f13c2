import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';
import Text from '../../../components/elements/Text';
import { useWindowTitle } from '../../../components/navBar/useWindowTitle';
import Page from '../../../components/page/Page';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import type { RouteParams } from '../../../core/navigation/routes';
import { Fonts as Faces } from '../../../foundation/theme/Fonts';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

type Props = NativeStackScreenProps<RouteParams, 'AdvocateUserGuideDetailsScreen'>;

/** One post of the guide. */
export default function AdvocateUserGuideDetailsScreen({ route }: Props) {
  const { Fonts } = useTheme();
  const { title = '', content } = route.params.data;
  useWindowTitle(title);
  return (
    <Page>
      <Text role="heading" aria-level={1} style={[Fonts.text24Semi, styles.title]}>
        {title}
      </Text>
      <HtmlParagraph htmlContent={content} FontStyle={styles.text} tagsStyles={tags} classesStyles={classes} />
    </Page>
  );
}

const tags = {
  h1: { marginTop: 20, fontFamily: Faces.SEMI_BOLD_FONT, fontSize: scale(24) },
  h2: { marginTop: 25, fontFamily: Faces.BOLD_FONT, fontSize: scale(22), lineHeight: scale(30) },
  h3: { marginTop: 20, fontFamily: Faces.SEMI_BOLD_FONT, fontSize: scale(20) },
  big: { marginTop: 10, fontSize: scale(20), lineHeight: scale(30) },
};
const classes = { 'wp-caption-text': { width: percentOfWidth(91), textAlign: 'justify' as const } };

const styles = StyleSheet.create({
  title: { marginBottom: scale(16) },
  text: { fontSize: scale(16), lineHeight: scale(26) },
});
