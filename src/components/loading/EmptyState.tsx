import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import Button, { type ButtonProps } from '../elements/Button';
import Text from '../elements/Text';

interface Props {
  /** Tells what will stand here, or how to get it. */
  text: string;
  title?: string;
  /** For a page or a tab. In a row or a card the text alone is enough. */
  drawing?: ImageSourcePropType;
  button?: ButtonProps;
  /** For a page that only searches: each says at the same height that it has found nothing. */
  isSearch?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** There is nothing here, and the service has said so. What couldn't be loaded is for `TryAgain`. */
export default function EmptyState({ text, title, drawing, button, isSearch = false, style }: Props) {
  const { Fonts } = useTheme();
  return (
    <View style={[drawing ? styles.page : styles.part, isSearch && styles.search, style]} testID="empty-state">
      {drawing && <Image source={drawing} style={styles.drawing} resizeMode="contain" alt="" />}
      {title && (
        <Text role="heading" aria-level={2} style={[Fonts.text20Semi, Fonts.textCenter, styles.title]}>
          {title}
        </Text>
      )}
      <Text style={[Fonts.text16, Fonts.textDavyGrey, Fonts.textCenter, styles.text]}>{text}</Text>
      {button && <Button {...button} style={[styles.button, button.style]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingVertical: scale(72), paddingHorizontal: percentOfWidth(10) },
  part: { alignItems: 'center', paddingVertical: scale(20), paddingHorizontal: scale(16) },
  search: { marginTop: scale(160) },
  drawing: { width: scale(200), height: scale(160), marginBottom: scale(16) },
  title: { marginBottom: scale(8) },
  text: { lineHeight: scale(24) },
  button: { alignSelf: 'stretch', marginTop: scale(24) },
});
