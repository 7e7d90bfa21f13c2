import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';
import Text from '../../components/elements/Text';
import { useWindowTitle } from '../../components/navBar/useWindowTitle';
import Page from '../../components/page/Page';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import type { RouteParams } from '../../core/navigation/routes';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

/** The answer to one question. */
export default function HelpDetailScreen({ route }: NativeStackScreenProps<RouteParams, 'HelpDetailScreen'>) {
  const { Fonts } = useTheme();
  const { question, answer = '' } = route.params.data;
  useWindowTitle(question);
  return (
    <Page>
      <Text style={Fonts.text24Semi} role="heading" aria-level={1}>
        {question}
      </Text>
      <HtmlParagraph
        // Some faces lack the sign itself
        htmlContent={answer.replaceAll('●', '&#8226;')}
        FontStyle={Fonts.text16}
        classesStyles={classes}
        containerStyle={styles.answer}
      />
    </Page>
  );
}

const classes = { mydot: { width: 13, height: 13, borderRadius: 6.5, backgroundColor: Colors.red } };

const styles = StyleSheet.create({
  answer: { marginTop: scale(16) },
});
