/*
 * Shows a text cut to a number of lines, with a link that unfolds it and another that folds it
 * again.
 */
import { StyleSheet } from 'react-native';
import Text from '../../../components/elements/Text';
import TextViewMore from '../../../components/elements/TextViewMore';
import Touchable from '../../../components/elements/Touchable';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

/** The first lines of a text, and a link to the rest. */
export default function ClippedText({ lines, children }: { lines: number; children: string | undefined }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // Called twice over: the first call picks the wording, and the function it returns takes the
  // press handler that TextViewMore supplies. This lets one builder serve both links, while the
  // folded or unfolded state stays with TextViewMore.
  const link = (key: 'read_more' | 'read_less') => (onPress: () => void) => (
    <Touchable onPress={onPress} style={styles.link}>
      <Text style={[Fonts.text16Semi, { color: Colors.janitor }]}>{t(key)}</Text>
    </Touchable>
  );
  return (
    <TextViewMore
      numberOfLines={lines}
      textStyle={Fonts.text16}
      renderViewMore={link('read_more')}
      renderViewLess={link('read_less')}
    >
      {children}
    </TextViewMore>
  );
}

const styles = StyleSheet.create({
  link: { minHeight: scale(40), justifyContent: 'center', alignSelf: 'flex-start' },
});
