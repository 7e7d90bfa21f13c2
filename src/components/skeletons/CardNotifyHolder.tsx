/*
 * Draws a white card with a heading, three lines of text and a button-shaped block, which fade
 * together. It takes no props, so memo spares it the renders of its parent.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { Fading, Media, TextBlock } from './blocks';

/** The card of the home page that tells of consultations. */
function CardNotifyHolder() {
  const { Common } = useTheme();
  return (
    <Fading style={[Common.shadowReport, styles.card]}>
      <TextBlock width="60%" line={scale(27)} />
      <TextBlock width="55%" line={scale(22)} lines={3} style={{ marginTop: scale(8) }} />
      <Media style={styles.button} />
    </Fading>
  );
}

export default memo(CardNotifyHolder);

/**
 * The card is centred, so 89.33 per cent leaves about 5.33 on either side, the side space that
 * HomePagePlaceholder uses too.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: percentOfWidth(89.33),
    marginTop: scale(10),
    marginBottom: scale(30),
    padding: scale(16),
    borderRadius: scale(10),
    backgroundColor: Colors.white,
  },
  button: { height: scale(44), marginTop: scale(16) },
});
