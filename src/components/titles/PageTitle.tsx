import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import Text from '../elements/Text';
import { useWindowTitle } from '../navBar/useWindowTitle';

interface Props {
  title: string;
  /** One sentence below it. */
  text?: string;
  style?: StyleProp<ViewStyle>;
}

/** What a page is about, at the top of its content: for pages whose bar has no title. */
export default function PageTitle({ title, text, style }: Props) {
  const { Fonts } = useTheme();
  useWindowTitle(title);
  return (
    <View style={[styles.head, style]}>
      <Text accessibilityRole="header" nOfLines={2} style={Fonts.text24Semi}>
        {title}
      </Text>
      {Boolean(text) && <Text style={[Fonts.text16, Fonts.textDavyGrey, styles.text]}>{text}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { marginTop: scale(8), marginBottom: scale(20) },
  text: { marginTop: scale(8), lineHeight: scale(24) },
});
