import { StyleSheet, View } from 'react-native';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import { scale } from '../../../foundation/theme/sizes';

/** Texts with markup, each behind a dot. */
export default function Points({ texts }: { texts: readonly string[] }) {
  return texts.map((text, index) => (
    <View key={index} style={styles.point}>
      <HtmlParagraph htmlContent={`<div class="row"><diot></diot><div>${text}</div></div>`} />
    </View>
  ));
}

const styles = StyleSheet.create({ point: { marginTop: scale(15) } });
