import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import PageScroll from '../../components/lists/PageScroll';
import NavBar from '../../components/navBar/NavBar';
import { useWindowTitle } from '../../components/navBar/useWindowTitle';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import type { RouteParams } from '../../core/navigation/routes';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

/** The answer to one question. */
export default function HelpDetailScreen({ route }: NativeStackScreenProps<RouteParams, 'HelpDetailScreen'>) {
  const { Common, Fonts } = useTheme();
  const { question, answer = '' } = route.params.data;
  useWindowTitle(question);
  return (
    <View style={styles.page}>
      <NavBar />
      <PageScroll contentContainerStyle={Common.viewContent}>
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
      </PageScroll>
    </View>
  );
}

const classes = { mydot: { width: 13, height: 13, borderRadius: 6.5, backgroundColor: Colors.red } };

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  answer: { marginTop: scale(16) },
});
