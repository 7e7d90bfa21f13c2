import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import { namedImage } from '../../../foundation/theme/namedImage';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  title: string | undefined;
  /** HTML */
  content: string | undefined;
  /** A name of `Images`. */
  image?: string;
}

/** One matter with a heading of its own, and perhaps a picture below it. */
export default function Advice({ title, content, image }: Props) {
  const { Fonts } = useTheme();
  const picture = namedImage(image);
  return (
    <View style={styles.advice}>
      <Text role="heading" aria-level={3} style={Fonts.text16Semi}>
        {title}
      </Text>
      <HtmlParagraph htmlContent={content} containerStyle={styles.text} />
      {picture && <Image source={picture} style={styles.picture} resizeMode="contain" alt="" />}
    </View>
  );
}

const styles = StyleSheet.create({
  advice: { marginBottom: scale(20) },
  text: { marginTop: scale(4) },
  // Half as high as it is wide
  picture: { width: '100%', height: undefined, marginTop: scale(12), aspectRatio: 2 },
});
