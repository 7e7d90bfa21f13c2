/*
 * Shows a pressable line of grey text that hands the press to `onPress`. `Loaded` puts it above
 * content it still has when a reload has failed, and passes its `reload` here.
 */
import { StyleSheet } from 'react-native';
import { useTexts } from '../../foundation/texts/useTexts';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';

/** One line above what is shown: it was asked for again, and nothing came. */
export default function Outdated({ onPress }: { onPress: () => void }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <Touchable style={styles.line} onPress={onPress} testID="outdated">
      <Text style={[Fonts.text14, Fonts.textDavyGrey, Fonts.textCenter]}>{t('may_be_outdated')}</Text>
    </Touchable>
  );
}

/**
 * A least height, not a fixed one: text that wraps makes the line taller.
 */
const styles = StyleSheet.create({
  line: { alignItems: 'center', justifyContent: 'center', minHeight: scale(44), paddingHorizontal: scale(12) },
});
