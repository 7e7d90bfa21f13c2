/*
 * Stands in for an article while it loads: two blocks of text, the picture and a longer text, all
 * inside one Fading. It takes no props and fills its parent.
 */
import { StyleSheet } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useSpokenLoading } from '../loading/useSpokenLoading';
import { Fading, Media, TextBlock } from './blocks';

/** A page with an article. */
export default function ArticleDetailHolder() {
  useSpokenLoading();
  return (
    <Fading style={styles.page}>
      <TextBlock width="92%" line={scale(30)} lines={2} style={{ marginTop: scale(8) }} />
      <TextBlock width="30%" line={scale(22)} style={{ marginTop: scale(8) }} />
      <Media style={styles.picture} />
      <TextBlock width="100%" line={scale(26)} lines={8} style={{ marginTop: scale(14) }} />
    </Fading>
  );
}

/**
 * The page keeps 5 per cent free on either side. In a window 400 wide the picture is 360 wide, and
 * 8 / 5 makes it 225 high.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: percentOfWidth(5), backgroundColor: Colors.white },
  picture: { width: '100%', aspectRatio: 8 / 5, marginTop: scale(16), marginBottom: scale(6), borderRadius: scale(8) },
});
