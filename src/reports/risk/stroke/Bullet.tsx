import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  children: string;
  isHtml?: boolean;
}

/** One entry of a list behind a dot. */
export default function Bullet({ children, isHtml }: Props) {
  const { Fonts } = useTheme();
  return (
    <View style={styles.entry}>
      <View style={styles.dot} />
      {isHtml ? (
        <HtmlParagraph htmlContent={children} FontStyle={styles.words} containerStyle={styles.text} />
      ) : (
        <Text style={[Fonts.text16, styles.text, styles.words]}>{children}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', marginBottom: scale(10) },
  dot: {
    width: 5,
    height: 5,
    marginTop: scale(10),
    marginLeft: scale(4),
    marginRight: scale(9),
    borderRadius: 3,
    backgroundColor: Colors.rockBlue,
  },
  text: { flex: 1 },
  words: { lineHeight: scale(24), color: Colors.rhino1 },
});
