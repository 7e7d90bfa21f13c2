import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import Text from '../elements/Text';
import { useWindowTitle } from '../navBar/useWindowTitle';

interface Props {
  title: string;
  /** One sentence below it. */
  text?: string;
  /** The page has no room for it: it is told to screen readers, and is the window's name. */
  isHidden?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** What a page is about, at the top of its content: for pages whose bar has no title. */
export default function PageTitle({ title, text, isHidden = false, style }: Props) {
  const { Fonts } = useTheme();
  useWindowTitle(title);
  return (
    <View style={[isHidden ? styles.hidden : styles.head, style]}>
      <Text role="heading" aria-level={1} nOfLines={2} style={Fonts.text24Semi}>
        {title}
      </Text>
      {Boolean(text) && <Text style={[Fonts.text16, Fonts.textDavyGrey, styles.text]}>{text}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { marginTop: scale(8), marginBottom: scale(20) },
  // Screen readers pass over what is quite transparent or has no size
  hidden: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
  text: { marginTop: scale(8), lineHeight: scale(24) },
});
